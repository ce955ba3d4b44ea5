import { View } from 'react-native';
import { demoVideos } from '@/core/constants/demoVideos';
import { useOnReturn } from '@/core/hooks/focus';
import { useNavigator } from '@/core/navigation/routes';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackScreenLoad, trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { AddPersonIcon } from '@/ui/drawings/AddPersonIcon';
import { SearchField } from '@/ui/form/SearchField';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { useCustomerKhataStyles } from '@/ui/styles/useCustomerKhataStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { customerStyles } from '../common/customerStyles';
import { useLedger } from '../common/useLedger';
import { CustomerKhataRow } from './CustomerKhataRow';

const SEARCH_DELAY_MS = 300;
const ROOM_FOR_BUTTON = 80;
const screen = screenNames.CUSTOMER_KHATA;

/** The customer ledger: each customer with the number and value of their orders. */
export function CustomerKhataScreen() {
  const styles = useCustomerKhataStyles();
  const navigator = useNavigator();
  const text = useText();
  const language = useMain((main) => main.language);
  const { list, searchText, search } = useLedger(SEARCH_DELAY_MS);
  useOnReturn(() => trackScreenLoad(screen));

  function openImport() {
    navigator.navigate('ImportCustomers');
    trackTap({ button: buttonNames.IMPORT_CUSTOMERS, screen });
  }

  return (
    <Page
      isForm
      screen={screen}
      pageTitle={text('CUSTOMER_KHATA')}
      videoId={demoVideos.customerKhata.topMenu[language]}
      fallback="Account"
    >
      <View style={customerStyles.searchBand}>
        <SearchField
          placeholder={text('SEARCH_CUSTOMER_PLACEHOLDER')}
          maxLength={20}
          value={searchText}
          onChangeText={search}
        />
      </View>
      <PagedList
        list={list}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CustomerKhataRow customer={item} />}
        empty={text('NO_CUSTOMER_FOUND')}
        bottomSpace={ROOM_FOR_BUTTON}
      />
      <Touchable
        aria-label={text('ADD_CUSTOMERS')}
        underlayColor={COLORS.BLUE_DARK}
        style={styles.float}
        onPress={openImport}
      >
        <AddPersonIcon color={COLORS.WHITE} />
      </Touchable>
    </Page>
  );
}
