import { validationRules } from './validationRules';

type Rules = ReturnType<typeof validationRules>;

/** Field to message. A form may keep messages of its own in it, under names that no rule has. */
export type FormErrors = { [Field in keyof Rules]?: ReturnType<Rules[Field]> };

/**
 * Checks the given values and refreshes their messages in the form's own errors, which it changes and returns.
 * Messages of fields that are not given stay. The form may be sent when none is left.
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
