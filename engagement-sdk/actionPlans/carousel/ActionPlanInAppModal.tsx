/*
 * Shows a popup with a message about the plan and a button for each possible answer. The message
 * is loaded whenever the screen gains focus, and its intent picks the answers from a table. Each
 * answer goes through one function that tracks it, sends its status, marks the message as shown
 * and navigates.
 */
import { Button, ButtonType, Popup } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useNavFocusEffect } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { NudgeLabels } from '../../documents/types/plans';
import { NotificationType } from '../data/messages';

type Answer = readonly [text: string, status: string];

/** "Yes" first. What asks for time, or refuses, leads nowhere. */
const answersTo: Partial<Record<string, (labels: NudgeLabels) => Answer[]>> = {
  [NotificationType.NO_GOAL_NO_ACTIONPLAN]: ({ maybLater, noBtn, status, yesBtn }) => [
    [yesBtn, status.yes],
    [maybLater, status.later],
    [noBtn, status.no],
  ],
  // The first two answers share one status, so the text is what tells them apart. That is why
  // answer passes the text on to handleNavigation as well.
  [NotificationType.NO_PROGRESS]: ({ differentPlan, moreTime, status, yesBtn }) => [
    [yesBtn, status.yes],
    [differentPlan, status.yes],
    [moreTime, status.no],
  ],
};

const guard = { stretchGuard: { alignSelf: 'stretch', flex: 0 } } as const;

/** The message about the member's plan. Any answer ends it. */
export function ActionPlanInAppModal() {
  const [viewModel, { extra }] = useViewModel('actionPlanInApp');
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));
  const { content, msg, showMsg } = extra;
  if (!content || !msg) return null;

  // Navigation comes last, after the answer has been recorded and the message marked as shown.
  const answer = ([text, status]: Answer) => {
    viewModel.trackAnalytics(text, content.mobileAnalytics);
    viewModel.triggerKafkaEvent(status);
    viewModel.msgShown();
    viewModel.handleNavigation(status, text, msg.notificationIntent);
  };
  // A press on the backdrop counts as this answer too. For an intent that is not in the table it
  // is the only button, and being first it takes the primary style. The texts are used as keys, so
  // they have to differ within one message.
  const close: Answer = [content.closeBtn, content.status.no];

  return (
    <Popup body={msg.desc} isVisible={showMsg} onBackdropPress={() => answer(close)} title={msg.header}>
      <View style={{ gap: 10, paddingTop: 6 }}>
        {[...(answersTo[msg.notificationIntent]?.(content) ?? []), close].map((choice, index) => (
          <Button
            buttonText={choice[0]}
            key={choice[0]}
            onPress={() => answer(choice)}
            styleOverrides={guard}
            type={index === 0 ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        ))}
      </View>
    </Popup>
  );
}
