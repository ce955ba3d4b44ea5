import { readBase64 } from '@/platform/files';
import { uploadImage } from '../api/uploadApi';

/** Stores a captured card on the server and gives its address there; null when that fails. */
export async function uploadCapture(picture: string): Promise<string | null> {
  const data = await readBase64(picture);
  if (!data) return null;
  const answer = await uploadImage('POST', { data, fileName: 'image.png', type: 'image/png' });
  return (answer.ok && answer.data.url) || null;
}
