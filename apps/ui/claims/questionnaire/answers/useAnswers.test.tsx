import { EnableWhenOperator, QuestionnaireItemType as Type } from '@models/lib/common';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { FormProvider } from 'react-hook-form';

import { useDynamicField } from '../fields/useDynamicField';
import { normalizeQuestionnaire } from '../model/normalizeQuestionnaire';
import { useAnswers } from './useAnswers';
import { useVisible } from './visibility';

jest.mock('../validation/messages', () => ({ useValidationMessages: () => ({ required: 'Required' }) }));

const enableWhen = [{ answerCoding: { code: 'YES' }, operator: EnableWhenOperator.Equals, question: '2' }];
const { steps } = normalizeQuestionnaire({
  questionnaire: [
    {
      item: [
        { linkId: '2', type: Type.RadioButton },
        { enableWhen, linkId: '2.1', required: true, type: Type.String },
      ],
    },
  ],
});
const groups = steps.flatMap((step) => step.groups);
const fields = groups.flatMap((group) => group.fields);

test('a follow-up question whose id begins with that of its question has an answer of its own', async () => {
  const answers = await renderHook(() => useAnswers(groups));
  const { form, readAnswers } = answers.result.current;
  const wrapper = ({ children }: { children: ReactNode }) => <FormProvider {...form}>{children}</FormProvider>;
  const { result } = await renderHook(
    () => ({ inputs: fields.map(useDynamicField), shown: useVisible(fields).map(({ id }) => id) }),
    { wrapper },
  );

  await act(async () => result.current.inputs[0]?.onChange('YES'));
  expect(result.current.shown).toEqual(['2', '2.1']);
  expect(await act(() => form.trigger())).toBe(false);
  await act(async () => result.current.inputs[1]?.onChange('At home'));
  expect(result.current.shown).toEqual(['2', '2.1']);
  expect(await act(() => form.trigger())).toBe(true);
  expect(readAnswers()).toEqual({ '2': 'YES', '2.1': 'At home' });
});
