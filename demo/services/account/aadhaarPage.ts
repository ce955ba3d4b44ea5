import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { allShops, page, pageRoutes } from '../../outside/page';
import { type AadhaarOutcome, checksOf, type Verification } from './kycChecks';

/** Plays the page of the Aadhaar identity service. */
export const aadhaarPage = pageRoutes();

function verificationOf(c: Context<Demo>): Verification {
  const asked = allShops(c)
    .map((shop) => checksOf(shop).aadhaar)
    .find((each) => each?.requestId === c.req.param('requestId'));
  if (!asked) throw new Refusal(404, 'This verification is over');
  return asked;
}

const OUTCOMES: [AadhaarOutcome, string, string][] = [
  ['verified', 'Verify with my Aadhaar number', ''],
  ['differs', 'Verify, but under another name', 'quiet'],
  ['failed', 'Let the verification fail', 'quiet'],
];

aadhaarPage.get('/web/kyc/:requestId', (c) => {
  const { outcome } = verificationOf(c);
  return c.html(
    page('Aadhaar verification', [
      html`<div class="card">
        ${
          outcome
            ? html`<p role="status"><b>Done.</b> Close this page to go on.</p>`
            : html`<p>Here the identity service would ask for your Aadhaar number and a code.</p>
                <form method="post">
                  ${OUTCOMES.map(
                    ([value, label, look]) =>
                      html`<button name="outcome" value="${value}" class="${look}">${label}</button>`,
                  )}
                </form>`
        }
      </div>`,
    ]),
  );
});

aadhaarPage.post('/web/kyc/:requestId', async (c) => {
  const { outcome } = await c.req.parseBody();
  verificationOf(c).outcome = OUTCOMES.find(([value]) => value === outcome)?.[0] ?? 'failed';
  return c.redirect(c.req.path, 303);
});
