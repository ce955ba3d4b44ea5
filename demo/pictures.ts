/*
 * Answers picture requests with a plain SVG square in the requested colour, whatever the motif and
 * name.
 */
import { Hono } from 'hono';
import type { Demo } from './context';

export const pictures = new Hono<Demo>();

pictures.get('/pictures/:motif/:colour/:name', (c) => {
  // Anything but six hex digits gets a fixed colour.
  const colour = /^[0-9a-f]{6}$/i.test(c.req.param('colour')) ? c.req.param('colour') : '9aa5b1';
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="#${colour}"/></svg>`;
  return c.body(svg, 200, { 'Content-Type': 'image/svg+xml' });
});
