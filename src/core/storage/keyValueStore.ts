import AsyncStorage from '@react-native-async-storage/async-storage';
import { secrets } from '@/platform/secrets';
import { takingTurns } from './takingTurns';

/** Tokens never lie beside the other values. */
const SECRET_KEYS = ['token', 'refresh_token', 'access_token'];
const isSecret = (key: string) => SECRET_KEYS.includes(key);

/** Changes follow one another, or the rest of a write would outlive the removal that came after its start. */
const inOrder = takingTurns();

const readSecret = async (key: string) => (await secrets.read(key)) ?? inOrder(() => takeIn(key));

/** Earlier versions of the app kept the tokens among the other values, and nobody is to sign in anew for that. */
async function takeIn(key: string): Promise<string | null> {
  // It may have been written while this waited for its turn.
  const kept = await secrets.read(key);
  if (kept) return kept;
  const open = await AsyncStorage.getItem(key);
  if (!open) return null;
  await secrets.write(key, open);
  await AsyncStorage.removeItem(key);
  return open;
}

/** The texts that the phone keeps, whichever of its two stores a key lives in. Every operation may fail. */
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
      // All at once: an app that is closed between two of them would be left with half a pair of tokens.
      await Promise.all(values.map(([key, value]) => isSecret(key) && secrets.write(key, value)));
      const plain = values.filter(([key]) => !isSecret(key));
      if (plain.length > 0) await AsyncStorage.multiSet(plain);
    });
  },

  remove(keys: string[]): Promise<void> {
    return inOrder(async () => {
      await Promise.all(keys.filter(isSecret).map(secrets.remove));
      const plain = keys.filter((key) => !isSecret(key));
      if (plain.length > 0) await AsyncStorage.multiRemove(plain);
    });
  },

  /** Tokens first, and the rest also when they can't be removed: without either, nobody is signed in any more. */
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
