/*
 * Loads a challenge and shows its days on the shared multi-day page; until it has arrived, the
 * page gets isLoaded false, an empty title and no days.
 */
import { useMemo } from 'react';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { DaySectionContainer } from './DaySectionContainer';
import { MultiDayPage } from './MultiDayPage';
import { useMultiDayActivity } from './useMultiDayActivity';

/** Several days with a small task each. */
export function Challenge(props: Parameters<typeof useMultiDayActivity>[0]) {
  const [content, { challenge }] = useViewModel('actionPlanChallenge');
  // Memoised, so that the hook receives the same object on each render while content stays the
  // same.
  const holder = useMemo(
    () => ({ load: (id: string) => content.loadChallenge(id), reset: () => content.reset() }),
    [content],
  );
  const { page, stepId } = useMultiDayActivity(props, holder);
  const { copyright } = useContent().actionPlans.challenge;

  // No return may come before this one: useStyles is called inside the JSX, and React needs the
  // same hooks in the same order on each render.
  return (
    <MultiDayPage
      copyright={copyright}
      image={challenge?.image}
      isLoaded={challenge !== undefined}
      page={page}
      stepId={stepId}
      style={useStyles().actionPlans.challenge.rootContainer}
      subtitle={challenge?.subtitle}
      title={challenge?.title ?? ''}
    >
      {challenge?.days.map((day) => (
        <DaySectionContainer day={day} key={day.id} />
      ))}
    </MultiDayPage>
  );
}
