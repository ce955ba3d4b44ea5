import { StyleSheet, View } from 'react-native';
import type { BrandCart } from '@/core/api/types/marketplace';
import { rupees } from '@/core/helpers/rupees';
import { Spinner } from '@/ui/Spinner';
import { COLORS, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import { Block } from '../cart/Block';
import { ChoiceLine } from '../cart/ChoiceLine';
import type { PaymentChoice } from './paymentChoice';

interface Props {
  cart: BrandCart;
  choice: PaymentChoice;
  /** A changed choice is being saved. */
  isChoosing: boolean;
  onChoose: (choice: PaymentChoice) => void;
}

/** The payment method, and whether to pay the minimum or the full amount now. */
export function PaymentOptions({ cart, choice: { preference, amountOption }, isChoosing, onChoose }: Props) {
  const text = useText();
  return (
    <Block heading={text('PAYMENT_OPTIONS')} action={isChoosing && <Spinner size={16} />}>
      <View role="radiogroup">
        <ChoiceLine
          label={text('CASH_ON_DELIVERY')}
          isSelected={preference === 'CASH'}
          onPress={() => onChoose({ preference: 'CASH', amountOption: 'MIN_AMT' })}
        />
        <ChoiceLine
          label={text('DIGITAL_PAYMENT')}
          isSelected={preference === 'DIGITAL'}
          onPress={() => onChoose({ preference: 'DIGITAL', amountOption: 'FULL_AMT' })}
        />
      </View>
      {(preference === 'CASH' || preference === 'DIGITAL') && (
        <View role="radiogroup" style={styles.amounts}>
          {preference === 'DIGITAL' && (
            <ChoiceLine
              label={text('PAY_FULL_AMT')}
              amount={rupees(cart.amountPayable)}
              isSelected={amountOption === 'FULL_AMT'}
              onPress={() => onChoose({ preference, amountOption: 'FULL_AMT' })}
            />
          )}
          <ChoiceLine
            label={text('PAY_MIN_AMT')}
            note={text('PAY_MIN_AMT_DESC')}
            amount={rupees(cart.minOrderAmount)}
            isSelected={amountOption === 'MIN_AMT'}
            isFixed={preference === 'CASH'}
            onPress={() => onChoose({ preference, amountOption: 'MIN_AMT' })}
          />
        </View>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({
  amounts: {
    paddingVertical: SPACERS[1],
    paddingHorizontal: SPACERS[3],
    borderWidth: 1,
    borderRadius: SPACERS[4],
    borderColor: COLORS.GREY,
  },
});
