import { captureRef } from 'react-native-view-shot';
import { captureView } from './capture';
import { isOwn } from './pictureSources';

const mockShared = 'file:///data/user/0/app/cache/shared/';
const mockFiles = new Set<string>();

jest.mock('./sharedFolder', () => ({ sharedFolder: async () => ({ uri: mockShared }) }));
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(address: string) {
      this.uri = address;
    }
    /** As on Android, the file has its new address only after the move has ended. */
    async move(folder: { uri: string }) {
      await new Promise(setImmediate);
      const moved = folder.uri + this.uri.split('/').at(-1);
      if (mockFiles.has(moved)) throw new Error('Destination already exists');
      mockFiles.delete(this.uri);
      mockFiles.add(moved);
      this.uri = moved;
    }
  },
}));

// Android picks the cache with more free space, but other apps can read files only from the internal one.
test.each(['file:///storage/emulated/0/Android/data/app/cache/', 'file:///data/user/0/app/cache/'])(
  'a card captured into %s lies in the app’s own cache, and may be shared',
  async (folder) => {
    mockFiles.clear();
    mockFiles.add(`${folder}card.png`);
    jest.mocked(captureRef).mockResolvedValue(`${folder}card.png`);
    expect(await captureView({ current: null })).toBe(`${mockShared}card.png`);
    expect([...mockFiles]).toEqual([`${mockShared}card.png`]);
    expect(isOwn(`${mockShared}card.png`)).toBe(true);
  },
);
