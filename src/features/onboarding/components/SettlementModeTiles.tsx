import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from '@/core/navigation/routes';
import { useMain } from '@/core/state/hooks';
import { stringsTable } from '@/core/texts';
import { AppText } from '@/ui/AppText';
import { BankIcon } from '@/ui/drawings/BankIcon';
import { ChevronRightIcon } from '@/ui/drawings/ChevronRightIcon';
import { UpiQrIcon } from '@/ui/drawings/UpiQrIcon';
import { Touchable } from '@/ui/Touchable';
import { COLORS, SPACERS } from '@/ui/theme';
import {
  accountOf,
  hasBank,
  hasUpi,
  maskAccountNumber,
  type SettlementAccount,
  settlementStatusColours,
} from '../settlementModes';
import { useSettlementModeStyles } from '../useSettlementModeStyles';

/** UPI and the bank account side by side, each with its details or an invitation to add them. */
export function SettlementModeTiles() {
  const account = accountOf(useMain((main) => main.profile));
  return (
    <View style={styles.row}>
      {hasUpi(account) ? <ShowQrTile accountDetails={account} /> : <ScanQrTile />}
      {hasBank(account) ? <ShowBankDetailsTile accountDetails={account} /> : <AddBankAccountTile />}
    </View>
  );
}

export function ScanQrTile() {
  const navigator = useNavigator();
  const text = useBuiltInText();
  return (
    <Tile onPress={() => navigator.navigate('UpiDetails')}>
      <UpiQrIcon />
      <Invitation lines={['Scan your', text('QR_CODE')]} />
    </Tile>
  );
}

export function AddBankAccountTile() {
  const navigator = useNavigator();
  return (
    <Tile onPress={() => navigator.navigate('BankDetails')}>
      <BankIcon width={48} height={48} />
      <Invitation lines={['Bank', 'Account']} />
    </Tile>
  );
}

interface ShowProps {
  accountDetails: SettlementAccount;
}

export function ShowQrTile({ accountDetails: { vpaDetails } }: ShowProps) {
  const navigator = useNavigator();
  const text = useBuiltInText();
  return (
    <Tile status={vpaDetails?.status} onPress={() => navigator.navigate('UpiDetails', { vpaDetails })}>
      <UpiQrIcon isWordless width={48} height={48} />
      <Details label={text('UPI')} name={vpaDetails?.vpaHolderName} number={vpaDetails?.vpa} />
    </Tile>
  );
}

export function ShowBankDetailsTile({ accountDetails }: ShowProps) {
  const navigator = useNavigator();
  const text = useBuiltInText();
  const { bankAccountStatus, accountName, accountNumber } = accountDetails;
  return (
    <Tile status={bankAccountStatus} onPress={() => navigator.navigate('BankDetails')}>
      <BankIcon width={48} height={48} />
      <Details label={text('BANK_ACCOUNT')} name={accountName} number={maskAccountNumber(accountNumber)} />
    </Tile>
  );
}

/** These tiles use the built-in texts, even if the server has sent others. */
function useBuiltInText() {
  const language = useMain((main) => main.language);
  return (key: 'QR_CODE' | 'UPI' | 'BANK_ACCOUNT') => stringsTable[key][language];
}

interface TileProps {
  status?: string;
  onPress: () => void;
  children: ReactNode;
}

function Tile({ status, onPress, children }: TileProps) {
  const looks = useSettlementModeStyles();
  const colour = status && settlementStatusColours[status];
  return (
    <Touchable style={styles.tile} onPress={onPress}>
      {status ? (
        <View style={[looks.activeStatus, { backgroundColor: colour || COLORS.WHITE }]}>
          <AppText size="SM" weight="BOLD" color={colour ? 'WHITE' : 'BLACK'}>
            {status}
          </AppText>
        </View>
      ) : null}
      {children}
    </Touchable>
  );
}

function Invitation({ lines }: { lines: string[] }) {
  return (
    <>
      {lines.map((line) => (
        <AppText key={line} size="XREG" weight="BOLD" align="center">
          {line}
        </AppText>
      ))}
      <AppText weight="BOLD" color="GREEN_DARK_1">
        Setup Now
      </AppText>
    </>
  );
}

function Details({ label, name, number }: { label: string; name?: string; number?: string }) {
  return (
    <>
      <AppText size="SM" numberOfLines={1}>
        {label}
      </AppText>
      <AppText size="XREG" weight="BOLD" numberOfLines={1}>
        {name}
      </AppText>
      <View style={styles.number}>
        <AppText numberOfLines={1} style={styles.cut}>
          {number}
        </AppText>
        <ChevronRightIcon width={16} height={16} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACERS[4] },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 160,
    paddingTop: SPACERS[6],
    paddingBottom: SPACERS[4],
    paddingHorizontal: SPACERS[2],
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: COLORS.GREY_LIGHT,
    backgroundColor: COLORS.WHITE,
  },
  number: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  cut: { flexShrink: 1 },
});
