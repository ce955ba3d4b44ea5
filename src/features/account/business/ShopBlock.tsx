import type { Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import { getInitials } from '@/core/helpers/names';
import type { LocalizedText } from '@/core/texts';
import { AppImage } from '@/ui/AppImage';
import { AppText } from '@/ui/AppText';
import { CheckboxIcon } from '@/ui/drawings/CheckboxIcon';
import { ShopIcon } from '@/ui/drawings/ShopIcon';
import { FormField } from '@/ui/form/FormField';
import { ReadOnlyField } from '@/ui/form/ReadOnlyField';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useBusinessDetailsStyles } from '../shopForms/useBusinessDetailsStyles';

interface Props {
  profile: Profile;
  paymentError?: LocalizedText;
  paymentRef: Ref<ViewInstance>;
}

/** The shop's name, category and payment methods, which can't be edited here. */
export function ShopBlock({ profile, paymentError, paymentRef }: Props) {
  const text = useText();
  const looks = useBusinessDetailsStyles();
  const initials = getInitials(profile.displayName);
  const withoutLogo = initials ? (
    <AppText size="XXXXL" weight="BLACK" color="BLUE_LIGHT">
      {initials}
    </AppText>
  ) : (
    <ShopIcon width={56} height={56} color={COLORS.BLUE_LIGHT} />
  );

  return (
    <View style={looks.block}>
      <AppImage source={profile.shopLogo} label="" placeholder={withoutLogo} style={looks.logo} />
      <AppText weight="BLACK" role="heading" aria-level={2}>
        {text('SHOP_DETAILS')}
      </AppText>
      <ReadOnlyField label={text('SHOP_NAME')} value={profile.displayName} />
      <ReadOnlyField label={text('SHOP_CATEGORY')} value={profile.storeType?.displayName} />
      <FormField ref={paymentRef} label={text('ACCEPTED_PAYMENT_METHODS')} error={paymentError}>
        <View style={styles.methods}>
          {profile.paymentMode?.map(({ code, name, isEnabled }) => (
            <View
              key={code}
              accessible
              role="checkbox"
              aria-checked={Boolean(isEnabled)}
              aria-disabled
              style={styles.method}
            >
              <CheckboxIcon
                width={20}
                height={20}
                checked={Boolean(isEnabled)}
                color={COLORS.BLACK_LIGHTER}
              />
              <AppText size="MD" color={isEnabled ? 'BLACK' : 'GREY'}>
                {name}
              </AppText>
            </View>
          ))}
        </View>
      </FormField>
    </View>
  );
}

const styles = StyleSheet.create({
  methods: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACERS[5] },
  method: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], minHeight: 32 },
});
