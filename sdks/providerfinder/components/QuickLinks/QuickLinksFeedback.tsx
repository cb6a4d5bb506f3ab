/*
 * Puts two steps on screen: a popup asking whether the link is of interest, then a drawer asking
 * for the reason. The hook holds the answers and decides which step is visible, and this component
 * only lays them out. Dismissing either step calls onCloseFeedback, which sends nothing.
 */
import { Drawer, Field, Input, ModalPriority, Popup, Radio, Text } from '@ui';

import { type QuickLinksFeedbackProps, useQuickLinksFeedback } from './useQuickLinksFeedback';

/** Asks whether a link interests the member, and why. */
export function QuickLinksFeedback(props: QuickLinksFeedbackProps) {
  // The hook never reports both steps visible at once, since one needs an unanswered question and
  // the other an answered one. The text field appears only for a reason of the free-form kind.
  const feedback = useQuickLinksFeedback(props);
  const { content, styles } = feedback;

  return (
    <>
      <Popup
        buttons={feedback.popupButtons}
        message={content.areYouInterested}
        onRequestClose={props.onCloseFeedback}
        priority={ModalPriority.LOW}
        testID={feedback.testId`interest`}
        title={props.quickLink.link.name}
        visible={feedback.isPopupVisible}
      />
      <Drawer
        buttons={feedback.drawerButtons}
        onRequestClose={props.onCloseFeedback}
        testID={feedback.testId`reasons`}
        title={feedback.feedbackTitle}
        visible={feedback.isDrawerVisible}
      >
        <Text style={styles.description}>{feedback.feedbackDescription}</Text>
        <Radio
          accessibilityLabel={feedback.feedbackDescription}
          items={feedback.reasonItems}
          onValueChange={feedback.setReasonCode}
          value={feedback.reasonCode}
        />
        {feedback.isTyped && (
          <Field label={content.enterReason} required>
            <Input
              onChangeText={feedback.setTypedReason}
              placeholder={content.enterReason}
              value={feedback.typedReason}
            />
          </Field>
        )}
      </Drawer>
    </>
  );
}
