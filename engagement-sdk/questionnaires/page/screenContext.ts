import { createContext, useMemo, useReducer, useState } from 'react';

import type { QuestionRecord } from '../records';

interface PageState {
  /** What the page asks. */
  questions: QuestionRecord[];
}

interface UpdateQuestions {
  payload: Pick<PageState, 'questions'>;
  type: 'UPDATE_QUESTIONS';
}

interface ScreenContextValue {
  dispatch: { setQuestions: (questions: QuestionRecord[]) => void };
  state: PageState;
}

export const defaultState: PageState = { questions: [] };

export const DigitalQuestionnaireScreenContext = createContext<ScreenContextValue>({
  dispatch: { setQuestions: () => {} },
  state: defaultState,
});

function reducer(state: PageState, action: UpdateQuestions): PageState {
  if (action.type !== 'UPDATE_QUESTIONS') throw new Error('unhandled action type');
  return { ...state, questions: action.payload.questions };
}

export const useInitialState = (): PageState => useState(() => ({ ...defaultState }))[0];

/** The state of one page. Its readers are drawn anew only for a real change. */
export function useDigitalQuestionnaireScreenContext(initialState: PageState): ScreenContextValue {
  const [state, send] = useReducer(reducer, initialState);
  // The context's readers ask the questions from an effect, which a new `dispatch` would start again.
  const dispatch = useMemo(
    () => ({
      setQuestions: (questions: QuestionRecord[]) => send({ payload: { questions }, type: 'UPDATE_QUESTIONS' }),
    }),
    [],
  );
  return useMemo(() => ({ dispatch, state }), [dispatch, state]);
}
