import { act, fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { Story } from '@/core/api/types/home';
import { logEvent } from '@/core/services/engagementTracking';
import { logout } from '@/core/state/actions';
import { AppImage } from '@/ui/AppImage';
import { renderInApp } from '@/ui/testing';
import { StoriesScreen } from './StoriesScreen';

jest.mock('@/core/services/engagementTracking');

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(logEvent).mockClear();
});
afterEach(() => jest.useRealTimers());

function show(story: Partial<Story>, shop: Partial<Profile> = {}, next: Partial<Story> = {}) {
  const results = [story, next].map((each, id) => ({ id: id + 1, isNew: true, isSeen: false, ...each }));
  const profile = { code: 7, displayName: 'Asha Stores', ...shop } as Profile;
  return renderInApp(<StoriesScreen />, { main: { profile, stories: { results } } });
}

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const position = () => screen.getByLabelText('New Stories', { hidden: true }).props['aria-valuenow'];

function tap() {
  const zone = screen.getByTestId('story touch zone');
  act(() => zone.props.onResponderGrant({ nativeEvent: { locationX: 200 } }));
  act(() => zone.props.onResponderRelease());
}

test.each([
  [{ story_type: 'SHARE_OFFER' }, 'SHARE OFFER', { name: 'Offers', params: undefined }],
  [
    { story_type: 'SHARE_SWC_CUSTOM_CARD', text: 'Hi', customSwcMeta: { uid: 'a', text: 'old' } },
    'Modify & Share',
    { name: 'EditCard', params: { item: { uid: 'a', text: 'Hi' } } },
  ],
  [
    { story_type: 'VIDEO', video_url: 'https://video.example/watch?v=abc&t=1' },
    'Play video',
    { name: 'YoutubeHelp', params: { videoId: 'abc', heading: 'Kirovo Stories', isStory: true } },
  ],
  [
    { story_type: 'UNHEARD_OF', video_url: 'https://video.example/watch?v=abc' },
    'Play video',
    { name: 'YoutubeHelp', params: { videoId: 'offers.topMenu' } },
  ],
])('on %j, "%s" opens its screen', async (story, label, route) => {
  const { navigated } = show(story);
  act(() => screen.UNSAFE_getByType(AppImage).props.onLoad());
  await press(label);
  expect(navigated).toMatchObject([{ payload: route }]);
});

test('the shop-link sheet holds the story, and so does the share sheet that it opens', async () => {
  show({ story_type: 'SHARE_LINK', title: 'Promote' });
  await press('Promote Your Shop');
  await pass(6000);
  await press('Share Store Link with Customers');
  await pass(6000);
  expect(position()).toBe(1);
  await press('Close');
  await pass(5000);
  expect(position()).toBe(2);

  const about = {
    Store_Name: 'Asha Stores',
    Store_Id: 7,
    Story_name: 'Promote',
    Story_id: 1,
    Story_Type: 'SHARE_LINK',
  };
  expect(jest.mocked(logEvent).mock.calls.slice(0, 3)).toEqual([
    ['Story_Viewed', { ...about, View_Duration: 5000 }],
    ['Story_Link_Shared', about],
    ['Story_Viewed', { ...about, View_Duration: 5000 }],
  ]);
});

test('a story stands while the app is behind another', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  show({});
  const become = (state: 'active' | 'background') => {
    for (const [, hear] of listen.mock.calls) act(() => hear(state));
  };
  become('background');
  await pass(6000);
  expect(position()).toBe(1);
  become('active');
  await pass(5000);
  expect(position()).toBe(2);
});

test('an expanded panel holds the stories, but not one whose text has no arrow to close it with', async () => {
  const long = { story_type: 'SHARE_SWC', description: 'a'.repeat(81) };
  const { navigated } = show(long, {}, { ...long, description: 'a'.repeat(80) });
  await press('View More');
  await pass(600);
  await pass(6000);
  expect(position()).toBe(1);
  tap();
  expect(screen.queryByRole('button', { name: 'View Less' })).toBeNull();
  await pass(5000);
  expect(navigated).toMatchObject([{ type: 'REPLACE' }]);
});

test('for a delisted shop the touch zone pages, and the control leads to relisting', async () => {
  const { navigated } = show({}, { isDelistedStore: true }, { story_type: 'CREATE_OFFER' });
  tap();
  await press('Create Offer');
  expect(navigated).toMatchObject([{ payload: { name: 'ActivateStore' } }]);
});

test('closing hands back what was seen, and no story is new any more', () => {
  const { store, unmount } = show({});
  unmount();
  expect(store.getState().main.stories?.results).toMatchObject([
    { isNew: false, isSeen: true },
    { isNew: false, isSeen: false },
  ]);
});

test('nothing is handed back after a sign-out', () => {
  const { store, unmount } = show({});
  const held = store.getState().main.stories;
  act(() => void store.dispatch(logout()));
  unmount();
  expect(store.getState().main.stories).toBe(held);
});
