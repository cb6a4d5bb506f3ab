/*
 * Asks a student to continue or cancel, and reports the answer to the caller. The wording and the
 * analytics tags come from content that the view model loads, while the caller alone decides
 * through show whether the popup is visible.
 */
import { Popup } from '@components';
import { useCallback } from 'react';

import { useEngagementSdk, useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { TAVRIN_ANALYTICS } from '../../tags';

interface StudentPVOModalProps {
  /**
   * Receives true only from the continue button. Cancel and a press on the backdrop both give
   * false.
   */
  onButtonPress: (isContinuing: boolean) => void;
  show: boolean;
}

/** Tells students of their school's health center before a video visit. */
export function StudentPVOModal({ onButtonPress, show }: StudentPVOModalProps) {
  const [viewModel, { content }] = useViewModel('studentPvoModal');
  const { track } = useEngagementSdk();
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));

  const labels = content?.default?.labels;
  // Until the labels are there nothing is drawn, even if show is true. This return has to stay
  // below the hooks, which React needs in the same order on each render.
  if (!labels) return null;
  // Makes the handler for one button. The press is tracked before the caller hears of it; a press
  // on the backdrop skips this and is not tracked.
  const answer = (button: 'cancelBtn' | 'continueBtn') => () => {
    track(TAVRIN_ANALYTICS.SCREEN.PROGRAMS, labels.analytics[button].mobile);
    onButtonPress(button === 'continueBtn');
  };
  return (
    <Popup
      body={labels.description}
      buttons={[
        { onPress: answer('cancelBtn'), text: labels.cancelBtn, type: 'secondary' },
        { onPress: answer('continueBtn'), text: labels.continueBtn, type: 'primary' },
      ]}
      isVisible={show}
      onBackdropPress={() => onButtonPress(false)}
      title={labels.header}
    />
  );
}
