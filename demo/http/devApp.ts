import { Hono } from 'hono';
import { proxy } from 'hono/proxy';
import { toDesk } from '../controls/deskPage';
import type { Demo } from './context';

/**
 * Passes on what the app's development server answers, so that the app has the same address as the marketplace. Its
 * sockets go there directly: hot reload survives a restart of the marketplace.
 */
export function devApp(address: string) {
  const { host } = new URL(address);
  const sockets = `<script>
    WebSocket = class extends WebSocket {
      constructor(address) { super(address.replace(location.host, '${host}')); }
    };
  </script>`;
  const app = new Hono<Demo>();
  app.all('*', async (c) => {
    const { pathname, search } = new URL(c.req.url);
    const answer = await proxy(address + pathname + search, c.req.raw);
    if (!answer.headers.get('content-type')?.startsWith('text/html')) return answer;
    return c.html(toDesk(await answer.text()).replace('<head>', `$&${sockets}`));
  });
  return app;
}
