import NetInfo from '@react-native-community/netinfo';

const ANSWER_WITHIN_MS = 3000;
const FIRST_LOOK_MS = 300;

/** Whether the internet can be reached. True if the check fails or takes too long. */
export type IsOnline = () => Promise<boolean>;

export const isOnline: IsOnline = () =>
  new Promise((resolve) => {
    const unknown = setTimeout(() => resolve(true), ANSWER_WITHIN_MS);
    void networkState()
      .then(
        ({ type, isConnected, isInternetReachable }) =>
          type === 'unknown' || (isConnected === true && isInternetReachable === true),
        () => true,
      )
      .then(resolve)
      .finally(() => clearTimeout(unknown));
  });

/** Android starts checking at the first call, and until then reports no connection. */
async function networkState() {
  const state = await NetInfo.fetch();
  if (state.type !== 'unknown') return state;
  await new Promise((later) => setTimeout(later, FIRST_LOOK_MS));
  return NetInfo.refresh();
}
