import Share from 'react-native-share';
import { download, remove } from './files';
import { shareAnywhere, shareToApp } from './share';

jest.mock('./files', () => ({ download: jest.fn(), remove: jest.fn() }));
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { open: jest.fn(), shareSingle: jest.fn() },
  Social: {
    Whatsapp: 'whatsapp',
    Telegram: 'telegram',
    Facebook: 'facebook',
    InstagramStories: 'instagramstories',
  },
}));
const phone = jest.mocked(Share);
beforeEach(() => jest.clearAllMocks());

test('a remote picture goes as a file, which stays until the next share', async () => {
  jest.mocked(download).mockResolvedValueOnce('file:///1.jpg').mockResolvedValueOnce('file:///2.jpg');
  phone.shareSingle.mockResolvedValue({ success: true, message: '' });
  const card = { message: 'Visit us', picture: 'https://pictures.example/card.jpg' };
  expect(await shareToApp('whatsapp', card)).toBe('shared');
  expect(phone.shareSingle).toHaveBeenCalledWith({
    social: 'whatsapp',
    message: 'Visit us',
    url: 'file:///1.jpg',
  });
  expect(remove).not.toHaveBeenCalled();
  await shareToApp('telegram', card);
  expect(remove).toHaveBeenCalledWith('file:///1.jpg');
});

test('a lost picture, a change of mind and a phone without an app for it are told apart', async () => {
  jest.mocked(download).mockResolvedValueOnce(null);
  expect(await shareAnywhere({ picture: 'https://pictures.example/gone.jpg' })).toBe('no picture');
  phone.open.mockResolvedValueOnce({ success: false, message: 'CANCELED', dismissedAction: true });
  expect(await shareAnywhere({ message: 'Hello' })).toBe('cancelled');
  phone.open.mockRejectedValueOnce(new Error('not_available'));
  expect(await shareAnywhere({ message: 'Hello' })).toBe('not possible');
});
