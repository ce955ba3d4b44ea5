import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useSaveProfile } from '@/core/hooks/useSaveProfile';
import { backHandler } from '@/core/navigation/backHandler';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import type { Point } from '@/platform/position';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { FootBar } from '@/ui/FootBar';
import { TextField } from '@/ui/form/FormField';
import { Page } from '@/ui/Page';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useEdits } from '../shopForms/useEdits';
import { holdsAddress, type ShopAddressFields } from './shopAddress';
import { pointOf } from './shopPoint';

/** Long, since NEXT on the map lies in the same place, and the shop's number is still to be typed. */
const TIME_TO_SEE_SAVE_MS = 1200;

const INPUTS = [
  { field: 'buildingName', label: 'BUILDING_NAME', placeholder: 'BUILDING_NAME_PLACEHOLDER' },
  { field: 'streetName', label: 'STREET_NAME', placeholder: 'STREET_NAME_PLACEHOLDER' },
  { field: 'landmark', label: 'LANDMARK', placeholder: 'LANDMARK' },
] as const;

export function ShopAddressScreen() {
  const navigator = useNavigator();
  const { address, ...coordinates } = useRouteParams<'ShopAddress'>();
  const point = pointOf(coordinates);
  const isLost = !point || !address;

  useEffect(() => {
    if (isLost) backHandler(navigator, 'UpdateLocation');
  }, [isLost, navigator]);

  return isLost ? null : <AddressForm address={address} point={point} />;
}

function AddressForm({ address, point }: { address: string; point: Point }) {
  const navigator = useNavigator();
  const text = useText();
  const tellFailure = useFailureToast(text('SHOP_ADDRESS'));
  const saveProfile = useSaveProfile();
  const { runAlone } = useOneAtATime<'save'>();
  const profile = useMain((main) => main.profile);
  const isSaving = useMain((main) => main.requestsProcessing.PROFILE_UPDATE_REQUEST === true);
  const {
    values: typed,
    edit,
    markSaved,
    hasEdits,
  } = useEdits({
    buildingName: profile?.buildingName ?? '',
    streetName: profile?.streetName ?? '',
    landmark: profile?.landmark ?? '',
  });

  const onSubmit = () =>
    runAlone('save', async () => {
      trackTap({ button: buttonNames.SUBMIT_UPDATE_LOCATION, screen: screenNames.BUSINESS_DETAILS });
      const fields = { address, ...point, ...typed } satisfies ShopAddressFields;
      const saved = await saveProfile(fields, (found) => holdsAddress(found, fields));
      if (!saved) return tellFailure();
      markSaved(typed);
      // Close the location picker below this screen too.
      if (!hasEdits() && navigator.isFocused()) navigator.dispatch(StackActions.pop(2));
    });

  return (
    <Page isForm screen={screenNames.SHOP_CARD} pageTitle={text('SHOP_ADDRESS')} fallback="UpdateLocation">
      <ScrollView contentContainerStyle={shopAddressStyles.form} keyboardShouldPersistTaps="handled">
        <View style={shopAddressStyles.address}>
          <AppText weight="BOLD">{text('SHOP_ADDRESS')}</AppText>
          <AppText size="MD">{address}</AppText>
        </View>
        {INPUTS.map(({ field, label, placeholder }) => (
          <TextField
            key={field}
            label={text(label)}
            placeholder={text(placeholder)}
            value={typed[field]}
            onChangeText={(value) => edit({ [field]: value })}
          />
        ))}
      </ScrollView>
      <FootBar>
        <Button
          label={text('SAVE_ADDRESS')}
          isBusy={isSaving}
          timeToSee={TIME_TO_SEE_SAVE_MS}
          onPress={onSubmit}
        />
      </FootBar>
    </Page>
  );
}

const shopAddressStyles = StyleSheet.create({
  mainContainer: { flex: 1, backgroundColor: COLORS.WHITE },
  form: { gap: SPACERS[4], padding: SPACERS[4] },
  address: { gap: SPACERS[1] },
});
