import { html, raw } from 'hono/html';
import type { Html } from '../outside/page';
import { services } from '../services';
import type { Shop, World } from '../worlds/world';
import { act } from './acts';

function stateOf({ profile }: Shop): string {
  if (profile.isDelistedStore) return 'delisted';
  if (profile.kyc?.status !== 'COMPLETED')
    return profile.kyc?.status ? `papers ${profile.kyc.status}` : 'not set up';
  return profile.onHomeDelivery ? 'live' : 'in review';
}

function shopPart(world: World, shop: Shop): Html {
  const { displayName, code } = shop.profile;
  return html`<section>
    <h3>${displayName || 'A shop without a name'} <small>#${code} · ${stateOf(shop)}</small></h3>
    ${services.map(({ shopPanel }) => shopPanel?.(world, shop))}
  </section>`;
}

const STYLE = `
  :root { font: 15px/1.5 system-ui, sans-serif; color: #22313f; background: #f3f5f9 }
  body { max-width: 1100px; margin: 0 auto; padding: 24px 16px }
  h1 { font-size: 26px } h1 small, h3 small, td small { color: #5d6d7e; font-weight: 400 }
  section, .card { overflow-x: auto; background: #fff; border-radius: 12px; padding: 12px 20px; margin: 16px 0; box-shadow: 0 1px 3px #0002 }
  table { border-collapse: collapse; width: 100% } td, th { padding: 6px 12px 6px 0; text-align: left; vertical-align: top }
  tr + tr td { border-top: 1px solid #e5e9ef } tr.chosen td { font-weight: 600 }
  button { font: inherit; font-size: 13px; padding: 5px 10px; border-radius: 8px; border: 1px solid #2b2ba0; color: #2b2ba0; background: #fff; cursor: pointer }
  button:hover { background: #eeeefc } a { color: #2b2ba0 } code { background: #eef1f6; padding: 1px 5px; border-radius: 4px }
  #log td { font-size: 13px; overflow-wrap: anywhere } #failure { color: #c0392b }
`;

const SCRIPT = `
  document.addEventListener('click', async ({ target }) => {
    const { path, body } = target.dataset ?? {};
    if (!path) return;
    target.disabled = true;
    const answer = await fetch(path, { method: 'POST', body });
    if (answer.ok) return location.reload();
    document.getElementById('failure').textContent = (await answer.json()).errors[0].message;
    target.disabled = false;
  });
  let last = 0;
  async function follow() {
    try {
      const entries = await (await fetch('/demo/log?after=' + last)).json();
      for (const entry of entries) {
        last = entry.id;
        const row = document.getElementById('log').insertRow(0);
        const what = entry.service ?? entry.method + ' ' + (entry.status ?? '…');
        const about = entry.path ?? JSON.stringify(entry.body);
        for (const text of [new Date(entry.at).toLocaleTimeString(), entry.world, what, about]) {
          row.insertCell().textContent = text.length > 300 ? text.slice(0, 300) + '…' : text;
        }
      }
      while (document.getElementById('log').rows.length > 100) document.getElementById('log').deleteRow(-1);
    } catch {
      // The server may be restarting; try again at the next poll.
    }
    setTimeout(follow, 1500);
  }
  follow();
`;

/** The page /demo/, which lists the sample shops and has buttons for what customers and others do. */
export function demoPage(worlds: World[], chosenId?: string): Html {
  const chosen = worlds.find((world) => world.id === chosenId) ?? worlds[0];
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>Kirovo demo marketplace</title>
        <style>
          ${raw(STYLE)}
        </style>
      </head>
      <body>
        <h1>Kirovo demo marketplace <small><a href="/" target="_blank">open the app</a></small></h1>
        <div class="card">
          <p>Sign in with one of these numbers. Any other mobile number opens a new shop.</p>
          <table>
            <tr><th>Phone number</th><th>Code</th><th>Retailer</th><th>Shops</th></tr>
            ${worlds.slice(0, 30).map(
              (world) => html`<tr class="${world === chosen ? 'chosen' : ''}">
                <td><code>${world.phoneNumber}</code></td>
                <td><code>${world.code}</code></td>
                <td><a href="?world=${encodeURIComponent(world.id)}">${world.about}</a></td>
                <td>${world.shops.map((shop) => `${shop.profile.displayName || '—'} (${stateOf(shop)})`).join(', ')}</td>
              </tr>`,
            )}
          </table>
        </div>
        ${
          chosen &&
          html`<h2>${chosen.about}</h2>
          <p>
            ${act('Send a push message', chosen, '/push', {
              data: {
                heading: 'New order',
                text: 'A customer is waiting for your answer',
                link: `dravik-partner://orders/${chosen.shops[0]?.orders[0]?.orderId ?? ''}`,
              },
            })}
            ${act('Start over', chosen, '/reset')} <span id="failure"></span>
          </p>
          ${chosen.shops.map((shop) => shopPart(chosen, shop))}
          ${services.map(({ worldPanel }) => worldPanel && html`<section>${worldPanel(chosen)}</section>`)}`
        }
        <div class="card">
          <h3>What just happened</h3>
          <table id="log"></table>
        </div>
        <script>
          ${raw(SCRIPT)}
        </script>
      </body>
    </html>`;
}
