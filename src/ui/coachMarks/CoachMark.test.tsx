/*
 * Renders coach marks over a prepared store, then presses or closes them and reads the store back.
 * The tests rest on one rule: closing a step raises the count of its screen by one, and a count
 * past the last step shows nothing. The logging module and the navigator are mocks shared between
 * tests, so the log assertions look at the last call.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import type { StackNavigator } from '@/core/navigation/routes';
import { logButtonClick } from '@/core/services/engagementTracking';
import { type CoachMarkScreen, normalizeCoachMarks } from '@/core/state/coachMarks';
import { get } from '@/core/storage/appStorage';
import { renderInApp } from '../testing';
import { CoachMark } from './CoachMark';
import { coachMarkConfigs } from './coachMarkConfigs';

jest.mock('@/core/services/engagementTracking');

const fresh = normalizeCoachMarks(null, false);
const navigation = { navigate: jest.fn() } as unknown as StackNavigator;

/**
 * Puts one screen at the step with index `count` and leaves the rest as in `fresh`. The returned
 * function reads the store when it is called, so call it after the press whose effect is being
 * checked.
 */
function show(name: CoachMarkScreen, count: number, props: { navigation?: StackNavigator } = {}) {
  const coachMarks = { ...fresh, [name]: { count, lastCheck: null } };
  const { store } = renderInApp(<CoachMark screen={name} {...props} />, { main: { coachMarks } });
  return () => store.getState().main.coachMarks;
}

test('a press shows the next step, and the last one leaves nothing', async () => {
  const marks = show('Store', 0);
  await userEvent.press(screen.getByRole('button', { name: /Complete Your Shop!/ }));
  await userEvent.press(screen.getByRole('button', { name: /Chat With Us!/ }));
  expect(screen.queryByRole('button')).toBeNull();
  const { Store, ...others } = marks() ?? {};
  expect(Store).toEqual({ count: 2, lastCheck: expect.stringMatching(/Z$/) });
  // Putting the fresh entry back shows that closing the steps of Store changed no other screen.
  expect({ ...others, Store: fresh.Store }).toEqual(fresh);
  expect(await get('coachMarks')).toEqual({ coachMarks: marks() });
});

test('the back button closes a step too', () => {
  const marks = show('NewOrders', 0);
  // The callout of a step without a video is hidden from accessibility, hence the option. The
  // event climbs from the text to the handler of the modal.
  fireEvent(screen.getByText('New Order!', { includeHiddenElements: true }), 'requestClose');
  expect(marks()?.NewOrders?.count).toBe(1);
});

test.each(Object.entries(coachMarkConfigs))(
  '%s shows nothing once all its steps were closed',
  (name, steps) => {
    // The length is the first index without a step: MyStore has three steps, so a count of 3 finds
    // none.
    show(name as CoachMarkScreen, steps.length);
    expect(screen.queryByRole('button')).toBeNull();
  },
);

test('a step with a video opens it, or closes with its own button', async () => {
  const marks = show('MyStore', 1, { navigation });
  await userEvent.press(screen.getByRole('button', { name: 'HELP VIDEO' }));
  const videoId = coachMarkConfigs.MyStore[1]?.videoId;
  expect(navigation.navigate).toHaveBeenCalledWith('YoutubeHelp', { videoId, heading: 'Earn Coins!' });
  expect(marks()?.MyStore?.count).toBe(2);
  expect(logButtonClick).toHaveBeenLastCalledWith({
    BUTTON: 'Introductory nudge played',
    title: 'Earn Coins!',
    videoId,
  });
});

test('without a navigator the video does nothing, and the step still closes', async () => {
  const marks = show('MyStore', 1);
  await userEvent.press(screen.getByRole('button', { name: 'HELP VIDEO' }));
  // Without a navigator `playVideo` returns before it closes the step, so the count stays 1.
  expect(marks()?.MyStore?.count).toBe(1);
  await userEvent.press(screen.getByRole('button', { name: 'Got It!' }));
  expect(marks()?.MyStore?.count).toBe(2);
  expect(logButtonClick).toHaveBeenLastCalledWith(
    expect.objectContaining({ BUTTON: 'Introductory nudge clicked', title: 'Earn Coins!' }),
  );
});

test('a press of a delisted shop leads to its re-activation and leaves the step due; back closes it', async () => {
  const main = { coachMarks: fresh, profile: { code: 7, isDelistedStore: true } };
  const { store, navigated } = renderInApp(<CoachMark screen="NewOrders" />, { main });
  const step = screen.getByRole('button', { name: /New Order!/ });
  await userEvent.press(step);
  expect(navigated).toMatchObject([{ payload: { name: 'ActivateStore' } }]);
  // The press must not count as closing the step, unlike the close request below.
  expect(store.getState().main.coachMarks).toEqual(fresh);
  fireEvent(step, 'requestClose');
  expect(store.getState().main.coachMarks?.NewOrders?.count).toBe(1);
});
