import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Demo } from '../../http/context';
import { page, pageRoutes } from '../../outside/page';
import { isRecord, logEvent } from '../../worlds/world';

/** A stand-in for the support chat and its FAQ. */
export const supportPages = pageRoutes();

const QUESTIONS = [
  [
    'Your shop',
    'How do I get more orders?',
    'Share your shop link with your customers, and keep your prices up to date.',
  ],
  [
    'Payments',
    'When is my money paid?',
    'What customers paid online reaches your bank account within 24 hours after the delivery.',
  ],
  [
    'Orders',
    'A customer wants to return something',
    'Write to us with the order number. We talk to the customer.',
  ],
];

supportPages.get('/outside/support-chat/faqs', (c) => {
  const { title = 'you', categories, contactUs = '' } = c.req.query();
  const chat = `conversations?${new URLSearchParams(c.req.query())}`;
  const cards = QUESTIONS.map(
    ([category, question, answer]) => html`<div class="card">
      <b>${category}</b>
      <details>
        <summary>${question}</summary>
        <p>${answer}</p>
        ${contactUs.includes('notHelpful') && html`<a href="${chat}">Not helpful? Write to us</a>`}
      </details>
    </div>`,
  );
  return c.html(
    page(
      `Help for ${title}`,
      html`<div class="${categories === 'grid' ? 'goods' : ''}">${cards}</div>
        ${contactUs.includes('screens') && html`<a href="${chat}"><button tabindex="-1">Contact us</button></a>`}`,
    ),
  );
});

const CHAT = '/outside/support-chat/conversations';

/** The messages that the shop has sent to the support chat. */
function writtenBy(c: Context<Demo>): string[] {
  const world = c.get('worlds').ofShop(c.req.query('user') ?? '') ?? c.get('world');
  return world.events.flatMap(({ service, body }) =>
    service === 'chat' && isRecord(body) ? [String(body.text)] : [],
  );
}

supportPages.get(CHAT, (c) =>
  c.html(
    page('Support', [
      html`<div class="card">
        <p class="said">Namaste! This is Sneha from Kirovo. How can I help?</p>
        ${writtenBy(c).map(
          (text) => html`<p class="said mine">${text}</p>
            <p class="said">Thank you. We answer within an hour.</p>`,
        )}
      </div>`,
      html`<form method="post">
        <textarea name="text" rows="3" required aria-label="Your message" placeholder="Your message"></textarea>
        <button>Send</button>
      </form>`,
    ]),
  ),
);

supportPages.post(CHAT, async (c) => {
  const { text } = await c.req.parseBody();
  const world = c.get('worlds').ofShop(c.req.query('user') ?? '') ?? c.get('world');
  logEvent(world, 'chat', { user: c.req.query('user'), text });
  return c.redirect(`${CHAT}?${new URLSearchParams(c.req.query())}`, 303);
});
