import AsyncStorage from '@react-native-async-storage/async-storage';
import { secrets } from '@/platform/secrets';
import { takingTurns } from './takingTurns';

/** These keys are kept in the phone's secure storage, apart from all others. */
const SECRET_KEYS = ['token', 'refresh_token', 'access_token'];
const isSecret = (key: string) => SECRET_KEYS.includes(key);

/** Runs changes one at a time. Otherwise a write could end after a removal that started later. */
const inOrder = takingTurns();

/**
 * Some phones can't encrypt anything. Once the secure storage has refused a token, the tokens are kept among
 * the other values. The next new token and the next start of the app try again, but not every read.
 */
let isSecureStorageBroken = false;

async function writeSecret(key: string, value: string) {
  if (!isSecureStorageBroken) {
    try {
      return await secrets.write(key, value);
    } catch {
      isSecureStorageBroken = true;
    }
  }
  // An older token there would be read first.
  await secrets.remove(key);
  await AsyncStorage.setItem(key, value);
}

/** Removes older tokens from among the other values. In a browser both storages are the same, and hold the new ones. */
async function removeOlder(tokens: [string, string][]) {
  for (const [key, token] of tokens)
    if ((await AsyncStorage.getItem(key)) !== token) await AsyncStorage.removeItem(key);
}

const readSecret = async (key: string) => (await secrets.read(key)) ?? inOrder(() => takeIn(key));

/**
 * Moves a token to the secure storage, from where an earlier version of the app or `writeSecret` has left it.
 */
async function takeIn(key: string): Promise<string | null> {
  // The token may have been written while this call waited for its turn.
  const kept = await secrets.read(key);
  if (kept) return kept;
  const open = await AsyncStorage.getItem(key);
  if (!open || isSecureStorageBroken) return open;
  await writeSecret(key, open);
  if (!isSecureStorageBroken) await AsyncStorage.removeItem(key);
  return open;
}

/** The phone's storage of texts. It picks the secure or the plain store by key. Every operation may fail. */
export const keyValueStore = {
  async read(keys: string[]): Promise<Record<string, string | null>> {
    const plain = await AsyncStorage.multiGet(keys.filter((key) => !isSecret(key)));
    const secret = await Promise.all(
      keys.filter(isSecret).map(async (key) => [key, await readSecret(key)] as const),
    );
    return Object.fromEntries([...plain, ...secret]);
  },

  write(values: [string, string][]): Promise<void> {
    return inOrder(async () => {
      const newSecrets = values.filter(([key]) => isSecret(key));
      const hasRefused = isSecureStorageBroken;
      if (newSecrets.length > 0) isSecureStorageBroken = false;
      // In parallel: if the app closed between two writes, half a pair of tokens would remain.
      await Promise.all(values.map(([key, value]) => isSecret(key) && writeSecret(key, value)));
      const plain = values.filter(([key]) => !isSecret(key));
      if (plain.length > 0) await AsyncStorage.multiSet(plain);
      if (hasRefused && !isSecureStorageBroken) await removeOlder(newSecrets);
    });
  },

  remove(keys: string[]): Promise<void> {
    return inOrder(async () => {
      await Promise.all(keys.filter(isSecret).map(secrets.remove));
      await AsyncStorage.multiRemove(keys);
    });
  },

  /**
   * Removes the tokens first, and the rest even if that fails: without either of them nobody is signed in.
   */
  removeAll(but: string[]): Promise<void> {
    return inOrder(async () => {
      try {
        await Promise.all(SECRET_KEYS.map(secrets.remove));
      } finally {
        await AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter((key) => !but.includes(key)));
      }
    });
  },
};
