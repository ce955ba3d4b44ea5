import { type Context, Hono } from 'hono';
import { html, raw } from 'hono/html';
import type { Demo } from '../http/context';
import { Refusal } from '../http/refusals';

export type Html = ReturnType<typeof html>;

const STYLE = `
  :root { font: 16px/1.55 system-ui, sans-serif; color: #22313f; background: #f3f5f9 }
  body { margin: 0 } main { max-width: 640px; margin: 0 auto; padding: 16px }
  header { background: #2b2ba0; color: #fff; padding: 14px 16px; font-weight: 700 }
  h1 { font-size: 22px; margin: 8px 0 } p { margin: 8px 0 }
  .card { background: #fff; border-radius: 16px; padding: 16px; margin: 12px 0; box-shadow: 0 1px 3px #0002 }
  button, .button { display: block; box-sizing: border-box; width: 100%; min-height: 48px; margin: 10px 0; border: 0; border-radius: 10px; font: 700 16px system-ui; background: #00a650; color: #fff; cursor: pointer }
  button.quiet { font-size: 16px; background: #fff; color: #2b2ba0; border: 1px solid #2b2ba0 }
  button:focus-visible, a:focus-visible { outline: 3px solid #f9c12e }
  .quiet { color: #5b6a79; font-size: 14px }
  .shop { display: flex; gap: 16px; align-items: center } .shop img { width: 88px; border-radius: 12px } .shop p { margin: 4px 0 }
  .goods { display: grid; grid-template-columns: repeat(auto-fill, minmax(140px, 1fr)); gap: 12px } .goods .card { margin: 0 } .goods p { margin: 0 } .goods img { width: 100% }
  .steps { padding-left: 20px } .steps li { color: #7b8a99 } .steps .done { color: #00803e; font-weight: 700 }
  .said { background: #eeeefc; border-radius: 14px; padding: 10px 14px; width: fit-content } .mine { margin-left: auto; background: #dff5e6 }
  input, textarea { font: inherit; width: 100%; box-sizing: border-box; padding: 12px; border: 1px solid #b9c4cf; border-radius: 10px }
  s { color: #7b8a99 }
`;

export const page = (title: string, content: Html | Html[]) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        ${raw(STYLE)}
      </style>
    </head>
    <body>
      <header>Kirovo</header>
      <main>
        <h1>${title}</h1>
        ${content}
      </main>
    </body>
  </html>`;

export const textPage = (title: string, ...paragraphs: string[]) =>
  page(title, html`<div class="card">${paragraphs.map((text) => html`<p>${text}</p>`)}</div>`);

/** The shops of all worlds. Customers open these pages, and their requests don't belong to a world. */
export const allShops = (c: Context<Demo>) =>
  c
    .get('worlds')
    .all()
    .flatMap(({ shops }) => shops);

/** Routes for pages, which show errors as a page too. */
export const pageRoutes = () =>
  new Hono<Demo>().onError((error, c) => {
    if (!(error instanceof Refusal)) throw error;
    return c.html(page(error.message, []), error.status as 400);
  });
