import { View } from 'react-native';
import type { IngredientType } from '@/core/api/types/catalogue';
import { AppText } from '@/ui/AppText';
import { ChoiceRow, FormField, TextField } from '@/ui/form/FormField';
import { Touchable } from '@/ui/Touchable';
import { useText } from '@/ui/useText';
import { customProductStyles as styles } from './customProductStyles';
import { ProductPhoto } from './ProductPhoto';
import type { ProductFormState } from './useProductForm';

const INGREDIENT_TYPES: { value: IngredientType; label: string; color: string }[] = [
  { value: 'VEG', label: 'Veg', color: '#38B823' },
  { value: 'EGG', label: 'Egg-based', color: '#F8B70F' },
  { value: 'NON_VEG', label: 'Non-Veg', color: '#D34E66' },
];

interface Props {
  state: ProductFormState;
  isNew: boolean;
  isArchived: boolean;
  /** The form is being sent and can't be edited. */
  isSending: boolean;
}

/** The fields that all variants of a product share. */
export function ProductDetails({ state, isNew, isArchived, isSending }: Props) {
  const { form, handleChange, setModal } = state;
  const text = useText();
  const isLocked = isArchived || isSending;
  const dropDowns = [
    { name: 'uomGroup', label: text('UNIT_OF_MEASUREMENT'), isOffered: isNew },
    { name: 'primaryCategory', label: text('PRIMARY_CATEGORY'), isOffered: isNew },
    {
      name: 'secCategory',
      label: text('SECONDARY_CATEGORY'),
      isOffered: !!form.primaryCategory && !isArchived,
    },
  ] as const;

  return (
    <View style={styles.block}>
      <ProductPhoto state={state} isLocked={isLocked} />
      <TextField
        label={text('PRODUCT_NAME')}
        value={form.displayName}
        autoCapitalize="words"
        editable={!isLocked}
        onChangeText={(displayName) => handleChange({ displayName })}
      />
      {dropDowns.map(({ name, label, isOffered }) => (
        <FormField key={name} label={label}>
          <ChoiceRow
            label={label}
            placeholder={text('SELECT_FROM_DROPDOWN')}
            choice={form[name]?.displayName}
            disabled={!isOffered || isSending}
            onPress={() => setModal(name)}
          />
        </FormField>
      ))}
      <View role="radiogroup" style={styles.segments}>
        {INGREDIENT_TYPES.map(({ value, label, color }) => {
          const isChosen = value === form.ingredientType;
          return (
            <Touchable
              key={value}
              role="radio"
              aria-checked={isChosen}
              disabled={isLocked}
              style={[
                styles.segment,
                isChosen && styles.chosenSegment,
                isChosen && isArchived && styles.readOnly,
              ]}
              onPress={() => handleChange({ ingredientType: value })}
            >
              <View style={[styles.dot, { backgroundColor: color }]} />
              <AppText
                size="MD"
                weight={isChosen ? 'BOLD' : 'NORMAL'}
                color={isChosen ? 'GREEN_DARK_1' : 'BLACK'}
              >
                {label}
              </AppText>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}
