import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { expect, type Locator, type Page, test } from '@playwright/test';
import { button } from '../controls';
import { keepSession, signIn } from '../retailer';
import { makeWorld, type World } from '../world';

/** How long the app waits for an answer. */
const TIMEOUT_MS = 30_000;

/** What can happen to a request, in the order of the test. */
const BAD_DAYS = {
  'the server refuses': { status: 500 },
  'the server hangs': { hang: true },
  // What was asked is done by then.
  'the answer gets lost': { breakOff: true },
};

const press = (name: string | RegExp) => (page: Page) => button(page, name).click();

interface Operation {
  /** What the retailer is at. */
  name: string;
  /** What goes wrong on the way. */
  request: { method: string; path: string };
  /** Leads to where it can be asked for, and answers the retailer's world. */
  begin: (page: Page) => Promise<World>;
  ask: (page: Page) => Promise<void>;
  /** How it is asked for after a failure, where that differs. */
  askAgain?: (page: Page) => Promise<void>;
  /** Goes on to where it is told, when that may lie out of sight. */
  look?: (page: Page) => Promise<void>;
  told?: string;
  /** Finds what the retailer had typed or chosen. */
  kept?: (page: Page) => Promise<void>;
  done: (page: Page) => Locator;
  /** The server does it once. After a lost answer the page finds out by itself that it is done, and tells no failure. */
  isOnce?: boolean;
  /** What else belongs to its success. */
  follows?: (page: Page, world: World) => Promise<void>;
  /** A code is used up with the first answer, also when that gets lost. Then it takes a new one. */
  takesCode?: boolean;
}

async function enterNumber(page: Page, wish: object) {
  const world = await makeWorld(page, wish);
  await page.goto('/');
  await page.getByLabel('Enter mobile number').fill(world.phoneNumber);
  return world;
}

/** Signs in to a shop of its own and opens a page there. */
const openShop =
  (wish: object, path: string, prepare?: (page: Page) => Promise<unknown>) => async (page: Page) => {
    const world = await signIn(page, wish);
    await page.goto(path);
    await prepare?.(page);
    return world;
  };

const openOrder = (order: object, list = 'new', prepare?: (page: Page) => Promise<unknown>) =>
  openShop(
    { orders: [{ customer: { name: 'Asha Rao' }, ...order }] },
    `/orders?orderStatus=${list}`,
    async (page) => {
      await button(page, /Asha Rao/).click();
      await expect(page.getByRole('heading', { name: 'Order Details' })).toBeVisible();
      await prepare?.(page);
    },
  );

const openWithoutRider = (status: string) =>
  openOrder(
    {
      status: 'READY TO SHIP',
      deliveryDetails: { isDeliveredByPartner: true, deliveryPartnerDetails: { status } },
    },
    'progress',
  );

const isSentOnce = (world: World, path: string) => expect.poll(() => world.requests(path)).toHaveLength(1);

const closedOrders = Array.from({ length: 25 }, (_, index) => ({
  status: 'DELIVERED',
  minutesAgo: 60 + index,
  customer: { name: `Customer ${index + 1}` },
}));

async function scrollDown(page: Page, end: () => Locator) {
  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(end()).toBeVisible({ timeout: 100 });
  }).toPass();
}

/** A shop whose form is filled in but for what the retailer does in the test. */
const applicant = {
  displayName: 'Asha Stores',
  ownerName: 'Asha Rao',
  storeType: { id: 1, displayName: 'KIRANA & GROCERY' },
  pinCode: '411038',
  whatsappNumber: '9812345678',
  alternatePhoneNumber: '9812345679',
  kyc: {
    ownerImage: '/pictures/person/5b7db1/Asha.png',
    shopImages: { inside: '/pictures/shop/c98b3b/In.png', outside: '/pictures/shop/2d6a8e/Out.png' },
    businessKycType: 'GST_CERTIFICATE',
    businessKycId: '27ABCDE1234F1Z5',
  },
};
const verified = { ...applicant, kyc: { ...applicant.kyc, isBusinessAutoKYCVerified: true } };

const voterId = (page: Page) => page.getByLabel('Voter ID Card number');

const operations: Operation[] = [
  {
    name: 'asking for a code',
    request: { method: 'POST', path: '/auth/send-otp' },
    begin: (page) => enterNumber(page, { sample: 'new' }),
    ask: press('NEXT'),
    kept: (page) => expect(page.getByLabel('Enter mobile number')).toHaveValue(/^\d{10}$/),
    done: (page) => page.getByLabel('OTP', { exact: true }),
  },
  {
    name: 'signing in',
    request: { method: 'POST', path: '/auth/login' },
    begin: async (page) => {
      const world = await enterNumber(page, {});
      await button(page, 'NEXT').click();
      await page.getByLabel('OTP', { exact: true }).fill('1234');
      return world;
    },
    ask: press(/^Submit$/),
    kept: (page) => expect(page.getByLabel('OTP', { exact: true })).toHaveValue('1234'),
    done: (page) => page.getByRole('tab', { name: /Orders/ }),
    takesCode: true,
  },
  {
    name: 'switching to another shop',
    request: { method: 'GET', path: '/homedelivery/v1/store/*' },
    begin: openShop({ sample: 'two shops' }, '/select-shop', (page) =>
      page.getByRole('radio', { name: /Sweets/ }).click(),
    ),
    ask: press('Switch Shop'),
    told: 'Error Occurred',
    kept: (page) => expect(page.getByRole('radio', { name: /Sweets/ })).toBeChecked(),
    done: (page) => page.getByRole('tab', { name: /Orders/ }),
  },
  {
    name: 'having a business document checked',
    request: { method: 'GET', path: '/homedelivery/v1/kycverification/' },
    begin: openShop({ sample: 'new', profile: applicant }, '/'),
    ask: press('Verify'),
    kept: (page) => expect(page.getByLabel('GST Certificate number')).toHaveValue('27ABCDE1234F1Z5'),
    done: (page) => page.getByText('Business document verified successfully'),
  },
  {
    name: 'having the owner’s document checked',
    request: { method: 'GET', path: '/homedelivery/v1/kycverification/' },
    begin: openShop({ sample: 'new', profile: applicant }, '/', async (page) => {
      await button(page, 'Voter ID Card').click();
      await voterId(page).fill('ABC1234567');
    }),
    ask: press(/^Submit$/),
    kept: (page) => expect(voterId(page)).toHaveValue('ABC1234567'),
    done: (page) => page.getByText('Voter ID added successfully'),
  },
  {
    name: 'sending the form of a new shop',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({ sample: 'new', profile: verified }, '/', async (page) => {
      await button(page, 'Voter ID Card').click();
      await voterId(page).fill('ABC1234567');
      await button(page, /^Submit$/).click();
      await page.getByLabel('Free Delivery Radius (Km)').fill('2.5');
    }),
    ask: press('Submit All Details'),
    kept: (page) => expect(page.getByLabel('Free Delivery Radius (Km)')).toHaveValue('2.5'),
    done: (page) => page.getByRole('heading', { name: 'Verification successful!' }),
  },
  {
    name: 'entering an approved shop',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop(
      { sample: 'new', profile: { ...verified, kyc: { ...verified.kyc, status: 'APPROVED' } } },
      '/',
    ),
    ask: press('ENTER MY SHOP'),
    told: 'Error Occurred',
    done: (page) => page.getByRole('tab', { name: /Orders/ }),
  },
  {
    name: 'searching the orders',
    request: { method: 'GET', path: '/order/store/*/pending' },
    begin: openShop({ orders: [{ customer: { name: 'Asha Rao' } }] }, '/orders', (page) =>
      expect(button(page, /Asha Rao/)).toBeVisible(),
    ),
    ask: (page) => page.getByLabel('Search order').fill('Asha'),
    askAgain: press('RETRY'),
    kept: (page) => expect(page.getByLabel('Search order')).toHaveValue('Asha'),
    done: (page) => button(page, /Asha Rao/),
  },
  {
    name: 'loading more orders',
    request: { method: 'GET', path: '/order/store/*/closed?*after=*' },
    begin: openShop({ orders: closedOrders }, '/orders?orderStatus=closed', (page) =>
      expect(button(page, /Customer 1\b/)).toBeVisible(),
    ),
    ask: (page) => scrollDown(page, () => button(page, 'RETRY').or(page.getByRole('progressbar'))),
    askAgain: press('RETRY'),
    look: (page) => page.mouse.wheel(0, 600),
    kept: (page) => expect(button(page, /Customer \d/).first()).toBeVisible(),
    done: (page) => button(page, /Customer 12\b/),
  },
  {
    name: 'opening an order',
    request: { method: 'GET', path: '/order/*/retailer/details' },
    begin: openShop({ orders: [{ customer: { name: 'Asha Rao' } }] }, '/orders'),
    ask: press(/Asha Rao/),
    askAgain: press('RETRY'),
    done: (page) => button(page, /Confirm Order/),
  },
  {
    name: 'accepting an order',
    request: { method: 'POST', path: '/order/*/retailer/accept' },
    begin: openOrder({}),
    ask: async (page) => {
      await button(page, /Confirm Order/).click();
      await button(page.getByRole('dialog'), 'CONFIRM ORDER').click();
    },
    askAgain: press(/Confirm Order/),
    done: (page) => button(page, 'Mark as Dispatched'),
    isOnce: true,
    follows: (_, world) => isSentOnce(world, '/wallet/redeem'),
  },
  {
    name: 'changing an order',
    request: { method: 'POST', path: '/order/*/retailer/modifications/submit' },
    begin: openOrder(
      { retailer_products: [{ name: 'Toor Dal', quantity: 2, sellingPrice: 50, mrp: 60 }] },
      'new',
      async (page) => {
        await button(page, 'Qty +').click();
        await button(page, 'CONTINUE').click();
      },
    ),
    ask: async (page) => {
      await button(page, /Submit Changes/).click();
      await button(page, /Confirm Order/i).click();
    },
    askAgain: press(/Submit Changes/),
    kept: (page) => expect(page.getByText('₹150', { exact: true })).toBeVisible(),
    done: (page) => page.getByText('Waiting for customer’s approval'),
    isOnce: true,
    follows: async (_, world) => {
      await isSentOnce(world, '/wallet/redeem');
      await isSentOnce(world, '/replacedproducts');
    },
  },
  {
    name: 'rejecting an order',
    request: { method: 'POST', path: '/order/*/retailer/reject' },
    begin: openOrder({}),
    ask: async (page) => {
      await button(page, /^Reject$/).click();
      await button(page, 'CANCEL ORDER').click();
      await page.getByRole('radio', { name: 'Other' }).click();
      const reason = page.getByRole('textbox', { name: 'What’s the reason?' });
      if ((await reason.inputValue()) === '') await reason.fill('The road is flooded');
      await expect(reason).toHaveValue('The road is flooded');
      await button(page, 'REJECT ORDER').click();
      await button(page, 'I KNOW THE RISK').click();
    },
    done: (page) => page.getByText('ORDER CANCELLED', { exact: true }),
    isOnce: true,
  },
  {
    name: 'handing an order to the rider',
    request: { method: 'PATCH', path: '/order/*/retailer/status/update' },
    begin: openOrder({ status: 'READY TO SHIP' }, 'progress'),
    ask: press('Mark as Dispatched'),
    done: (page) => button(page, 'Mark as Delivered'),
    isOnce: true,
    follows: (page) => expect(page.getByText('Order Dispatched')).toBeVisible(),
  },
  {
    name: 'rejecting an order for missing stock',
    request: { method: 'POST', path: '/order/*/retailer/reject' },
    begin: openOrder({ retailer_products: [{ name: 'Sugar' }] }, 'new', async (page) => {
      await button(page, /^Reject$/).click();
      await button(page, 'CANCEL ORDER').click();
      await page.getByRole('radio', { name: 'Products are out of stock' }).click();
      await button(page, 'Reject Order').click();
      await page.getByRole('checkbox', { name: /Sugar/ }).click();
    }),
    ask: press('SUBMIT'),
    kept: (page) => expect(page.getByRole('checkbox', { name: /Sugar/ })).toBeChecked(),
    done: (page) => page.getByText(/are now marked/),
    isOnce: true,
    follows: (_, world) => isSentOnce(world, '/store-product-oos/'),
  },
  {
    name: 'delivering an order oneself',
    request: { method: 'PATCH', path: '/homedelivery/v1/order/*' },
    begin: openWithoutRider('FAILED'),
    ask: press(/Self Delivery/i),
    told: 'Error Occurred',
    done: (page) => button(page, 'Mark as Dispatched'),
    isOnce: true,
  },
  {
    name: 'searching on for a rider',
    request: { method: 'PATCH', path: '/homedelivery/v1/order/*' },
    begin: openWithoutRider('RETRY'),
    ask: press(/Keep Searching/i),
    told: 'Error Occurred',
    done: (page) => page.getByText('We will notify you once a delivery partner is available'),
    isOnce: true,
  },
  {
    name: 'grabbing a bonus order',
    request: { method: 'POST', path: '/order/*/retailer/accept' },
    begin: openShop(
      { orders: [{ isBonusOrder: true, customer: { name: 'Asha Rao' } }] },
      '/orders',
      async (page) => {
        await button(page, /Asha Rao/).click();
        await button(page, 'SHOW ORDER').click();
      },
    ),
    ask: press(/Grab Order/i),
    told: 'Error Occurred',
    done: (page) => button(page, 'Mark as Dispatched'),
    isOnce: true,
  },
  {
    name: 'opening a delisted shop again',
    request: { method: 'GET', path: '/store/store-relisting/*' },
    begin: openShop({ sample: 'delisted' }, '/activate-store', async (page) => {
      for (const index of [0, 1, 2, 3]) await page.getByRole('checkbox').nth(index).click();
      await page.getByLabel('Enter OTP').fill('1234');
    }),
    ask: press(/^Submit$/),
    kept: async (page) => {
      await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(4);
      await expect(page.getByLabel('Enter OTP')).toHaveValue('1234');
    },
    done: (page) => page.getByRole('tab', { name: /Orders/ }),
  },
  {
    name: 'asking for a call',
    request: { method: 'POST', path: '/homedelivery/v1/shopsignupcallverification/*' },
    begin: openShop({ isVerificationCallDue: true }, '/orders', press(/Support/)),
    ask: press('Get Verification Call'),
    askAgain: press('RETRY'),
    done: (page) => button(page, 'Okay'),
  },
  {
    name: 'asking for a training',
    request: { method: 'POST', path: '/homedelivery/v1/logtranning/' },
    begin: openShop({}, '/orders', press(/Support/)),
    ask: press('Request Training'),
    askAgain: press('RETRY'),
    done: (page) => page.getByText(/already have your training request/),
  },
];

test.describe('whoever has a bad line is told, can try again and loses nothing', () => {
  for (const operation of operations) {
    const {
      name,
      request,
      begin,
      ask,
      askAgain = ask,
      told = /something went wrong/i,
      kept,
      done,
    } = operation;
    test(name, async ({ page }) => {
      await page.clock.install();
      const world = await begin(page);
      let attempt = ask;
      for (const [badDay, fault] of Object.entries(BAD_DAYS)) {
        if (operation.takesCode && 'breakOff' in fault) break;
        await test.step(badDay, async () => {
          await world.fault({ ...request, ...fault });
          const isDone = operation.isOnce && 'breakOff' in fault;
          if (isDone) {
            await page.clock.fastForward(TIMEOUT_MS);
            await expect(page.getByText(told)).toHaveCount(0);
          }
          await attempt(page);
          if (isDone) {
            await expect(done(page)).toBeVisible();
            expect(await page.getByText(told).count()).toBe(0);
            return;
          }
          await expect(async () => {
            if ('hang' in fault) await page.clock.fastForward(TIMEOUT_MS);
            await operation.look?.(page);
            await expect(page.getByText(told).first()).toBeInViewport({ timeout: 2000 });
          }).toPass();
          await world.endFaults();
          await kept?.(page);
          attempt = askAgain;
        });
      }
      if (!operation.isOnce) await attempt(page);
      await expect(done(page)).toBeVisible();
      await operation.follows?.(page, world);
    });
  }
});

async function freePort(): Promise<number> {
  const probe = createServer().listen(0, 'localhost');
  await once(probe, 'listening');
  const address = probe.address();
  probe.close();
  await once(probe, 'close');
  return typeof address === 'object' && address ? address.port : 0;
}

/** A marketplace that can be killed without taking the other tests along. */
async function startMarketplace(port: number) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'demo/server.ts'], {
    env: { ...process.env, PORT: String(port) },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await once(server.stdout, 'data');
  return async () => {
    if (server.exitCode !== null || server.signalCode !== null) return;
    server.kill('SIGKILL');
    await once(server, 'exit');
  };
}

test('the marketplace dies while the app is open, and the retailer goes on once it is back', async ({
  page,
}) => {
  const port = await freePort();
  let kill = await startMarketplace(port);
  try {
    const address = `http://localhost:${port}`;
    await keepSession(page, await (await page.request.post(`${address}/demo/worlds/grocery/session`)).json());
    await page.goto(`${address}/orders`);
    const order = button(page, /Vikram Rathod/).first();
    await expect(order).toBeVisible();

    await kill();
    await order.click();
    await expect(page.getByText('Connection Error!')).toBeVisible();
    kill = await startMarketplace(port);
    await button(page, 'RETRY').click();
    await expect(button(page, /Confirm Order/)).toBeVisible();
  } finally {
    await kill();
  }
});

test('two retailers in two windows see their own orders, and not each other’s', async ({ page, browser }) => {
  const other = await (await browser.newContext()).newPage();
  const windows = [
    { page, mine: 'Asha Rao', yours: 'Imran Khan' },
    { page: other, mine: 'Imran Khan', yours: 'Asha Rao' },
  ];
  for (const { page, mine } of windows) {
    await signIn(page, { orders: [{ customer: { name: mine } }] });
    await page.goto('/orders');
  }
  for (const { page, mine, yours } of windows) {
    await expect(button(page, new RegExp(mine))).toBeVisible();
    await expect(page.getByText(yours)).toHaveCount(0);
  }
  await button(page, /Asha Rao/).click();
  await expect(page.getByRole('heading', { name: 'Order Details' })).toBeVisible();
  await other.goto(page.url());
  await expect(button(other, 'RETRY')).toBeVisible();
  await expect(other.getByText('Asha Rao')).toHaveCount(0);
});
