import { StyleSheet, View } from 'react-native';
import type { FreeSmsTemplate } from '@/core/api/types/freeSms';
import { useNavigator } from '@/core/navigation/routes';
import { decodeEntities } from '@/platform/entities';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { SendIcon } from '@/ui/drawings/SendIcon';
import { SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { freeSmsStyles } from './freeSmsStyles';

interface Props {
  templateDetails: FreeSmsTemplate;
  /** The card's largest width. */
  width: number;
}

/** A free SMS for the shop's customers. */
export function FreeSmsTemplateCard({ templateDetails: { id, smsText, tag }, width }: Props) {
  const navigator = useNavigator();
  const text = useText();
  return (
    <View style={[freeSmsStyles.card, { maxWidth: width }]}>
      {!!tag && (
        <View style={freeSmsStyles.tag}>
          <AppText size="SM" weight="BLACK">
            {decodeEntities(tag)}
          </AppText>
        </View>
      )}
      <AppText size="MD" style={styles.message}>
        {smsText}
      </AppText>
      <Button
        label={text('SEND').toUpperCase()}
        extra={<SendIcon />}
        style={styles.send}
        onPress={() => navigator.navigate('FreeSMSSelectContacts', { selectedTemplateId: String(id) })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, padding: SPACERS[4] },
  send: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
