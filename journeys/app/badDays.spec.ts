import { button } from '../controls';
import { freePort, startMarketplace } from '../ownMarketplace';
import { expect, type Locator, type Page, test } from '../play';
import { keepSession, signIn } from '../retailer';
import { makeWorld, type World } from '../world';

/** The app's request timeout. */
const TIMEOUT_MS = 30_000;

/** The failures that the test simulates one after the other. */
const BAD_DAYS = {
  'the server refuses': { status: 500 },
  'the server hangs': { hang: true },
  // The server has processed the request by then.
  'the answer gets lost': { breakOff: true },
};

const press = (name: string | RegExp) => (page: Page) => button(page, name).click();

interface Operation {
  /** What the retailer does, for the name of the test. */
  name: string;
  /** The request that fails. */
  request: { method: string; path: string };
  /** Opens the screen and returns the retailer's world. */
  begin: (page: Page) => Promise<World>;
  ask: (page: Page) => Promise<void>;
  /** How to send the request again after a failure, if not with `ask`. */
  askAgain?: (page: Page) => Promise<void>;
  /** Scrolls or navigates to where the failure is shown, if it isn't in view. */
  look?: (page: Page) => Promise<void>;
  told?: string;
  /** Checks that the retailer's input is still there. */
  kept?: (page: Page) => Promise<void>;
  done: (page: Page) => Locator;
  /**
   * The server processes the request only once. After a lost response the page finds out by itself that it succeeded,
   * and shows no failure.
   */
  isOnce?: boolean;
  /** Further effects of a success to check. */
  follows?: (page: Page, world: World) => Promise<void>;
  /** The request uses a one-time code, which is spent even if the response is lost. The retry needs a new code. */
  takesCode?: boolean;
}

async function enterNumber(page: Page, wish: object) {
  const world = await makeWorld(page, wish);
  await page.goto('/');
  await page.getByLabel('Enter mobile number').fill(world.phoneNumber);
  return world;
}

/** Signs in to a new shop and opens a page. */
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

const openBonusOrder = openShop(
  { orders: [{ isBonusOrder: true, customer: { name: 'Asha Rao' } }] },
  '/orders',
  async (page) => {
    await button(page, /Asha Rao/).click();
    await button(page, 'SHOW ORDER').click();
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

/** A shop whose application is complete except for the part that the test fills in. */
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
    name: 'opening the page that checks the Aadhaar number',
    request: { method: 'GET', path: '/homedelivery/v1/kycverification/' },
    begin: openShop({ sample: 'new' }, '/'),
    ask: press('Use Aadhar Card Number'),
    askAgain: press('RETRY'),
    done: (page) => button(page.frameLocator('iframe'), 'Verify with my Aadhaar number'),
  },
  {
    name: 'sending the form of a new shop',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({ sample: 'new', profile: verified }, '/', async (page) => {
      await button(page, 'Voter ID Card').click();
      await voterId(page).fill('ABC1234567');
      await button(page, /^Submit$/).click();
      // The document's page keeps the focus until it has faded out.
      await expect(voterId(page)).toHaveCount(0);
      await page.getByLabel('Free Delivery Radius (Km)').fill('2.5');
    }),
    ask: press('Submit All Details'),
    kept: (page) => expect(page.getByLabel('Free Delivery Radius (Km)')).toHaveValue('2.5'),
    done: (page) => page.getByRole('heading', { name: 'Verification successful!' }),
    isOnce: true,
  },
  {
    name: 'recording the code of the agent who helped',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop(
      { sample: 'new', profile: { ...applicant, kyc: { status: 'PENDING' } } },
      '/',
      async (page) => {
        await button(page, 'Enter BDE Code').click();
        await page.getByRole('textbox').fill('AB123');
      },
    ),
    ask: press(/^Submit$/),
    kept: (page) => expect(page.getByRole('textbox')).toHaveValue('AB123'),
    done: (page) => page.getByText('BDE Code entered successfully'),
    isOnce: true,
  },
  {
    name: 'uploading the owner’s photo',
    request: { method: 'POST', path: '/auxiliaryservice/v1/imageupload/' },
    begin: openShop({ sample: 'new' }, '/', press('Upload Your Photo')),
    ask: async (page) => {
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Choose from Gallery').click();
      await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
    },
    askAgain: press(/^RETRY/),
    told: 'RETRY',
    done: (page) => button(page, 'Upload Your Photo').locator('img'),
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
    isOnce: true,
  },
  {
    name: 'launching a shop',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({ profile: { setupCompleted: false, onHomeDelivery: false } }, '/', press('Let’s Go !')),
    ask: async (page) => {
      await button(page, 'LAUNCH MY ONLINE SHOP').click();
      await button(page, 'LAUNCH').click();
    },
    told: 'Error Occurred',
    done: (page) => page.getByText('IN REVIEW'),
    isOnce: true,
  },
  {
    name: 'turning a shop online from its home',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({ profile: { isDelivering: false }, orderCounts: { tatBreached: 0 } }, '/'),
    ask: press('Turn Your Shop Online'),
    told: 'Error Occurred',
    done: (page) => page.locator('body').filter({ hasNot: button(page, 'Turn Your Shop Online') }),
    isOnce: true,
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
    begin: openShop({ orders: [{ customer: { name: 'Asha Rao' } }] }, '/orders', async (page) => {
      await expect(button(page, /Asha Rao/)).toBeVisible();
      // Each count of the orders would try again by itself, and RETRY might be gone before it is pressed.
      await page.route(/\/order\/store\/\d+\/count/, (route) => route.abort());
    }),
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
    begin: openBonusOrder,
    ask: press(/Grab Order/i),
    told: 'Error Occurred',
    done: (page) => button(page, 'Mark as Dispatched'),
    isOnce: true,
  },
  {
    name: 'declining a bonus order',
    request: { method: 'POST', path: '/order/*/retailer/reject' },
    begin: openBonusOrder,
    ask: async (page) => {
      await button(page, /Decline/i).click();
      await button(page, 'CANCEL ORDER').click();
      const reason = page.getByRole('radio', { name: 'Shop is closed' });
      if (!(await reason.isChecked())) await reason.click();
      await button(page, 'Reject Order').click();
      await button(page, 'I KNOW THE RISK').click();
    },
    done: (page) => page.getByText('No new orders :('),
    isOnce: true,
  },
  {
    name: 'cancelling an order that no rider can take',
    request: { method: 'POST', path: '/order/*/retailer/reject' },
    begin: openWithoutRider('FAILED'),
    ask: press('CANCEL ORDER'),
    done: (page) => page.getByText('Outside Delivery Range', { exact: true }).first(),
    isOnce: true,
  },
  {
    name: 'replacing a line by a product that is new to the shop',
    request: { method: 'POST', path: '/homedelivery/v1/retailerrequest/' },
    begin: openShop(
      { products: [{ name: 'Tea' }], orders: [{ orderId: 7, retailer_products: [{ name: 'Tea' }] }] },
      '/orders/7',
      async (page) => {
        await button(page, 'Replace').click();
        await page.getByRole('searchbox').or(page.getByRole('textbox')).fill('Cow Ghee');
      },
    ),
    ask: (page) => button(page, 'ADD').first().click(),
    told: 'Error Occurred',
    done: (page) => button(page, /Submit Changes/),
    isOnce: true,
    follows: (page) => expect(page.getByRole('group')).toHaveText([/Tea/, /Cow Ghee/]),
  },
  {
    name: 'giving a written item its picture',
    request: { method: 'PATCH', path: '/homedelivery/v1/customproduct/*' },
    begin: openShop({ orders: [{ orderId: 7, custom_products: [{}] }] }, '/orders/7', async (page) => {
      await button(page, /Got It/i).click();
      await button(page, /Add Price/).click();
      await page.getByLabel(/^Selling Price/).fill('45');
    }),
    ask: async (page) => {
      await button(page, /Select a Photo/i).click();
      const chooser = page.waitForEvent('filechooser');
      await button(page, /Choose from/).click();
      const attached = page.waitForRequest(/customproduct/);
      await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
      await attached;
    },
    told: 'Error Occurred',
    kept: (page) => expect(page.getByLabel(/^Selling Price/)).toHaveValue('45'),
    done: (page) => button(page, /Select a Photo/i).locator('img'),
    isOnce: true,
  },
  {
    name: 'adding a popular product',
    request: { method: 'PATCH', path: '/homedelivery/v1/catalogrecommendation/*' },
    begin: openShop({ recommendations: { products: 1 } }, '/account', async (page) => {
      await button(page, /Business Analytics/).click();
      await button(page, 'Add Products to Catalouge').click();
    }),
    ask: (page) => button(page, 'Add Product').dblclick(),
    told: 'Error Occurred',
    done: (page) => page.locator('body').filter({ hasNot: button(page, 'Add Product') }),
    isOnce: true,
    follows: (_, world) => isSentOnce(world, '/bulkadd/product/'),
  },
  {
    name: 'correcting a product that lost a sale',
    request: { method: 'PATCH', path: '/search/retailerproductvariant/*' },
    begin: openShop(
      {
        products: [{ name: 'Tea', mrp: 50, sellingPrice: 45 }],
        orders: [{ minutesAgo: 0, status: 'CANCELLED' }],
      },
      '/account',
      async (page) => {
        await button(page, /Business Analytics/).click();
        await button(page, 'View Details').first().click();
        await button(page, 'EDIT').click();
        await page.getByLabel(/Selling Price/).fill('40');
      },
    ),
    ask: press(/^Update Product$/i),
    told: 'Error Occurred',
    kept: (page) => expect(page.getByLabel(/Selling Price/)).toHaveValue('40'),
    done: (page) => page.getByRole('listitem').filter({ hasText: '· ₹40' }),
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
    isOnce: true,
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
  {
    name: 'saving a bank account',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({ profile: { account: null } }, '/bank-details', async (page) => {
      await page.getByLabel('Bank Account Number', { exact: true }).fill('123456789');
      await page.getByLabel('Confirm Bank Account Number').fill('123456789');
      await page.getByLabel('Bank IFSC Code').fill('hdfc0000123');
    }),
    ask: (page) => button(page, 'Save Details').dblclick(),
    told: 'Error Occurred',
    kept: (page) => expect(page.getByLabel('Bank IFSC Code')).toHaveValue('hdfc0000123'),
    done: (page) => page.getByText(/Bank details successfully verified/),
    isOnce: true,
    follows: (_, world) => isSentOnce(world, '/autobankverification/'),
  },
  {
    name: 'uploading the proof of a bank account',
    request: { method: 'POST', path: '/auxiliaryservice/v1/imageupload/' },
    begin: openShop({ profile: { account: { bankAccountStatus: 'DENIED' } } }, '/bank-details'),
    ask: async (page) => {
      await button(page, /^\+ /).first().click();
      const chooser = page.waitForEvent('filechooser');
      await button(page, /Choose from/).click();
      await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
    },
    told: 'Error Occurred',
    done: (page) => page.getByText('Image Uploaded'),
  },
  {
    name: 'unlinking a bank account',
    request: { method: 'PATCH', path: '/homedelivery/v1/store/*' },
    begin: openShop({}, '/bank-details'),
    ask: press('UNLINK ACCOUNT'),
    told: 'Error Occurred',
    kept: (page) => expect(page.getByLabel('Bank IFSC Code')).toHaveValue('HDFC0000123'),
    done: (page) => page.getByLabel('Bank IFSC Code').and(page.locator('[value=""]')),
    isOnce: true,
    follows: (page) => expect(button(page, 'UNLINK ACCOUNT')).toHaveCount(0),
  },
  {
    name: 'unlinking a UPI id',
    request: { method: 'GET', path: '/payment/unlink-vpa/*' },
    begin: openShop({}, '/bank-details', async (page) => {
      for (const name of ['Back', /Bank Details & UPI/, /@okbank/]) await button(page, name).click();
    }),
    ask: press('UNLINK ACCOUNT'),
    told: 'Error Occurred',
    done: (page) => button(page, /Scan your/),
    isOnce: true,
    follows: (_, world) => isSentOnce(world, '/settlement-mode_switch/'),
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
          if (!('status' in fault)) {
            await page.clock.fastForward(TIMEOUT_MS);
            // The toast of the previous failure must be gone before this attempt. (An error line under a form stays
            // until the next attempt.)
            await expect(page.getByRole('status').filter({ hasText: told })).toHaveCount(0);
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
