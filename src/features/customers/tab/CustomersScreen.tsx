import { StyleSheet } from 'react-native';
import type { DashboardCustomer } from '@/core/api/types/customers';
import { demoVideos } from '@/core/constants/demoVideos';
import { useNavigator, useRouteParams } from '@/core/navigation/routes';
import { logEvent } from '@/core/services/engagementTracking';
import { engagementEvents } from '@/core/services/eventNames';
import { useMain } from '@/core/state/hooks';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { AddCustomersIllustration } from '@/ui/drawings/AddCustomersIllustration';
import { AddPersonIcon } from '@/ui/drawings/AddPersonIcon';
import { EmptyBlock } from '@/ui/EmptyBlock';
import { OutlinedButton } from '@/ui/OutlinedButton';
import { Page } from '@/ui/Page';
import { PagedList } from '@/ui/PagedList';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { CustomerSummary } from '../common/CustomerSummary';
import { customerStyles } from '../common/customerStyles';
import { useCustomerSheets } from '../messages/useCustomerSheets';
import { AutoCloseTickDialog } from './AutoCloseTickDialog';
import { CustomerTypeChips } from './CustomerTypeChips';
import { useCustomers } from './useCustomers';

const ROOM_FOR_BUTTON = 80;

export function CustomersScreen() {
  const navigator = useNavigator();
  const text = useText();
  const language = useMain((main) => main.language);
  const { customerAddedMsg } = useRouteParams<'Customers'>();
  const { list, loadFirstPage, typeOptions, selectedType, filterUsed, chooseType } = useCustomers();
  const { sheet, openSheet } = useCustomerSheets();
  const hasRows = list.rows.length > 0;
  const offersImport = hasRows || (filterUsed && list.status === 'ready');

  function openNote(customer: DashboardCustomer) {
    openSheet('note', customer);
    logEvent(engagementEvents.NOTE_OPENED, { text: customer.messageNote || 'NA', name: customer.name });
  }

  return (
    <Page screen="Customers" videoId={demoVideos.customerKhata.topMenu[language]} videoHeading="Customers">
      {(hasRows || filterUsed) && (
        <CustomerTypeChips options={typeOptions} selectedType={selectedType} onChoose={chooseType} />
      )}
      <PagedList
        list={list}
        keyExtractor={({ phoneNumber }) => String(phoneNumber)}
        // New customers are added at the top: the list must show them instead of keeping its scroll position.
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <CustomerSummary
            customer={item}
            onOpen={() => navigator.navigate('CustomerDetails', { phoneNumber: item.phoneNumber })}
            onNote={() => openNote(item)}
            onReadNote={() => openSheet('note', item)}
            onMessage={() => openSheet('message', item)}
          />
        )}
        empty={filterUsed ? 'No Customer Found' : <NoCustomers />}
        bottomSpace={offersImport ? ROOM_FOR_BUTTON : 0}
      />
      {offersImport && (
        <Button
          color="BLUE"
          label={text('IMPORT_FROM_CONTACTS')}
          Icon={AddPersonIcon}
          style={styles.floating}
          onPress={() => navigator.navigate('ImportCustomers', { isCustomerDashboard: true })}
        />
      )}
      {sheet}
      {!!customerAddedMsg && (
        <AutoCloseTickDialog
          message={customerAddedMsg}
          onHide={() => navigator.setParams({ customerAddedMsg: '' })}
          handleLoadProcessing={loadFirstPage}
        />
      )}
    </Page>
  );
}

function NoCustomers() {
  const navigator = useNavigator();
  const text = useText();
  return (
    <EmptyBlock picture={<AddCustomersIllustration width={150} height={150} />} words={text('NO_NEW_ORDERS')}>
      <Button
        label={text('SHARE_BUSINESS_CARD')}
        style={customerStyles.stretched}
        onPress={() => navigator.navigate('PromoteShop')}
      />
      <AppText size="MD" color="BLACK_LIGHTER">
        {text('OR').toUpperCase()}
      </AppText>
      <OutlinedButton
        isLarge
        style={customerStyles.stretched}
        label={text('IMPORT_FROM_CONTACTS')}
        icon={<AddPersonIcon width={20} height={20} color={COLORS.BLUE} />}
        onPress={() => navigator.navigate('ImportCustomers')}
      />
    </EmptyBlock>
  );
}

const styles = StyleSheet.create({
  floating: {
    position: 'absolute',
    bottom: SPACERS[4],
    alignSelf: 'center',
    maxWidth: '92%',
    paddingHorizontal: SPACERS[5],
    borderRadius: 24,
    boxShadow: '0 2px 6px #00000040',
  },
});
