/** A picture that the retailer took or chose, made small enough to send. */
export interface Picture {
  /** Where to show it from. */
  uri: string;
  /** The content in base64. */
  data: string;
  fileName: string;
  type: string;
}

export type PictureSource = 'camera' | 'gallery';

export type PictureOutcome =
  | { kind: 'taken'; picture: Picture }
  | { kind: 'cancelled' }
  /** The retailer doesn't let the app use the camera. */
  | { kind: 'no permission' }
  | { kind: 'failed'; message: string };

/** One picture whose longer side has at most `maxSize` pixels. Only the camera needs a permission. */
export async function takePicture(source: PictureSource, maxSize: number): Promise<PictureOutcome> {
  try {
    const picker = await import('expo-image-picker');
    if (source === 'camera' && !(await picker.requestCameraPermissionsAsync()).granted)
      return { kind: 'no permission' };
    const open = source === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
    const [chosen] = (await open({ mediaTypes: ['images'] })).assets ?? [];
    if (!chosen) return { kind: 'cancelled' };

    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
    const drawing = ImageManipulator.manipulate(chosen.uri);
    const { width, height } = chosen;
    if (Math.max(width, height) > maxSize)
      drawing.resize(width > height ? { width: maxSize } : { height: maxSize });
    // A drawing keeps its sharp edges and its transparency; a photo is much smaller as JPEG.
    const isDrawing = chosen.mimeType === 'image/png';
    const format = isDrawing ? SaveFormat.PNG : SaveFormat.JPEG;
    const saved = await (await drawing.renderAsync()).saveAsync({ format, compress: 1, base64: true });
    if (!saved.base64) return { kind: 'failed', message: '' };
    const fileName = `${(chosen.fileName ?? 'picture').replace(/\.\w+$/, '')}.${isDrawing ? 'png' : 'jpg'}`;
    return {
      kind: 'taken',
      picture: { uri: saved.uri, data: saved.base64, fileName, type: `image/${format}` },
    };
  } catch (error) {
    return { kind: 'failed', message: error instanceof Error ? error.message : '' };
  }
}
