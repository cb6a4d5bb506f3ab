import { EnableWhenOperator, QuestionnaireItemType as Type } from '@models/lib/common';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FormProvider } from 'react-hook-form';

import { useDynamicField } from '../fields/useDynamicField';
import { normalizeQuestionnaire } from '../model/normalizeQuestionnaire';
import { useAnswers } from './useAnswers';
import { ConditionalFieldsContext, useVisible } from './visibility';

jest.mock('../validation/messages', () => ({ useValidationMessages: () => ({ required: 'Required' }) }));

const enableWhen = [{ answerCoding: { code: 'YES' }, operator: EnableWhenOperator.Equals, question: '2' }];
const { steps } = normalizeQuestionnaire({
  questionnaire: [
    {
      item: [
        { linkId: '2', type: Type.RadioButton },
        { enableWhen, linkId: '2.1', required: true, type: Type.String },
        { enableWhen: [{ operator: EnableWhenOperator.Exists, question: '2.1' }], linkId: '3', type: Type.String },
      ],
    },
  ],
});
const groups = steps.flatMap((step) => step.groups);
const fields = groups.flatMap((group) => group.fields);

test('a follow-up question whose id begins with that of its question has an answer of its own', async () => {
  const answers = await renderHook(() => useAnswers(groups));
  const { conditionalFields, form, readAnswers } = answers.result.current;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ConditionalFieldsContext value={conditionalFields}>
      <FormProvider {...form}>{children}</FormProvider>
    </ConditionalFieldsContext>
  );
  const { result } = await renderHook(
    () => ({ inputs: fields.map(useDynamicField), shown: useVisible(fields).map(({ id }) => id) }),
    { wrapper },
  );

  await act(async () => result.current.inputs[0]?.onChange('YES'));
  expect(result.current.shown).toEqual(['2', '2.1']);
  expect(await act(() => form.trigger())).toBe(false);
  await act(async () => result.current.inputs[1]?.onChange('At home'));
  expect(result.current.shown).toEqual(['2', '2.1', '3']);
  expect(await act(() => form.trigger())).toBe(true);
  expect(readAnswers()).toMatchObject({ '2': 'YES', '2.1': 'At home' });

  // What depends on a question goes with it, although its answer is kept.
  await act(async () => result.current.inputs[2]?.onChange('Alone'));
  await act(async () => result.current.inputs[0]?.onChange('NO'));
  expect(result.current.shown).toEqual(['2']);
  expect(readAnswers()).toEqual({ '2': 'NO' });
});
