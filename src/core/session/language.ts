import { errorToast } from '@/core/helpers/errorToast';
import { tries } from '@/core/hooks/tries';
import { profileUpdateRequest, updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { setLanguage } from '@/core/storage/appStorage';
import { type LanguageCode, loadTexts } from '@/core/texts';

const TRIES = 3;

/** Every text of the app changes at once; the phone and the shop's profile learn of it behind that. */
export async function changeLanguage(code: LanguageCode) {
  if (!(await loadTexts(code))) return errorToast();
  stateStore.dispatch(updateState({ language: code }));
  if (stateStore.getState().main.profile) updateLanguagePreference();
  void tries(TRIES, () => setLanguage(code));
}

/** Tells the server in which language to write to the retailer. */
export function updateLanguagePreference(triesLeft = TRIES) {
  const { language } = stateStore.getState().main;
  stateStore.dispatch(
    profileUpdateRequest({ languageSelected: language }, undefined, {
      type: 'sync',
      callback: (_, commit) => {
        if (triesLeft > 1) updateLanguagePreference(triesLeft - 1);
        else commit();
      },
    }),
  );
}
