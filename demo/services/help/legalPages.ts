import { pageRoutes, textPage } from '../../outside/page';

/** The marketplace's legal pages. */
export const legalPages = pageRoutes();

const TEXTS: Record<string, [title: string, ...paragraphs: string[]]> = {
  '/web/privacy-policy': [
    'Privacy Policy',
    'We keep what we need to run your online shop: your name, your phone number, your papers and your orders.',
    'Your customers see the name, the address and the pictures of your shop. Nobody sees your papers but the people who check them.',
    'You can have your account deleted at any time in the app, under Account Privacy.',
  ],
  '/terms-and-conditions': [
    'Terms & Conditions',
    'You sell in your own name. Prices may never be above the MRP.',
    'Accept orders that you can deliver, and deliver what you have accepted.',
    'We pay what your customers paid online into your bank account, less our fees.',
  ],
  '/terms-and-conditions-3-p-l': [
    'Third Party Logistics',
    'A delivery partner picks the order up at your shop and brings it to the customer.',
    'Have the order packed when the rider comes. The charge is taken off your earning.',
  ],
  '/partner/en': [
    'About Kirovo',
    'Kirovo brings the shops of the neighbourhood online, so that customers order from the shop they know.',
  ],
};

for (const [path, texts] of Object.entries(TEXTS)) legalPages.get(path, (c) => c.html(textPage(...texts)));
