import { act, screen, userEvent } from '@testing-library/react-native';
import { retailerBioGet } from '@/core/api/accountApi';
import { getStoryIncompleteCheck } from '@/core/storage/appStorage';
import { renderInApp } from '@/ui/testing';
import { MyStoryScreen } from './MyStoryScreen';

jest.mock('@/core/api/accountApi');

test('the reminder loads nothing, and notes when it was shown', async () => {
  renderInApp(<MyStoryScreen />, { params: { storyFillReminder: true } });
  expect(await screen.findByRole('button', { name: 'Share Your Story' })).toBeTruthy();
  expect(await getStoryIncompleteCheck()).toBeTruthy();
  expect(retailerBioGet).not.toHaveBeenCalled();
});

test('a stored video frees the player that made its still, and says so when it cannot be played', async () => {
  const data = {
    isCreated: true,
    currentPage: 'ALL_DONE',
    SHOP_VIDEOS: { answer: [{ image: 'https://files.test/1.mp4' }] },
  };
  jest.mocked(retailerBioGet).mockResolvedValue({ ok: true, status: 200, data: { data } });
  const player = jest.requireMock('expo-video').createVideoPlayer();
  renderInApp(<MyStoryScreen />);
  await userEvent.press(await screen.findByRole('button', { name: 'Shop Entrance' }));
  expect(player.generateThumbnailsAsync).toHaveBeenCalledWith([10], expect.anything());
  expect(player.release).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('progressbar')).toBeTruthy();

  const tellStatus = player.addListener.mock.lastCall?.[1];
  await act(async () => tellStatus({ status: 'error' }));
  await userEvent.press(await screen.findByRole('button', { name: 'RETRY' }));
  expect(screen.getByRole('progressbar')).toBeTruthy();
});
