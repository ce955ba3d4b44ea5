import { Hono } from 'hono';
import type { Demo } from './context';

export const controls = new Hono<Demo>().basePath('/demo');

controls.get('/worlds/:id/requests', (c) => c.json(c.get('worlds').get(c.req.param('id'))?.requests ?? []));
