/*
 * Supplies the props for the two header buttons, one hook for each. A hook takes its texts,
 * feature flags and navigation handler from the dashboard context, picks a tracking tag by mode,
 * and returns a tracked press handler with an isOffered flag. The flag asks for both the feature
 * and a link that can be followed, so the caller decides whether to draw the button.
 */
import { formatLabel, pluralize } from '@core/format';
import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useTrackedLink } from '../../hooks/useTrackedLink';

export type HeaderMode = 'default' | 'genai';

const { ACTIONS } = DASHBOARD_TAGS;

export function useIdCardButton(mode: HeaderMode) {
  const { content, features, navigationHandler } = useDashboardContextOnly();
  const trackedLink = useTrackedLink();
  const action = AppUrl.IDCARD_LANDING;
  // The mode changes just the tag that is tracked; the destination and the texts stay the same.
  const tag = mode === 'genai' ? ACTIONS.GEN_AI.ID_CARD_BUTTON : ACTIONS.ID_CARD_BUTTON;
  return {
    handleIdCardButton: trackedLink(tag, { action }),
    isOffered: features.isEnabled(DashboardFeatures.ID_CARD) && navigationHandler.canLinkTo(action),
    title: content.homeScreen.header.idCardButton.idCardTitle,
  };
}

export function useMessageCenterButton(mode: HeaderMode) {
  const { content, features, navigationHandler, state } = useDashboardContextOnly();
  const trackedLink = useTrackedLink();
  const action = AppUrl.MESSAGE_CENTER_SUMMARY;
  const tag = mode === 'genai' ? ACTIONS.GEN_AI.MESSAGE_CENTER_BUTTON : ACTIONS.MESSAGE_CENTER_ICON;

  const texts = content.homeScreen.header;
  // The label is built from the inside out: the count picks the noun, noun and count fill the
  // unread text, and that text fills the button label.
  const count = state.unreadMessagesCount;
  const messageLabel = pluralize(count, texts.messageIconSingular, texts.messageIconPlural);
  const notifications = count > 0 ? formatLabel(texts.messageIconUnreadCount, { count, messageLabel }) : '';

  return {
    accessibilityLabel: formatLabel(texts.messageCenterButton, { notifications }),
    badgeCount: count,
    isOffered: features.isEnabled(DashboardFeatures.MESSAGE_CENTER) && navigationHandler.canLinkTo(action),
    onMessageCenterButtonPress: trackedLink(tag, { action }),
  };
}
