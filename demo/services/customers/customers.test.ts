import { retailer } from '../../testing';

const DASHBOARD = '/retailer/customer-dashboard';
const asha = { name: 'Asha Rao', phoneNumber: '9000000001' };

test('an import adds only unknown numbers, and a leading zero does not hide one', async () => {
  const { ask, code } = await retailer({ orders: [{ customer: asha }], customers: [] });
  const office = { name: 'Office', phoneNumber: '0200002103' };
  const details = [{ ...asha, name: 'Other' }, office, office];
  expect((await ask('POST', `${DASHBOARD}/imported-contacts`, { details, storeId: code })).body).toEqual({
    data: '1 customer added',
  });

  const { body } = await ask('GET', `${DASHBOARD}/store-customers?storeId=${code}`);
  expect(body.data.customers).toMatchObject([
    { ...asha, customerType: 'New' },
    { ...office, customerType: 'Imported' },
  ]);
  const found = await ask('GET', `${DASHBOARD}/customer-details?storeId=${code}&phoneNumber=200002103`);
  expect(found.body.data).toMatchObject(office);
});

test('a customer who wants no messages gets none', async () => {
  const { ask, code } = await retailer({ customers: [{ ...asha, isMessageDisable: true }] });
  const query = `storeId=${code}&templateId=1&phoneNumber=${asha.phoneNumber}`;
  expect((await ask('GET', `${DASHBOARD}/send-whatsapp-message?${query}`)).status).toBe(400);
});

test('each customer uses one free SMS, and more than remain are refused', async () => {
  const customers = [asha, { name: 'Ravi', phoneNumber: '9000000002' }];
  const { ask, code } = await retailer({ customers, freeSmsLeft: 3 });
  const send = () =>
    ask('POST', `/retailer/free-sms/send/${code}`, { id: 1, contactIds: ['c9000000001', 'c9000000002'] });
  expect((await send()).body.data).toMatchObject({ smsSentCustomerCount: 2, ramainingSmsCount: 1 });
  expect((await send()).status).toBe(400);
});
