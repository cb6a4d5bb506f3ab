import { useState } from 'react';

import { useLevelTwoModalContext } from '@ui';

import { useDashboardContext } from '../../DashboardContext';
import { useDigitalCareGuide } from './CareGuideContext';
import { DigitalCareGuideLevel } from './progress';
import { useSubmitCareGuide } from './useSubmitCareGuide';

export function useFooterButtons(currentLevel: DigitalCareGuideLevel, nextButtonTag: string) {
  const { content, logger, metrics, setState, state } = useDashboardContext('digitalCareGuide');
  const { closeHandler, levels, setSubmitError } = useDigitalCareGuide();
  const { changeLevel } = useLevelTwoModalContext();
  const { submitCareGuide } = useSubmitCareGuide();
  const [isFinishing, setIsFinishing] = useState(false);
  const nextPosition = levels.indexOf(currentLevel) + 1;
  const nextLevel = levels[nextPosition];

  async function finish() {
    setIsFinishing(true);
    try {
      await submitCareGuide({ levelFiveSubmitted: true });
      closeHandler();
    } catch (error) {
      logger.warn('Failed to report the finished care guide', { error });
      setSubmitError(true);
      setIsFinishing(false);
    }
  }

  function onNextPress() {
    metrics.trackAction(nextButtonTag);
    if (nextLevel === undefined) return void finish();
    // Going back and forth again does not lose the level reached.
    if (nextLevel > state.digitalCareGuideLevel) setState({ digitalCareGuideLevel: nextLevel });
    changeLevel(nextPosition);
  }

  const onward = currentLevel === DigitalCareGuideLevel.Welcome ? content.start : content.next;
  return { isFinishing, onNextPress, title: nextLevel === undefined ? content.finish : onward };
}
