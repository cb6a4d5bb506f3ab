/*
 * Draws questionnaire items in a real form and checks what a member can press, what is revealed
 * and what the form then holds. Form prints the form's values as JSON into a text element, and
 * expectAnswers compares that with the expected answers. The builders below make the small FHIR
 * items that the tests vary.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { Text } from 'react-native';

import { ALTERNATE_TEXT_URL, ITEM_CONTROL_SYSTEM, type QuestionnaireItem as Item } from '@core/fhir';

import { QuestionnaireItem } from './QuestionnaireItem';

/**
 * The form has no default values, so an untouched field is undefined, which JSON writes as null
 * inside an array.
 */
function Form({ item, ...props }: { item: Item; devMode?: boolean; exclusiveOption?: string; language?: 'EN' | 'ES' }) {
  const { control } = useForm<Record<string, unknown>>();
  return (
    <>
      <QuestionnaireItem control={control} item={item} {...props} />
      <Text testID="answers">{JSON.stringify(Object.values(useWatch({ control })))}</Text>
    </>
  );
}
const expectAnswers = (...answers: unknown[]) =>
  expect(screen.getByTestId('answers')).toHaveTextContent(JSON.stringify(answers));

const control = (code: string) => [{ valueCodeableConcept: { coding: [{ code, system: ITEM_CONTROL_SYSTEM }] } }];
const option = (code: string, spanish?: string) => ({
  extension: spanish
    ? [{ extension: [{ url: 'alternateText1', valueString: spanish }], url: ALTERNATE_TEXT_URL }]
    : undefined,
  valueCoding: { code, display: `The ${code}` },
});
/**
 * `more` is spread last, so a test can replace any part, such as the options or the extension that
 * names the control.
 */
const choice = (kind: string, more: Partial<Item> = {}): Item => ({
  answerOption: [
    option('ear', 'El oído'),
    { ...option('eye'), additionalText: { linkId: '1.1' } },
    option('Decline to answer'),
  ],
  extension: control(kind),
  item: [{ linkId: '1.1', text: 'Which eye?', type: 'text' }],
  linkId: '1',
  text: 'What hurts?',
  type: 'choice',
  ...more,
});

const toggle = (name: string) => userEvent.press(screen.getByRole('checkbox', { name }));

test.each(['Decline to answer', 'none'])('whoever chooses "%s" chooses nothing else', async (alone) => {
  // The two cases are exclusive for different reasons: 'Decline to answer' by its code, 'none'
  // because its display, "The none", equals the exclusiveOption given below.
  const answerOption = [...(choice('check-box').answerOption ?? []), option('none')];
  await render(<Form exclusiveOption="The none" item={choice('check-box', { answerOption })} />);
  await toggle(`The ${alone}`);
  expect(screen.getByRole('checkbox', { name: 'The ear' })).toBeDisabled();
  // The second press takes the exclusive choice back, which unblocks the other boxes for the
  // presses that follow.
  await toggle(`The ${alone}`);
  await toggle('The eye');
  await toggle('The ear');
  // The rule also holds the other way round: once others are chosen, the exclusive box is blocked.
  expect(screen.getByRole('checkbox', { name: `The ${alone}` })).toBeDisabled();
  // The eye asks for more, which is still open.
  expectAnswers(['eye', 'ear'], null);
});

test('an option asks for more while it is chosen, in a field that leaves the choice as it is', async () => {
  await render(<Form item={choice('radio-button')} />);
  await userEvent.press(screen.getByRole('radio', { name: /The eye/ }));
  await userEvent.type(screen.getByLabelText('Which eye?'), 'Both');
  expectAnswers('eye', 'Both');
  // The radio field holds one code, so 'ear' replaces 'eye' and the input that 'eye' revealed goes
  // away.
  await userEvent.press(screen.getByRole('radio', { name: /The ear/ }));
  expect(screen.queryByLabelText('Which eye?')).toBeNull();
});

test('a choice without a control drops down, and speaks Spanish where it can', async () => {
  // Without the extension no control is named, and getChoiceType falls back to 'drop-down'. The
  // eye has no Spanish text, so its display is expected instead.
  await render(<Form item={choice('', { extension: undefined })} language="ES" />);
  await userEvent.press(screen.getByRole('combobox', { name: /^What hurts/ }));
  expect(await screen.findByRole('radio', { name: 'El oído' })).toBeVisible();
  expect(screen.getByRole('radio', { name: 'The eye' })).toBeVisible();
});

test('an item of an unknown type is left out of its group, unless a developer looks for it', async () => {
  const group: Item = {
    item: [
      { linkId: 'a', text: 'Awake?', type: 'boolean' },
      { linkId: 'b', text: 'Weight', type: 'decimal' },
    ],
    linkId: 'g',
    text: 'You',
    type: 'group',
  };
  await render(<Form item={group} />);
  expect(screen.getByRole('heading', { name: 'You' })).toBeVisible();
  // The cursor may stay in the field until the form is sent.
  await fireEvent.changeText(screen.getByLabelText('Weight'), '80,5');
  // The comma has become a point although the field was never left. There is one answer because
  // neither the group nor the boolean item has a form field.
  expectAnswers('80.5');
  expect(screen.queryByText('Awake?')).toBeNull();
  // React logs errors thrown while rendering; this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockReturnValue();
  await expect(render(<Form devMode item={group} />)).rejects.toThrow('UNHANDLED ITEM TYPE: boolean');
});
