import { useId, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/ui/AppText';
import { AppTextInput, type AppTextInputHandle } from '@/ui/AppTextInput';
import { DeleteIcon } from '@/ui/drawings/DeleteIcon';
import { ErrorLine, Input, TextField } from '@/ui/form/FormField';
import { useDeliverySettingsStyles } from '@/ui/styles/useDeliverySettingsStyles';
import { Touchable } from '@/ui/Touchable';
import { COLORS, FONTSIZE, SPACERS } from '@/ui/theme';
import { useText } from '@/ui/useText';
import type { SlabErrors } from '@/ui/validation/validationRules';
import type { Slab, SlabField } from './deliverySettings';
import { trackDeliverySetting } from './deliveryTracking';

const RADIUS_INPUT = { keyboardType: 'decimal-pad', maxLength: 5 } as const;
const FEE_INPUT = { keyboardType: 'number-pad', maxLength: 3 } as const;

interface FreeProps {
  slab: Slab;
  errors?: SlabErrors[string];
  onChange: (typed: string, field: SlabField) => void;
}

export function FreeSlabRow({ slab, errors, onChange }: FreeProps) {
  const text = useText();
  const looks = useDeliverySettingsStyles();
  return (
    <TextField
      {...RADIUS_INPUT}
      label={text('FREE_DELIVERY_RADIUS')}
      placeholder={text('RADIUS')}
      value={slab.radius}
      error={errors?.radius}
      style={looks.deliveryInputView}
      onChangeText={(typed) => onChange(typed, 'radius')}
      onBlur={() =>
        trackDeliverySetting('FREE_DELIVERY_RADIUS', { 'Free delivery radius (KM)': slab.radius })
      }
    />
  );
}

interface ExtendedProps extends FreeProps {
  /** The outer radius of the previous slab. */
  innerRadius: string;
  autoFocus: boolean;
  onRemove: () => void;
}

export function ExtendedSlabRow({ slab, innerRadius, errors, autoFocus, onChange, onRemove }: ExtendedProps) {
  const text = useText();
  const looks = useDeliverySettingsStyles();
  const id = useId();
  const radiusInput = useRef<AppTextInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [radiusLabel, feeLabel] = [text('EXTENDED_RADIUS'), `${text('DELIVERY_FEE')} (₹)`];
  const trackBlur = () =>
    trackDeliverySetting('EXTEND_DELIVERY_RADIUS', {
      'Extended KMs': slab.radius,
      'Delivery fee': slab.amount,
    });

  // Labels, inputs and messages are separate rows, so that the two inputs stay level when a text wraps.
  return (
    <View style={styles.slab}>
      <View style={[styles.line, looks.alignItemsEnd]}>
        <AppText id={`${id}radius`} size="MD" style={looks.deliveryInputView}>
          {radiusLabel}
        </AppText>
        <AppText id={`${id}fee`} size="MD" style={looks.deliveryInputView}>
          {feeLabel}
        </AppText>
      </View>
      <View style={styles.line}>
        <View
          style={[
            looks.deliveryInputView,
            styles.range,
            isFocused && styles.focused,
            errors?.radius && looks.invalidInput,
          ]}
        >
          <Touchable
            accessible={false}
            aria-hidden
            tabIndex={-1}
            style={styles.from}
            onPress={() => radiusInput.current?.focus()}
          >
            <AppText size="MD" color="BLACK_LIGHTER">{`${innerRadius} –`}</AppText>
          </Touchable>
          <AppTextInput
            {...RADIUS_INPUT}
            ref={radiusInput}
            aria-labelledby={`${id}radius`}
            aria-label={radiusLabel}
            autoFocus={autoFocus}
            value={slab.radius}
            style={styles.to}
            onChangeText={(typed) => onChange(typed, 'radius')}
            onFocus={() => setIsFocused(true)}
            onBlur={() => {
              setIsFocused(false);
              trackBlur();
            }}
          />
        </View>
        <Input
          {...FEE_INPUT}
          aria-labelledby={`${id}fee`}
          aria-label={feeLabel}
          placeholder={text('DELIVERY_FEE')}
          value={slab.amount}
          isWrong={errors?.amount !== undefined}
          style={looks.deliveryInputView}
          onChangeText={(typed) => onChange(typed, 'amount')}
          onBlur={trackBlur}
        />
        <Touchable aria-label={text('REMOVE')} style={looks.justifyContentCenter} onPress={onRemove}>
          <DeleteIcon color={COLORS.RED} />
        </Touchable>
      </View>
      {errors && (
        <View style={styles.line}>
          <View style={looks.deliveryInputView}>
            <ErrorLine error={errors.radius} />
          </View>
          <View style={looks.flex1}>
            <ErrorLine error={errors.amount} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slab: { gap: SPACERS[1] },
  line: { flexDirection: 'row', gap: SPACERS[3] },
  range: {
    flexDirection: 'row',
    minHeight: 48,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.GREY_LIGHT,
  },
  focused: { borderColor: COLORS.BLUE_LIGHT },
  from: { justifyContent: 'center', paddingLeft: SPACERS[3], paddingRight: SPACERS[1] },
  to: {
    flex: 1,
    minWidth: 0,
    paddingLeft: SPACERS[1],
    borderWidth: 0,
    borderRadius: 8,
    fontSize: FONTSIZE.MD,
    // The frame around both numbers shows the focus instead.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
