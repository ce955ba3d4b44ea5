import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { showMessage } from '@/core/services/supportChat';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { ChatIcon } from '@/ui/drawings/ChatIcon';
import { PlusIcon } from '@/ui/drawings/PlusIcon';
import { TickIcon } from '@/ui/drawings/TickIcon';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Page } from '@/ui/Page';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import {
  FileUploadIcon,
  OwnProductIcon,
  PopularProductsIcon,
  SmartCatalogueIcon,
} from '../drawings/setupIcons';
import { SearchBand } from '../header/SearchBand';
import { trackedOn } from '../trackedOn';
import { AddAllControl } from './AddAllControl';
import { SetupOption } from './SetupOption';
import { useAddAll } from './useAddAll';

const screen = screenNames.SETUP_INVENTORY;
const tracked = trackedOn(screen);
const SMALL_ICON = { width: 16, height: 16, color: COLORS.BLUE };

/** The ways to add products, for a new shop. */
export function SetupInventoryScreen() {
  const navigator = useNavigator();
  const text = useText();
  const storeType = useMain((main) => main.profile?.storeType);
  const categoryName = storeType?.description || (storeType?.displayName ?? '');
  const { productCount, productsAddStatus, addAll } = useAddAll();
  const isOffered = productCount > 0;

  return (
    <Page screen={screen} pageTitle="Setup Inventory" fallback="SmartCatalogues" ground="GREY_LIGHTER">
      <SearchBand
        placeholder={text('SEARCH_FROM_OUR_INVENTORY_SYSTEM')}
        onPress={tracked(buttonNames.LIBRARY_PRODUCT_SEARCH, () =>
          navigator.navigate('LibraryProductSearch'),
        )}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.blocks}>
        {isOffered && (
          <View style={styles.block}>
            <Heading title={text('RECOMMENDED')} />
            <SetupOption
              Icon={PopularProductsIcon}
              title={text('ADD_POPULOR_PRODUCTS_HEADING', { productCount })}
              description={text('ADD_POPULOR_PRODUCTS_SUBHEADING', { categoryName })}
            >
              <AddAllControl
                status={productsAddStatus}
                onAddAll={tracked(buttonNames.ADD_ALL_RECOMMENDED_POPULAR_PRODUCTS, addAll)}
                onSeeAll={tracked(buttonNames.SEE_ALL_RECOMMENDED_POPULAR_PRODUCTS, () =>
                  navigator.navigate('PopularProducts'),
                )}
              />
            </SetupOption>
          </View>
        )}
        <View style={styles.block}>
          {isOffered && <Heading title={text('OTHER_OPTIONS')} />}
          <SetupOption
            isRuled
            Icon={SmartCatalogueIcon}
            title={text('ADD_FROM_SMART_CATALOGUE')}
            description={text('ADD_FROM_SMART_CATALOGUE_DESC')}
          >
            <OutlinedButton
              label={text('START_SELECTING').toUpperCase()}
              icon={<TickIcon {...SMALL_ICON} />}
              onPress={tracked(buttonNames.SMART_CATALOGUE, () => navigator.navigate('SmartCatalogues'))}
            />
          </SetupOption>
          <SetupOption
            isRuled
            Icon={FileUploadIcon}
            title={text('ADD_VIA_BULK_UPLOAD')}
            description={text('ADD_VIA_BULK_UPLOAD_DESC')}
          >
            <OutlinedButton
              label={text('CONTACT_US').toUpperCase()}
              icon={<ChatIcon {...SMALL_ICON} />}
              onPress={tracked(buttonNames.LAUNCH_FRESHCHAT, showMessage)}
            />
          </SetupOption>
          <SetupOption
            Icon={OwnProductIcon}
            title={text('ADD_CUSTOM_PRODUCT')}
            description={text('ADD_CUSTOM_PRODUCT_DESC')}
          >
            <OutlinedButton
              label={text('CUSTOM_PRODUCT').toUpperCase()}
              icon={<PlusIcon {...SMALL_ICON} />}
              onPress={tracked(buttonNames.CUSTOM_PRODUCT, () => navigator.navigate('CustomProduct'))}
            />
          </SetupOption>
        </View>
      </ScrollView>
    </Page>
  );
}

function Heading({ title }: { title: string }) {
  return (
    <AppText role="heading" aria-level={2} weight="BLACK" style={styles.heading}>
      {title}
    </AppText>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: SPACERS[2] },
  block: { paddingHorizontal: SPACERS[4], backgroundColor: COLORS.WHITE },
  heading: { marginTop: SPACERS[4] },
});
