import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { Profile } from '@/core/api/types/account';
import type { PlacePrediction } from '@/core/api/types/places';
import { screenNames } from '@/core/services/eventNames';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { LocationIcon } from '@/ui/drawings/LocationIcon';
import { FootBar } from '@/ui/FootBar';
import { SearchField } from '@/ui/form/SearchField';
import { Page } from '@/ui/Page';
import { commonStyles } from '@/ui/styles/commonStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { useBusinessDetailsStyles } from '../shopForms/useBusinessDetailsStyles';
import { WithProfile } from '../shopForms/WithProfile';
import { GpsRow } from './GpsRow';
import { ShopMap } from './ShopMap';
import { usePlaceSearch } from './usePlaceSearch';
import { useShopLocation } from './useShopLocation';

const screen = screenNames.BUSINESS_DETAILS;
const LONGEST_SEARCH = 20;
const PIN_SIZE = 48;

export function UpdateLocationScreen() {
  const text = useText();
  return (
    <WithProfile screen={screen} pageTitle={text('UPDATE_LOCATION')}>
      {(profile) => <LocationPicker profile={profile} />}
    </WithProfile>
  );
}

function LocationPicker({ profile }: { profile: Profile }) {
  const text = useText();
  const looks = useBusinessDetailsStyles();
  const { searchText, addresses, handleChangeSearchText } = usePlaceSearch();
  const { place, region, gps, isNextWaiting, ...location } = useShopLocation(profile);

  function pick(suggestion: PlacePrediction) {
    Keyboard.dismiss();
    handleChangeSearchText('');
    location.handleSelectAddress(suggestion);
  }

  return (
    <Page screen={screen} pageTitle={text('UPDATE_LOCATION')} fallback="BusinessDetails">
      <View style={looks.searchBarHeader}>
        <SearchField
          placeholder={text('LOCATION_PLACEHOLDER')}
          maxLength={LONGEST_SEARCH}
          value={searchText}
          onChangeText={handleChangeSearchText}
        />
      </View>
      <View style={commonStyles.flex1}>
        <GpsRow gps={gps} onLocate={() => location.getCurrentLocation(true)} />
        <ShopMap
          region={region}
          pinSize={place ? PIN_SIZE : undefined}
          style={looks.fullViewMap}
          onMoveByHand={location.startMove}
          onMovedByHand={location.endMove}
        />
        {addresses.length > 0 && (
          <ScrollView
            style={looks.searchPredictionView}
            keyboardShouldPersistTaps="handled"
            // On a small phone the keyboard covers the last suggestions.
            keyboardDismissMode="on-drag"
          >
            {addresses.map((suggestion, index) => (
              <Touchable
                key={suggestion.place_id}
                style={[styles.suggestion, index > 0 && commonStyles.borderTop1]}
                onPress={() => pick(suggestion)}
              >
                <LocationIcon color={COLORS.BLUE} />
                <View style={commonStyles.flex1}>
                  <AppText size="MD" weight="BOLD">
                    {suggestion.structured_formatting?.main_text}
                  </AppText>
                  <AppText size="SM" color="BLACK_LIGHTER">
                    {suggestion.description}
                  </AppText>
                </View>
              </Touchable>
            ))}
          </ScrollView>
        )}
      </View>
      <View style={looks.addressInputContainer}>
        <AppText weight="BOLD">{text('SHOP_ADDRESS')}</AppText>
        <AppText
          size="MD"
          color={place?.isAddressDue ? 'GREY' : 'BLACK'}
          numberOfLines={2}
          aria-live="polite"
          style={styles.address}
        >
          {place?.address}
        </AppText>
      </View>
      <FootBar>
        <Button
          label={text('NEXT').toUpperCase()}
          disabled={!place}
          isBusy={isNextWaiting}
          onPress={location.next}
        />
      </FootBar>
    </Page>
  );
}

const styles = StyleSheet.create({
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACERS[3],
    paddingVertical: SPACERS[3],
    paddingHorizontal: SPACERS[4],
  },
  // Always two lines high, so that the map above doesn't jump with each address.
  address: { minHeight: 44 },
});
