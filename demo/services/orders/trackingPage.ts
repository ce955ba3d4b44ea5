import { html } from 'hono/html';
import { Refusal } from '../../http/refusals';
import { allShops, page, pageRoutes } from '../../outside/page';
import type { ShopOrder } from '../../worlds/world';

/** The delivery partner's page for tracking an order. */
export const trackingPage = pageRoutes();

function stepsOf(order: ShopOrder): [string, boolean][] {
  const { status, deliveryDetails } = order;
  const isUnderWay = ['OUT FOR DELIVERY', 'DELIVERED'].includes(status);
  return [
    ['A rider is found', deliveryDetails?.deliveryPartnerDetails?.status === 'SUCCESS'],
    ['Picked up at the shop', isUnderWay],
    ['Delivered', status === 'DELIVERED'],
  ];
}

trackingPage.get('/web/track/:orderId', (c) => {
  const order = allShops(c)
    .flatMap(({ orders }) => orders)
    .find(({ orderId }) => String(orderId) === c.req.param('orderId'));
  if (!order) throw new Refusal(404, 'There is no such order');
  const rider = order.deliveryDetails?.deliveryPartnerDetails?.response;
  return c.html(
    page(`Order #${order.orderId}`, [
      html`<div class="card">
        <p><b>${rider?.riderName ?? 'No rider yet'}</b> ${rider?.riderPhoneNumber}</p>
        <ol class="steps">
          ${stepsOf(order).map(([label, isDone]) => html`<li class="${isDone ? 'done' : ''}">${label}</li>`)}
        </ol>
      </div>`,
    ]),
  );
});
