import { errorToast } from '@/core/helpers/errorToast';
import { askForStorage, saveToDownloads } from '@/platform/downloads';
import { showToast } from '@/platform/toast';

const REASON = {
  title: 'Storage Permission Required',
  message: 'Application needs access to your storage to download File',
};

const WITHOUT_PERMISSION = {
  name: 'SampleFile.csv',
  description: 'Downloading file...',
  mime: 'text/csv',
  mediaScannable: true,
};

function timedName(url: string) {
  const now = new Date();
  return `file_${Math.floor(now.getTime() + now.getSeconds() / 2)}.${url.split('.').pop()}`;
}

/**
 * Saves a file in the Download folder, with or without the storage permission, and shows a toast with the result.
 */
export async function downloadFile(url = '') {
  const storage = await askForStorage(REASON);
  const isGranted = storage === 'granted';
  const file = isGranted ? { name: timedName(url), description: 'downloading file...' } : WITHOUT_PERMISSION;
  const isSaved = storage !== 'failed' && (await saveToDownloads(url, file));
  if (isSaved) showToast('File Downloaded Successfully.');
  else errorToast(isGranted ? '' : 'While Accessing Storage Permission');
}
