import { useState } from 'react';
import { View } from 'react-native';
import type { ReceiptType } from '@/core/api/types/marketplace';
import { AppText } from '@/ui/AppText';
import { Button } from '@/ui/Button';
import { useText } from '@/ui/useText';
import { CartDialog } from '../cart/CartDialog';
import { ChoiceLine } from '../cart/ChoiceLine';

interface Props {
  show: boolean;
  submitType: ReceiptType;
  isSubmitting: boolean;
  rejectReasons: string[];
  onSubmit: (reason: string) => void;
  onClose: () => void;
}

/** Confirms that a delivered order is accepted, or asks for the reason to reject it. */
export function OrderReceiveDialog({
  show,
  submitType,
  isSubmitting,
  rejectReasons,
  onSubmit,
  onClose,
}: Props) {
  const text = useText();
  const [reason, setReason] = useState('');
  const isRejection = submitType === 'REJECTED';
  const action = text(isRejection ? 'REJECT_ORDER' : 'ACCEPT_ORDER_STR');

  return (
    <CartDialog
      show={show}
      title={`${action}?`}
      color={isRejection ? 'RED' : 'GREEN_DARK_1'}
      onClose={onClose}
    >
      <AppText size="MD" weight="BOLD" align="center">
        {isRejection ? 'Please select a reason:' : 'Please confirm you have received all items:'}
      </AppText>
      {isRejection ? (
        <View role="radiogroup">
          {rejectReasons.map((each) => (
            <ChoiceLine
              key={each}
              label={each}
              isSelected={each === reason}
              onPress={() => setReason(each)}
            />
          ))}
        </View>
      ) : (
        <AppText size="SM" color="BLACK_LIGHTER" align="center">
          Products cannot be returned once accepted.
        </AppText>
      )}
      <Button
        color="BLUE"
        label={action.toUpperCase()}
        isBusy={isSubmitting}
        onPress={() => onSubmit(isRejection ? reason : '')}
      />
    </CartDialog>
  );
}
