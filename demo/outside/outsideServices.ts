import { type Context, Hono } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Demo } from '../http/context';
import { services } from '../services';
import { logEvent, onEvent, type World } from '../worlds/world';

/** The services that the app uses beside the marketplace. What they receive can be read under /demo/. */
export const outsideServices = new Hono<Demo>().basePath('/outside');

const remoteSettings = Object.assign({}, ...services.map((service) => service.remoteSettings));

/** The values are JSON texts, as a service for remote settings keeps them. */
outsideServices.get('/remote-config', (c) => {
  const settings = { ...remoteSettings, ...c.get('world').remoteConfig };
  const texts = Object.entries(settings)
    .filter(([, value]) => value !== null)
    .map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)]);
  return c.json(Object.fromEntries(texts));
});

/** The line on which push messages reach a browser. `world` or a shop's `code` says whose they are. */
outsideServices.get('/push', (c) => {
  const worlds = c.get('worlds');
  const listening =
    worlds.get(c.req.query('world') ?? '') ?? worlds.ofShop(c.req.query('code') ?? '') ?? c.get('world');
  return streamSSE(c, async (stream) => {
    const stop = onEvent((world, { service, body }) => {
      if (world.id === listening.id && service === 'push') stream.writeSSE({ data: JSON.stringify(body) });
    });
    stream.onAbort(stop);
    // A line on which nothing is ever said counts as dead.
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

/** These services know no tokens, but the app tells them which shop speaks. */
function sender(c: Context<Demo>): World {
  const { body, world, worlds } = c.var;
  return (c.req.header('x-demo-world') ? undefined : worlds.ofShop(String(body.userId))) ?? world;
}
