import { getDocumentAsync } from 'expo-document-picker';
import { discard, readBase64 } from './files';

export interface PickedDocument {
  /** The content in base64. */
  data: string;
  fileName: string;
  /** The MIME type. */
  type: string;
}

/** Lets the retailer choose a file of the given MIME types. Null if none was chosen or it can't be read. */
export async function pickDocument(types: string[]): Promise<PickedDocument | null> {
  try {
    const [chosen] = (await getDocumentAsync({ type: types, base64: false })).assets ?? [];
    const data = chosen ? await readBase64(chosen.uri) : null;
    if (chosen) void discard(chosen.uri);
    if (!chosen || data === null) return null;
    return { data, fileName: chosen.name, type: chosen.mimeType || 'application/octet-stream' };
  } catch {
    return null;
  }
}
