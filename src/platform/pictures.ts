import type { ImagePickerAsset } from 'expo-image-picker';
import { discard, unfetchedPhotos } from './files';

/** A picture that the retailer has taken or chosen, reduced in size for the upload. */
export interface Picture {
  /** The content in base64. */
  data: string;
  fileName: string;
  type: string;
}

export type PictureSource = 'camera' | 'gallery';

export type PictureOutcome =
  | { kind: 'taken'; picture: Picture }
  | { kind: 'cancelled' }
  /** The retailer has refused access to the camera. */
  | { kind: 'no permission' }
  | { kind: 'failed'; message: string };

/** Takes or chooses a picture and reduces its longer side to `maxSize` pixels. Only the camera needs a permission. */
export async function takePicture(source: PictureSource, maxSize: number): Promise<PictureOutcome> {
  try {
    const picker = await import('expo-image-picker');
    if (source === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted)
      return { kind: 'no permission' };
    const open = source === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
    const [chosen] = (await open({ mediaTypes: ['images'] })).assets ?? [];
    return chosen ? await reduce(chosen, maxSize) : { kind: 'cancelled' };
  } catch (error) {
    return { kind: 'failed', message: error instanceof Error ? error.message : '' };
  }
}

/** The photo during which Android has ended the app. Null if there is none. */
export async function takeUnfetchedPhoto(maxSize: number): Promise<Picture | null> {
  const [uri, ...older] = await unfetchedPhotos();
  for (const each of older) void discard(each);
  if (!uri) return null;
  try {
    const outcome = await reduce({ uri }, maxSize);
    return outcome.kind === 'taken' ? outcome.picture : null;
  } catch {
    return null;
  }
}

type Chosen = Pick<ImagePickerAsset, 'uri' | 'mimeType' | 'fileName'>;

async function reduce({ uri, mimeType, fileName }: Chosen, maxSize: number): Promise<PictureOutcome> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // PNG keeps the sharp edges and transparency of a drawing. For photos JPEG is much smaller.
  const isDrawing = mimeType === 'image/png';
  const format = isDrawing ? SaveFormat.PNG : SaveFormat.JPEG;
  try {
    // Decoded in its full size, a photo of 50 megapixels takes 200 MB, for which Android ends the app on a cheap phone.
    const drawing = ImageManipulator.manipulate(uri, { maxWidth: maxSize, maxHeight: maxSize });
    const saved = await (await drawing.renderAsync()).saveAsync({ format, compress: 1, base64: true });
    void discard(saved.uri);
    if (!saved.base64) return { kind: 'failed', message: '' };
    const name = `${(fileName ?? 'picture').replace(/\.\w+$/, '')}.${isDrawing ? 'png' : 'jpg'}`;
    return {
      kind: 'taken',
      picture: { data: saved.base64, fileName: name, type: `image/${format}` },
    };
  } finally {
    // It may be an identity paper, and the upload takes the content, not the file.
    void discard(uri);
  }
}
