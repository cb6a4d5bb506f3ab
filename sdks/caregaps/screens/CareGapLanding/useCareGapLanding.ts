/*
 * Feeds the landing screen: it loads the pending care gaps through `useCareGapResults`, reports
 * the screen on focus and narrows the available messages to open ones that are not closed, lowest
 * rank first.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { CareGapStatus } from '@core/models';

import { useCareGapContext } from '../../CareGapContext';
import { Screen } from '../../contract';
import { useCareGapResults } from '../../hooks/useCareGapResults';
import { CAREGAP_TAGS } from '../../tags';
import { isClosed } from '../../utils/messages';

export function useCareGapLanding() {
  const { careGapService, content, getIcon, navigation, styles } = useCareGapContext();
  useAnalyticsOnFocus({ tag: CAREGAP_TAGS.STATES.CAREGAP_LANDING });
  const { careGapMessages, isBusy, onItemPress } = useCareGapResults(careGapService.getPendingCareGapMessages);

  // `filter` gives a new array, so the sort below leaves the loaded list in its own order.
  return {
    content: content.careGapLanding,
    getIcon,
    isBusy,
    onItemPress,
    onManageAllPress: () => navigation.navigate(Screen.TABPAGE),
    styles: styles.careGapLanding,
    unanswered: careGapMessages.messageInfo.availableMessages
      .filter((message) => message.status === CareGapStatus.OPEN && !isClosed(message))
      .sort((a, b) => a.rank - b.rank),
  };
}
