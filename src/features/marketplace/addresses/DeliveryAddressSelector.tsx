import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LocationCopy, RetailerLocation } from '@/core/api/types/marketplace';
import { getRetailerAddressString } from '@/core/helpers/addresses';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { LocationIcon } from '@/ui/drawings/LocationIcon';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { IconDisc } from '../drawings/IconDisc';
import { RetailerLocationForm } from './RetailerLocationForm';
import { RetailerLocationItem } from './RetailerLocationItem';

interface Props {
  retailerLocations: RetailerLocation[] | null;
  selectedAddress?: LocationCopy | null;
  isDisabledLocation?: boolean;
}

/** Shows the cart's delivery address and opens the sheet to change it. */
export function DeliveryAddressSelector({
  retailerLocations,
  selectedAddress,
  isDisabledLocation = false,
}: Props) {
  const text = useText();
  const styles = useDeliveryAddressSelectorStyles();
  const [shown, setShown] = useState<'sheet' | 'add form' | null>(null);
  if (!selectedAddress && isDisabledLocation) return null;

  const locations = (
    <View style={styles.list}>
      {retailerLocations?.map((location) => (
        <RetailerLocationItem key={location.id} addressData={location} selectedAddress={selectedAddress} />
      ))}
      <OutlinedButton
        label={text('ADD_NEW_ADDRESS').toUpperCase()}
        icon={<PlusIcon width={18} height={18} color={COLORS.BLUE} />}
        onPress={() => setShown('add form')}
      />
      {shown === 'add form' && (
        <AppModal
          animationType="fade"
          heading="Add Location"
          closeButton
          onClose={() => setShown('sheet')}
          body={<RetailerLocationForm editType="ADD" onSuccessCallback={() => setShown(null)} />}
        />
      )}
    </View>
  );

  return (
    <>
      <Touchable disabled={isDisabledLocation} style={styles.row} onPress={() => setShown('sheet')}>
        <IconDisc Icon={LocationIcon} color={isDisabledLocation ? 'GREY' : 'GREEN'} size={32} />
        {selectedAddress ? (
          <>
            <View style={styles.words}>
              <AppText size="MD" weight="BLACK" numberOfLines={1}>
                {`${text('DELIVER_TO')}\u00a0${selectedAddress.buildingName ?? ''}`}
              </AppText>
              <AppText size="SM" color="BLACK_LIGHTER" numberOfLines={1}>
                {getRetailerAddressString(selectedAddress) || '---'}
              </AppText>
            </View>
            <AppText size="SM" weight="BLACK" color={isDisabledLocation ? 'BLACK_LIGHTER' : 'PINK'}>
              {text('CHANGE').toUpperCase()}
            </AppText>
          </>
        ) : (
          <AppText size="MD" weight="BLACK" color="PINK" style={styles.words}>
            {text(retailerLocations?.length ? 'CHOOSE_DELIVERY_ADDRESS' : 'ADD_NEW_ADDRESS')}
          </AppText>
        )}
      </Touchable>
      <AppModal
        show={shown !== null}
        type={AppModalType.BOTTOM_SHEET}
        animationType="fade"
        heading="Select Location"
        closeButton
        onClose={() => setShown(null)}
        body={locations}
      />
    </>
  );
}

const looks = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[2],
    paddingVertical: SPACERS[2],
    paddingHorizontal: SPACERS[4],
    borderBottomWidth: 1,
    borderColor: COLORS.GREY_LIGHT,
  },
  words: { flex: 1 },
  list: { gap: SPACERS[3], padding: SPACERS[4] },
});
const useDeliveryAddressSelectorStyles = () => looks;
