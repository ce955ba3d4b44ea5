import { screen, userEvent } from '@testing-library/react-native';
import type { Profile, SetupStages } from '@/core/api/types/account';
import * as attributionTracking from '@/core/services/attributionTracking';
import { renderInApp } from '@/ui/testing';
import { isInReview, isReadyToLaunch, setupStage } from '../setupStage';
import { SetupStageSheet } from './SetupStageSheet';
import { StoreSetupHeader } from './StoreSetupHeader';
import { WelcomeDialog } from './WelcomeDialog';

const everything: SetupStages = {
  businessDetail: true,
  deliveryDetail: true,
  bankDetail: true,
  productAdd: true,
  customerAdd: true,
};

function renderHeader(fields: Partial<Profile>) {
  const store: Profile = { code: 7, displayName: 'Balaji Stores', ...fields };
  const ways = { addAssets: jest.fn(), launchStore: jest.fn() };
  renderInApp(
    <StoreSetupHeader
      store={store}
      stage={setupStage(store)}
      readyToLaunch={isReadyToLaunch(store)}
      storeInReview={isInReview(store)}
      {...ways}
    />,
  );
  return ways;
}

test.each<[shop: string, Partial<Profile>, next: string[], strip: boolean]>([
  ['in set-up', { setupStages: { businessDetail: true } }, ['Next: Add Important Details'], false],
  ['without bank details', { setupStages: { ...everything, bankDetail: false } }, [], false],
  ['ready to launch', { setupStages: everything }, ['LAUNCH MY ONLINE SHOP'], false],
  ['in review, whatever it lacks', { setupCompleted: true }, [], true],
])('the header of a shop %s offers what comes next', (_, fields, next, strip) => {
  renderHeader(fields);
  const buttons = screen.queryAllByRole('button');
  expect(buttons).toHaveLength(next.length);
  for (const name of next) expect(screen.getByRole('button', { name })).toBeVisible();
  expect(screen.queryByText('IN REVIEW') !== null).toBe(strip);
});

test('a launch is reported without the pictures of the owner’s documents', async () => {
  const report = jest.spyOn(attributionTracking, 'logEvent');
  const documents = { personalKycType: 'VOTER_ID', personalKycImage: 'https://pictures/voter-id.jpg' };
  const shopImages = { inside: 'https://pictures/inside.jpg' };
  const { launchStore } = renderHeader({ setupStages: everything, kyc: { ...documents, shopImages } });
  await userEvent.press(screen.getByRole('button', { name: 'LAUNCH MY ONLINE SHOP' }));

  expect(launchStore).toHaveBeenCalledTimes(1);
  const [name, details] = report.mock.calls[0] ?? [];
  expect(name).toBe('Launch_Online');
  expect(details).toMatchObject({
    Store_Id: 7,
    Personal_kyc_document_name: 'VOTER_ID',
    Inside_shop_photo_url: shopImages.inside,
    Inside_shop_photo_selected: true,
    Outside_shop_photo_selected: false,
  });
  expect(JSON.stringify(details)).not.toContain('voter-id.jpg');
});

test('a step that is done says so, and opens all the same', async () => {
  const closeView = jest.fn();
  const store = { code: 7, setupStages: { businessDetail: true } };
  const { navigated } = renderInApp(
    <SetupStageSheet show stage="ADD_IMPORTANT_DETAILS" store={store} closeView={closeView} />,
  );
  expect(screen.getAllByLabelText('Done')).toHaveLength(1);
  await userEvent.press(screen.getByRole('button', { name: /Business Details/ }));
  expect(navigated).toEqual([
    expect.objectContaining({ payload: expect.objectContaining({ name: 'BusinessDetails' }) }),
  ]);
  expect(closeView).toHaveBeenCalledTimes(1);
});

test.each([
  ['Ramesh Patil', 'Welcome Ramesh!'],
  [' ', 'Welcome!'],
  [undefined, 'Welcome!'],
])('the owner %s is greeted by the first name', (ownerName, greeting) => {
  renderInApp(<WelcomeDialog show store={{ code: 7, ownerName }} getStarted={jest.fn()} />);
  expect(screen.getByRole('heading')).toHaveTextContent(greeting);
});
