import { useState } from 'react';
import type { Profile } from '@/core/api/types/account';
import { genUid } from '@/core/helpers/genUid';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { buttonNames, engagementEvents, screenNames } from '@/core/services/eventNames';
import { weLogEvent } from '@/core/services/marketingTracking';
import { updateUser } from '@/core/services/supportChat';
import { trackTap } from '@/core/services/trackTap';
import { currentShop } from '@/core/session/shop';
import { useMain } from '@/core/state/hooks';
import { type LocalizedText, stringsTable, type TextKey } from '@/core/texts';
import { useScrollToField } from '@/ui/form/useScrollToField';
import { useIsUncovered } from '@/ui/popupTurn';
import { useText } from '@/ui/useText';
import { reportIfFirstDone } from '../shopForms/setupStep';
import { useEdits } from '../shopForms/useEdits';
import {
  type BusinessErrors,
  type Contact,
  checkDetails,
  contactOf,
  digitsOf,
  fieldsOf,
  holdsEdits,
  type NumberRow,
  soundEdits,
} from './businessDetails';

const screen = screenNames.BUSINESS_DETAILS;

export type BusinessDetails = ReturnType<typeof useBusinessDetails>;

export function useBusinessDetails(profile: Profile) {
  const navigator = useNavigator();
  const isUncovered = useIsUncovered();
  const text = useText();
  const tellFailure = useFailureToast(text('BUSINESS_DETAILS'));
  const saveProfile = useSaveProfile();
  const strings = useMain((main) => main.Strings);
  const { values: contact, edits, edit, markSaved, hasEdits } = useEdits(contactOf(profile));
  const registered = digitsOf(profile.phoneNumber);
  const isSame = registered !== '' && contact.whatsappNumber === registered;
  const [errors, setErrors] = useState<BusinessErrors>({});
  const sections = useScrollToField();
  const submit = useOneAtATime<'submit'>();
  const location = useOneAtATime<'location'>();

  const localize = (key: TextKey) => (strings?.[key] ?? stringsTable[key]) as LocalizedText;

  function handleChange(field: 'email' | 'whatsappNumber', value: string) {
    edit({ [field]: value });
    setErrors({ ...errors, [field]: undefined });
  }

  function toggleIsSame() {
    handleChange('whatsappNumber', isSame ? '' : registered);
    trackSameAsMobile(profile);
  }

  const toggleOptIn = () =>
    edit({ isWhatsappNotiOpted: contact.whatsappNumber !== '' && !contact.isWhatsappNotiOpted });

  const addNumber = (entry: Omit<NumberRow, 'id'>) =>
    edit({ additionalNumber: [...contact.additionalNumber, { ...entry, id: genUid() }] });

  const removeNumber = (id: string) =>
    edit({ additionalNumber: contact.additionalNumber.filter((row) => row.id !== id) });

  function handleAddtionalNumberChange(id: string, phoneNumber: string) {
    edit({
      additionalNumber: contact.additionalNumber.map((row) =>
        row.id === id ? { ...row, phoneNumber } : row,
      ),
    });
    setErrors({ ...errors, additionalNumber: { ...errors.additionalNumber, [id]: undefined } });
  }

  /** Returns whether the details were saved. */
  async function send(sent: Partial<Contact>, more?: Pick<Profile, 'setupStages'>): Promise<boolean> {
    setErrors({});
    const saved = await saveProfile(
      (now) => ({ ...fieldsOf(now, sent), ...more }),
      (found) => holdsEdits(found, sent) && (!more || found.setupStages?.businessDetail === true),
    );
    if (!saved) {
      tellFailure();
      setErrors((held) => ({ ...held, submit: localize('OOPS_SOMETHING_WENT_WRONG') }));
      return false;
    }
    markSaved(sent);
    // The support chat is about the shop that is open now.
    if (currentShop() === String(saved.code)) updateUser(saved);
    return true;
  }

  /** Errors of details that have no field on the page stand above the button, always in sight. */
  function scrollToFirst({ paymentMode, email, whatsappNumber, additionalNumber = {} }: BusinessErrors) {
    const [wrongNumber] = Object.keys(additionalNumber);
    if (paymentMode) sections.scrollTo('paymentMode');
    else if (email) sections.scrollTo('email');
    else if (whatsappNumber) sections.scrollTo('whatsappNumber');
    else if (wrongNumber) sections.scrollTo(wrongNumber);
  }

  /** Saves before the retailer goes to another screen, without showing errors. */
  const saveBusinessDetails = () => send(soundEdits(edits, checkDetails(profile, contact, localize)));

  const updateLocation = () =>
    location.runAlone('location', async () => {
      trackTap({ button: buttonNames.UPDATE_LOCATION_ON_MAP, screen });
      if ((await saveBusinessDetails()) && isUncovered()) navigator.navigate('UpdateLocation');
    });

  const handleSubmit = () =>
    submit.runAlone('submit', async () => {
      trackTap({ button: buttonNames.SUBMIT_BUSINESS_DETAILS, screen });
      const found = checkDetails(profile, contact, localize);
      if (Object.keys(found).length > 0) {
        setErrors(found);
        return scrollToFirst(found);
      }
      if (!(await send(edits, { setupStages: { businessDetail: true } }))) return;
      reportIfFirstDone('businessDetail', profile);
      if (!hasEdits() && isUncovered()) backHandler(navigator, 'Account');
    });

  return {
    contact,
    /** Whether the WhatsApp number is the registered one. */
    isSame,
    errors,
    sections,
    submitting: submit.running !== null,
    isLeavingForMap: location.running !== null,
    handleChange,
    toggleIsSame,
    toggleOptIn,
    addNumber,
    removeNumber,
    handleAddtionalNumberChange,
    saveBusinessDetails,
    updateLocation,
    handleSubmit,
  };
}

function trackSameAsMobile(profile: Profile) {
  const event = engagementEvents.WHATSAPP_SAME_AS_MOBILE;
  const shop = {
    Store_name: profile.displayName,
    Store_id: profile.code,
    WhatsApp_Number: profile.whatsappNumber,
    Mobile_Number: profile.phoneNumber,
  };
  logEvent(event, { ...shop, Screen_Name: screenNames.KYC, Changed_By: 'Retailer' });
  weLogEvent({ BUTTON: event, Page: screenNames.KYC, ...shop, Changed_By: 'Retailer' });
}
