import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { Button } from './Button';
import { CustomerIcon } from './drawings/CustomerIcon';
import { COLORS, SPACERS } from './theme';
import { useText } from './useText';

/** Shown in place of the phone's contacts while the app has no permission to read them. */
export function ContactsDeniedPanel({ onTurnOn }: { onTurnOn: () => void }) {
  const text = useText();
  return (
    <View style={styles.band}>
      <View style={styles.line}>
        <CustomerIcon width={40} height={40} circleFill={COLORS.BLUE} />
        <View style={styles.words}>
          <AppText weight="BOLD">{text('ACCESS_DENIED_CONTACTS')}</AppText>
          <AppText size="MD">{text('ACCESS_CONTACTS_TURN_ON')}</AppText>
        </View>
      </View>
      <Button color="BLUE" label={text('TURN_ON')} onPress={onTurnOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { gap: SPACERS[4], padding: SPACERS[4], backgroundColor: COLORS.BLUE_LIGHTER },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACERS[4] },
  words: { flex: 1 },
});
