import { validationRules } from './validationRules';

type Rules = ReturnType<typeof validationRules>;

/** Error messages by field. A form can add messages of its own under other names. */
export type FormErrors = { [Field in keyof Rules]?: ReturnType<Rules[Field]> };

/**
 * Validates the given values and updates their messages in `errors`, which is changed and returned. Messages of other
 * fields are kept. The form is valid if no message is left.
 */
export function validateForm<Errors extends FormErrors>(
  errors: Errors,
  values: { [Field in keyof Rules]?: Parameters<Rules[Field]>[0] } & Record<string, unknown>,
): Errors {
  const rules = validationRules() as Partial<Record<string, (value: unknown) => unknown>>;
  const found = errors as Record<string, unknown>;
  for (const [field, value] of Object.entries(values)) {
    const message = rules[field]?.(value);
    if (message) found[field] = message;
    else delete found[field];
  }
  return errors;
}
