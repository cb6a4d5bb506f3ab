import { renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useDigitalQuestionnaireScreenContext, useInitialState } from './screenContext';

test('a page comes to rest once it has its questions', async () => {
  let drawings = 0;
  const { result } = await renderHook(() => {
    drawings += 1;
    const { dispatch, state } = useDigitalQuestionnaireScreenContext(useInitialState());
    const { setQuestions } = dispatch;
    useEffect(() => {
      // Enough to tell, and an end for the test.
      if (drawings < 10) setQuestions([{ linkId: 'a', type: 'string' }]);
    }, [setQuestions]);
    return state.questions;
  });
  expect(result.current).toHaveLength(1);
  expect(drawings).toBe(2);
});
