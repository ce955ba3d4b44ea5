import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LocationCopy, RetailerLocation } from '@/core/api/types/marketplace';
import { getRetailerAddressString } from '@/core/helpers/addresses';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useMarketplace } from '@/core/state/hooks';
import { cartLocationsActions } from '@/core/state/marketplace';
import { AppModal, AppModalType } from '@/ui/AppModal';
import { AppText } from '@/ui/AppText';
import { EditIcon } from '@/ui/drawings/EditIcon';
import { LocationIcon } from '@/ui/drawings/LocationIcon';
import { Spinner } from '@/ui/Spinner';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { IconDisc } from '../drawings/IconDisc';
import { PopupMenuButton } from './PopupMenuButton';
import { RetailerLocationForm } from './RetailerLocationForm';

interface Props {
  addressData: RetailerLocation;
  selectedAddress?: LocationCopy | null;
}

/** A delivery address that can be selected for the cart, edited or deleted. The selected address can't be deleted. */
export function RetailerLocationItem({ addressData, selectedAddress }: Props) {
  const text = useText();
  const styles = useRetailerLocationItemStyles();
  const { changeCart, loadLocations } = useCartRequests();
  const { running, runAlone } = useOneAtATime<'select'>();
  const isChoosing = useMarketplace((marketplace) => marketplace.requestsProcessing.CART_LOCATION_REQUEST);
  const [mode, setMode] = useState<'EDIT' | 'DELETE' | null>(null);
  const isThis = (copy?: LocationCopy | null) => String(copy?.uid) === String(addressData.id);
  const isSelected = isThis(selectedAddress);
  const name = addressData.buildingName || addressData.locality || '';
  const tellFailure = useFailureToast(name);

  async function select() {
    const outcome = await changeCart(
      (onSuccess, onFailure) => cartLocationsActions.patchRequest(onSuccess, onFailure, addressData.id),
      ({ deliveryAddress }) => !isSelected && isThis(deliveryAddress),
    );
    if (!outcome.ok) tellFailure(outcome.told.errorMsg, false);
    // Reload after a refusal too: another phone may have deleted the address.
    await loadLocations();
  }

  function action() {
    if (running) return <Spinner size={24} style={styles.icon} />;
    if (!isSelected) {
      return (
        <PopupMenuButton
          subject={name || '---'}
          actions={[text('EDIT').toUpperCase(), text('DELETE')]}
          onPress={(index) => setMode(index === 0 ? 'EDIT' : 'DELETE')}
        />
      );
    }
    return (
      <Touchable aria-label={text('EDIT')} style={styles.icon} onPress={() => setMode('EDIT')}>
        <EditIcon />
      </Touchable>
    );
  }

  return (
    <View style={[styles.row, isSelected && styles.selected]}>
      <Touchable
        role="radio"
        aria-checked={isSelected}
        disabled={isChoosing}
        style={styles.address}
        onPress={() => runAlone('select', select)}
      >
        <IconDisc Icon={LocationIcon} color={isSelected ? 'GREEN' : 'GREY'} size={32} />
        <View style={styles.words}>
          <AppText size="MD" weight="BLACK" color={isSelected ? 'GREEN_DARK_1' : 'BLACK'} numberOfLines={1}>
            {`${text('DELIVER_TO')}\u00a0${name}`}
          </AppText>
          <AppText size="SM" color="BLACK_LIGHTER" numberOfLines={2}>
            {getRetailerAddressString(addressData) || '---'}
          </AppText>
        </View>
      </Touchable>
      {action()}
      {mode && (
        <AppModal
          type={mode === 'DELETE' ? AppModalType.BOTTOM_SHEET : AppModalType.FULL_SCREEN}
          animationType="fade"
          heading="Manage Location"
          closeButton
          onClose={() => setMode(null)}
          body={
            <RetailerLocationForm
              editType={mode}
              addressToEdit={addressData}
              onSuccessCallback={() => setMode(null)}
            />
          }
        />
      )}
    </View>
  );
}

const looks = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: COLORS.GREY_LIGHT,
  },
  selected: { borderColor: COLORS.GREEN },
  address: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACERS[2], padding: SPACERS[3] },
  words: { flex: 1 },
  icon: { padding: 10, borderRadius: 22 },
});
const useRetailerLocationItemStyles = () => looks;
