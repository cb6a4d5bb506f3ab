/*
 * Keeps the state of the feedback dialog and sends the result. The first answer moves the member
 * from the popup to the drawer and picks which list of reasons is offered; the chosen or typed
 * reason then goes out as an action event. A successful send closes the dialog.
 */
import { useState } from 'react';

import { showErrorModal } from '@core/events';
import { formatLabel } from '@core/format';
import { useAction } from '@core/hooks';
import { ProviderFinder } from '@core/models';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { type QuickLink, toActionEvent } from './quickLink';

const { ActionEventTaken } = ProviderFinder;

export interface QuickLinksFeedbackProps {
  feedbackVisible?: boolean;
  onCloseFeedback: () => void;
  personalizedIndicator?: string;
  quickLink: QuickLink;
}

export function useQuickLinksFeedback({
  feedbackVisible = false,
  onCloseFeedback,
  personalizedIndicator,
  quickLink,
}: QuickLinksFeedbackProps) {
  const { content, providerFinderService, state, styles, testId } = useProviderFinderContext('quickLinksFeedback');
  // Undefined means not answered yet, which shows the popup. Either answer, false included, shows
  // the drawer, so compare with undefined and not by truthiness.
  const [isInterested, setIsInterested] = useState<boolean>();
  const [reasonCode, setReasonCode] = useState<string>();
  const [typedReason, setTypedReason] = useState('');
  const { actionReasons, name } = quickLink.link;
  // A link may have reasons for one answer only. If it has none for the answer given, the list is
  // empty and Send is enabled without a reason.
  const reasons = (isInterested ? actionReasons.positive : actionReasons.negative) ?? [];
  const selectedReason = reasons.find(({ code }) => code === reasonCode);
  const isTyped = selectedReason?.type === 'freeform';
  // Spaces alone trim to an empty string, which counts as no reason and keeps Send disabled.
  const reason = isTyped ? typedReason.trim() : selectedReason?.name;

  const sending = useAction(
    async () => {
      await providerFinderService.trackAction({
        ...toActionEvent(quickLink, { mbrUid: state.selectedMemberUid, personalizedIndicator }),
        actionReason: reason,
        actionTaken: isInterested ? ActionEventTaken.ACKNOWLEDGED : ActionEventTaken.ARCHIVED,
      });
      // Reached only once the event has gone through. A failure shows the error modal instead and
      // leaves the drawer open with its answers.
      onCloseFeedback();
    },
    () => showErrorModal(),
  );

  return {
    content,
    drawerButtons: [
      {
        disabled: reasons.length > 0 && !reason,
        loading: sending.loading,
        onPress: () => void sending.run(),
        testID: testId`send`,
        title: content.send,
      },
      { inverted: true, onPress: onCloseFeedback, title: content.cancel },
    ],
    feedbackDescription: isInterested ? content.whyInterested : content.whyNotInterested,
    feedbackTitle: formatLabel(content.feedbackTitle, { name }),
    isDrawerVisible: feedbackVisible && isInterested !== undefined,
    isPopupVisible: feedbackVisible && isInterested === undefined,
    isTyped,
    popupButtons: [
      { onPress: () => setIsInterested(true), text: content.yes },
      { onPress: () => setIsInterested(false), style: 'cancel' as const, text: content.no },
      { onPress: onCloseFeedback, style: 'cancel' as const, text: content.cancel },
    ],
    reasonCode,
    reasonItems: reasons.map((entry) => ({ label: entry.name, value: entry.code })),
    setReasonCode,
    setTypedReason,
    styles,
    testId,
    typedReason,
  };
}
