import { useCallback, useState } from 'react';

import { onLogout } from '@core/lifecycle';

import { useTavrinContext } from '../state';

/** By member. A family switch builds their screens anew, but nobody is asked twice in one login. */
const answers = new Map<string | undefined, readonly string[]>();
onLogout(() => answers.clear());

/** The questions that the member has answered or put off since the login. */
export function useAnswers(): [answered: readonly string[], answer: (question: string) => void] {
  const memberId = useTavrinContext().appState.memberContext.profile?.primaryId;
  const [answered, setAnswered] = useState(() => answers.get(memberId) ?? []);
  const answer = useCallback(
    (question: string) => {
      const all = [...(answers.get(memberId) ?? []), question];
      answers.set(memberId, all);
      setAnswered(all);
    },
    [memberId],
  );
  return [answered, answer];
}
