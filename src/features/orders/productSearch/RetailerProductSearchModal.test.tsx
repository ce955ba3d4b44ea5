import { act, fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { type Answer, send } from '@/core/api/http';
import type { OrderItem, SearchProduct } from '@/core/api/types/orders';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { RetailerProductSearchModal } from './RetailerProductSearchModal';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const besan = { libraryProductId: 1, retailerProductId: 11, name: 'Besan', inVoluntary: true };
const ghee = { libraryProductId: 2, name: 'Cow Ghee', sellingPrice: 300 };
const atta = {
  libraryProductId: 3,
  retailerProductId: 31,
  name: 'Atta',
  mrp: 60,
  variants: [
    { retailerProductId: 31, unit: 1, uom: 'KGs', sellingPrice: 55 },
    { retailerProductId: 32, unit: 5, uom: 'KGs', sellingPrice: 262 },
  ],
};

const ok = (data: unknown) => ({ ok: true, status: 200, data }) as Answer<never>;
const refused = { ok: false, failure: { kind: 'refused', status: 500, body: null } } as const;

/** Answers the next requests in this order. */
function answerWith(...answers: (Answer<never> | Promise<Answer<never>>)[]) {
  jest.mocked(send).mockReset();
  for (const answer of answers) jest.mocked(send).mockReturnValueOnce(Promise.resolve(answer));
}
const asked = () =>
  jest.mocked(send).mock.calls.map(([method, url, { query, body } = {}]) => [method, url, query ?? body]);

type Props = ComponentProps<typeof RetailerProductSearchModal>;

/** Unmounts the search when it closes, as the order page does. */
function Page({ onClose, ...props }: Omit<Props, 'show' | 'order'>) {
  const [show, setShow] = useState(true);
  const close = () => {
    setShow(false);
    onClose();
  };
  return (
    <RetailerProductSearchModal
      {...props}
      order={{ orderId: 7, status: 'PENDING' }}
      show={show}
      onClose={close}
    />
  );
}

function open(props: Partial<Props> = {}) {
  const calls = { onAddProduct: jest.fn(), onClose: jest.fn() };
  renderInApp(<Page {...calls} {...props} />);
  return calls;
}
const search = (text: string) => userEvent.type(screen.getByLabelText('Search all products'), text);
const row = async (name: string) => within(await screen.findByLabelText(name));
const add = async (name: string) => userEvent.press((await row(name)).getByRole('button'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one search for what was typed; a pick goes to the line that it replaces', async () => {
  answerWith(ok({ data: [besan] }));
  const line: OrderItem = { retailerProductId: 5, quantity: 2 };
  const { onAddProduct, onClose } = open({ itemIndex: 4, selectedItem: line });
  await search('besan');
  await add('Besan');
  expect(asked()).toEqual([
    ['GET', expect.stringContaining('/search/in-store/'), { page: 1, limit: 20, searchText: 'besan' }],
  ]);
  expect(onAddProduct.mock.calls).toEqual([[besan, 4, line]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a product in several sizes is taken in the chosen one', async () => {
  answerWith(ok({ data: [atta] }));
  const { onAddProduct } = open();
  await search('atta');
  await add('Atta');
  await userEvent.press(screen.getByRole('radio', { name: /5kg/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Add Product' }));
  const picked = { ...atta, retailerProductId: 32, unit: 5, uom: 'KGs', sellingPrice: 262 };
  expect(onAddProduct.mock.calls).toEqual([[picked, -1, null]]);
});

test('a product that the shop lacks is taken into the shop first, and a failure is told', async () => {
  answerWith(
    ok({ data: [ghee] satisfies SearchProduct[] }),
    refused,
    // The search that checks the lost request: the product is still only in the library.
    ok({ data: [besan, { ...ghee, retailerProductId: 9 }] }),
    ok({ results: [{ StoreProductID: { id: 77 } }] }),
  );
  const { onAddProduct } = open();
  await search('ghee');
  await add('Cow Ghee');
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(onAddProduct).not.toHaveBeenCalled();
  await add('Cow Ghee');
  expect(onAddProduct.mock.calls).toEqual([[{ ...ghee, retailerProductId: 77 }, -1, null]]);
  expect(asked()[3]).toMatchObject(['POST', /retailerrequest/, { productIds: [2] }]);
});

test('a search that closes at once asks for nothing', async () => {
  answerWith();
  open();
  await search('ghee');
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  act(() => jest.advanceTimersByTime(1000));
  expect(asked()).toEqual([]);
});

test('a product that comes into the shop after the search closed is not picked', async () => {
  let takeIntoShop: (answer: Answer<never>) => void = () => undefined;
  answerWith(
    ok({ data: [ghee] }),
    new Promise((resolve) => {
      takeIntoShop = resolve;
    }),
  );
  const { onAddProduct, onClose } = open();
  await search('ghee');
  await add('Cow Ghee');
  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  await act(async () => takeIntoShop(ok({ results: [{ StoreProductID: { id: 77 } }] })));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(onAddProduct).not.toHaveBeenCalled();
});

test('while one product is taken into the shop, no other can be picked, which would be lost', async () => {
  let takeIntoShop: (answer: Answer<never>) => void = () => undefined;
  answerWith(
    ok({ data: [ghee, { libraryProductId: 4, name: 'Paneer' }, besan] }),
    new Promise((resolve) => {
      takeIntoShop = resolve;
    }),
  );
  const { onAddProduct, onClose } = open();
  await search('e');
  await add('Cow Ghee');
  await add('Paneer');
  await add('Besan');
  expect(asked()).toHaveLength(2);
  expect(onClose).not.toHaveBeenCalled();
  await act(async () => takeIntoShop(ok({ results: [{ StoreProductID: { id: 77 } }] })));
  expect(onAddProduct.mock.calls).toEqual([[{ ...ghee, retailerProductId: 77 }, -1, null]]);
});

test('a further page that failed leaves the rows and can be asked for again', async () => {
  answerWith(ok({ data: [besan], next: '/products?page=2' }), refused, ok({ data: [ghee] }));
  open({ addedProducts: [11] });
  await search('a');
  await row('Besan');
  fireEvent(screen.getByText('Besan'), 'endReached');
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  await row('Cow Ghee');
  expect((await row('Besan')).getByRole('button', { name: 'ADDED', disabled: true })).toBeOnTheScreen();
  const secondPage = ['GET', expect.stringMatching(/\/products\?page=2$/), { searchText: 'a' }];
  expect(asked().slice(1)).toEqual([secondPage, secondPage]);
});
