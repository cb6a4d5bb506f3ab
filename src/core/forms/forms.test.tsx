import { act, renderHook } from '@testing-library/react-native';

import { FormStep, LongForm, useHasAnswers, useStepForm, useStepValue } from '.';

const nameStep = new FormStep<{ name: string }>();
const colorStep = new FormStep<string>();

function useStep({ form, name }: { form: LongForm; name: string }) {
  const { getValues, setValue } = useStepForm(nameStep, form, { defaultValues: { name } });
  const [color, setColor] = useStepValue(colorStep, form, 'none');
  return { color, getValues, hasAnswers: useHasAnswers(form), setColor, setValue };
}

async function enter(form: LongForm, name: string) {
  const hook = await renderHook(useStep, { initialProps: { form, name } });
  const { current } = hook.result;
  return { ...hook, shown: () => [hook.result.current.getValues('name'), hook.result.current.color], step: current };
}

test('a step that is entered again has its answers, and in another form its defaults', async () => {
  const claim = new LongForm();
  const { result, step, unmount } = await enter(claim, 'Ann');
  expect(result.current.hasAnswers).toBe(false);
  await act(async () => {
    step.setValue('name', 'Bea', { shouldDirty: true });
    step.setColor('red');
  });
  expect(result.current.hasAnswers).toBe(true);
  await unmount();

  expect((await enter(claim, 'Ann')).shown()).toEqual(['Bea', 'red']);
  expect((await enter(new LongForm(), 'Ann')).shown()).toEqual(['Ann', 'none']);
});

test('a step that was only looked at follows its defaults', async () => {
  const claim = new LongForm();
  await (await enter(claim, 'Ann')).unmount();
  expect((await enter(claim, 'Cleo')).shown()).toEqual(['Cleo', 'none']);
});

test.each([
  ['arrived', async () => 'received', false],
  ['were held back', async () => false, true],
  ['failed', () => Promise.reject(new Error('No connection')), true],
])('answers can be left while they are sent, and afterwards if they %s', async (_end, send, expected) => {
  const claim = new LongForm();
  claim.hasAnswers.next(true);
  const sending = claim.whileSent(send).catch(() => {});
  expect(claim.hasAnswers.getValue()).toBe(false);
  await sending;
  expect(claim.hasAnswers.getValue()).toBe(expected);
});
