/*
 * Feeds `useFolding` pairs of focused field and content height, and notes after each how often
 * `showField` has run so far.
 */
import { renderHook } from '@testing-library/react-native';

import { useFolding } from './room';

test('a field is brought back into sight once the rules of the one before have folded away above it', async () => {
  const showField = jest.fn();
  let field: string | undefined;
  const { result } = await renderHook(() => useFolding(() => field, showField));
  // Only the third step fires: the field changes and the height falls from 900 to 650. The fourth
  // shrinks within the same field, and the fifth has no field.
  const calls = (
    [
      ['password', 650],
      ['password', 900],
      ['confirmation', 650],
      ['confirmation', 600],
      [undefined, 500],
    ] as const
  ).map(([nextField, height]) => {
    field = nextField;
    result.current(height);
    return showField.mock.calls.length;
  });
  expect(calls).toEqual([0, 0, 1, 1, 1]);
});
