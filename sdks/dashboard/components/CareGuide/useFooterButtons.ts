/*
 * Decides what the footer button of a level says and does. Pressing it either moves to the next
 * entry of the guide's levels or, on the last one, runs finish.
 */
import { useLevelTwoModalContext } from '@ui';

import { useDashboardContext } from '../../DashboardContext';
import { useDigitalCareGuide } from './CareGuideContext';
import { DigitalCareGuideLevel } from './progress';

export function useFooterButtons(currentLevel: DigitalCareGuideLevel, nextButtonTag: string) {
  const { content, metrics, setState, state } = useDashboardContext('digitalCareGuide');
  const { finish, isFinishing, levels } = useDigitalCareGuide();
  const { changeLevel } = useLevelTwoModalContext();
  const nextPosition = levels.indexOf(currentLevel) + 1;
  const nextLevel = levels[nextPosition];
  // Reading past the end of the list gives undefined, which marks the last level whichever levels
  // are enabled.
  const isLast = nextLevel === undefined;

  function onNextPress() {
    metrics.trackAction(nextButtonTag);
    if (isLast) {
      finish();
      return;
    }
    // Going back and forth again does not lose the level reached.
    if (nextLevel > state.digitalCareGuideLevel) setState({ digitalCareGuideLevel: nextLevel });
    // The modal is given the position, whereas the stored progress above is the enum value; the
    // two differ once a level is left out.
    changeLevel(nextPosition);
  }

  const onward = currentLevel === DigitalCareGuideLevel.Welcome ? content.start : content.next;
  return { isFinishing: isLast && isFinishing, onNextPress, title: isLast ? content.finish : onward };
}
