import { stringsTable } from '@/core/texts';
import { demoVideos } from './demoVideos';

jest.mock('@/core/config', () => ({
  Config: {
    FLAVOR: 'prod',
    HELP_VIDEOS: 'home.topMenu:abc-DEF_123, auth.appGoThrough:xyz, HELP_VIDEO_ID_ORDERS:xyz',
  },
}));

test('the ids come from the settings; a video without one has none to show', () => {
  expect(demoVideos.home.topMenu.mr).toBe('abc-DEF_123');
  expect(demoVideos.auth.appGoThrough.en).toBe('xyz');
  expect(demoVideos.reviews.topMenu.en).toBe('');
  expect(stringsTable.HELP_VIDEO_ID_ORDERS.hi).toBe('xyz');
  expect(stringsTable.HELP_VIDEO_ID_BUSINESS_DETAILS.en).toBe('');
});
