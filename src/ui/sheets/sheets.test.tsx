/*
 * Checks the sheets and dialogs by pressing them as a user would, found by role and accessible
 * name. The callbacks write into one shared array per test, so an assertion covers both which
 * callbacks ran and in what order. That order matters, because the sheets differ in whether they
 * close before or after they report the choice.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderInApp } from '../testing';
import { IllustratedDialog } from './IllustratedDialog';
import { MediaSourceSheet } from './MediaSourceSheet';
import { OptionListModal } from './OptionListModal';
import { RadioListSheet, type RadioRow } from './RadioListSheet';

/**
 * The cast only satisfies the type of `getByRole`; 'radio' is passed at run time too. The promise
 * must be awaited, or the assertions run before the press is finished.
 */
const press = (name: string, role = 'button') =>
  userEvent.press(screen.getByRole(role as 'button', { name }));

// The gallery flag must come after 'hidden': the sheet has to be told to hide before the source is
// opened.
test.each([
  ['Take Photo', false],
  ['Choose from Gallery', true],
])('the picture source %s closes the sheet, then tells gallery %s', async (name, fromGallery) => {
  const calls: unknown[] = [];
  renderInApp(
    <MediaSourceSheet
      show
      onHide={() => calls.push('hidden')}
      callbackFunc={(gallery) => calls.push(gallery)}
    />,
  );
  await press(name);
  expect(calls).toEqual(['hidden', fromGallery]);
});

// Both handlers are given but only one label, so the count of two shows that a handler alone
// doesn't add a button.
test('a dialog without a text for its second button has only the main one and the close button', () => {
  const nothing = () => undefined;
  renderInApp(
    <IllustratedDialog
      show
      onClose={nothing}
      heading="Done"
      subHeading=""
      CTA1={nothing}
      CTA2={nothing}
      CTA2Text="Go on"
    />,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

/**
 * Renders one plain row and one row with `onClick`, and returns the log of calls. The selection is
 * fixed by `props`: a press is logged but doesn't change `selectedItem`. Without `submitMeta` the
 * sheet gets undefined and so has no button.
 */
function openRadioList(props: {
  selectedItem?: string;
  submitMeta?: { onSubmit: () => void; isSubmitting?: boolean };
}) {
  const calls: string[] = [];
  const rows: RadioRow[] = [
    { value: 'late', displayText: 'Too late' },
    { value: 'other', displayText: 'Other reason', onClick: () => calls.push('opened') },
  ];
  renderInApp(
    <RadioListSheet
      show
      idField="value"
      data={rows}
      selectedItem={props.selectedItem}
      submitMeta={props.submitMeta && { displayText: 'Reject', ...props.submitMeta }}
      onSelectItem={(row) => calls.push(`chose ${row.value}`)}
      onClose={() => calls.push('closed')}
    />,
  );
  return calls;
}

test('a plain list of choices closes with the choice', async () => {
  const calls = openRadioList({});
  await press('Too late', 'radio');
  expect(calls).toEqual(['closed', 'chose late']);
});

test('with a submit button the list stays open, except for a row that leads on', async () => {
  // `calls` is used inside its own initialiser, which works because the callback runs only after
  // the assignment.
  const calls = openRadioList({ submitMeta: { onSubmit: () => calls.push('sent') } });
  // Nothing is selected yet, so the button is disabled and 'sent' is missing from the log.
  await press('Reject');
  await press('Too late', 'radio');
  await press('Other reason', 'radio');
  expect(calls).toEqual(['chose late', 'closed', 'chose other', 'opened']);
});

// In both runs the press on 'Too late' must leave no trace. While submitting, the button must stay
// silent as well, which leaves the log empty.
test.each([
  [false, ['sent']],
  [true, []],
])(
  'the chosen row cannot be chosen again; submitting %s: the button answers %j',
  async (isSubmitting, expected) => {
    const calls = openRadioList({
      selectedItem: 'late',
      submitMeta: { isSubmitting, onSubmit: () => calls.push('sent') },
    });
    await press('Too late', 'radio');
    await userEvent.press(screen.getByRole('button', { name: /Reject/ }));
    expect(calls).toEqual(expected);
  },
);

// 'Kg' is selected and `canChooseAgain` is left out, so its row is disabled and the first press
// logs nothing. The second logs the item and then 'closed'.
test('an option list tells the item, then closes; the chosen one cannot be chosen again', async () => {
  const calls: unknown[] = [];
  const [kg, litre] = [
    { id: 1, displayName: 'Kg' },
    { id: 2, displayName: 'Litre' },
  ];
  renderInApp(
    <OptionListModal
      show
      idField="id"
      data={[kg, litre]}
      selectedItem={kg}
      onSelect={(item) => calls.push(item)}
      onClose={() => calls.push('closed')}
    />,
  );
  await press('Kg', 'radio');
  await press('Litre', 'radio');
  expect(calls).toEqual([litre, 'closed']);
});
