import { type Context, Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Demo } from '../http/context';
import { services } from '../services';
import { logEvent, onEvent, type World } from '../worlds/world';

/** The third-party services that the app uses. The events they receive are listed on the page /demo/. */
export const outsideServices = new Hono<Demo>().basePath('/outside');

const remoteSettings = Object.assign({}, ...services.map((service) => service.remoteSettings));

/** Values are JSON strings, as in a real remote settings service. */
outsideServices.get('/remote-config', (c) => {
  const settings = { ...remoteSettings, ...c.get('world').remoteConfig };
  const texts = Object.entries(settings)
    .filter(([, value]) => value !== null)
    .map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]);
  return c.json(Object.fromEntries(texts));
});

/** Server-sent events that deliver push messages to a browser. `world` or a shop's `code` selects the world. */
outsideServices.get('/push', (c) => {
  const worlds = c.get('worlds');
  const listening =
    worlds.get(c.req.query('world') ?? '') ?? worlds.ofShop(c.req.query('code') ?? '') ?? c.get('world');
  return streamSSE(c, async (stream) => {
    const stop = onEvent((world, { service, body }) => {
      if (world.id === listening.id && service === 'push')
        void stream.writeSSE({ data: JSON.stringify(body) });
    });
    stream.onAbort(stop);
    // Send an event now and then, because an idle connection would be closed.
    while (!stream.aborted) {
      await stream.writeSSE({ event: 'still-there', data: '' });
      await stream.sleep(20_000);
    }
  });
});

outsideServices.post('/:service', (c) => {
  logEvent(sender(c), c.req.param('service'), c.get('logged').body);
  return c.json({});
});

/** These requests carry no tokens. The app sends the shop's code as `userId`. */
function sender(c: Context<Demo>): World {
  const { body, world, worlds } = c.var;
  return (c.req.header('x-demo-world') ? undefined : worlds.ofShop(String(body.userId))) ?? world;
}
