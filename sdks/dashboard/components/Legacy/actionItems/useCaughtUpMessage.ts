/*
 * Works out the texts of the caught-up message and where a press on it leads. The engagement
 * dashboard comes first, then the programs page, and each needs its feature flag and a usable
 * link.
 */
import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures as Flag } from '../../../contract';
import { useDashboardContext } from '../../../DashboardContext';

export function useCaughtUpMessage() {
  const { content, features, metrics, navigationHandler } = useDashboardContext('actionItems');
  const offers = (flag: Flag, url: AppUrl) => features.isEnabled(flag) && navigationHandler.canLinkTo(url);
  const hasEngagement = offers(Flag.ENGAGEMENT, AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD);

  // The press is tracked before a destination is chosen, so it counts even when neither page is
  // offered and nothing opens.
  function onPress() {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.YOURE_ALL_CAUGHT_UP_LINK);
    if (hasEngagement) navigationHandler.linkTo({ action: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD });
    else if (offers(Flag.HEALTH_WELLNESS, AppUrl.ENGAGEMENT_PROGRAMS_LANDING))
      navigationHandler.linkTo({ action: AppUrl.ENGAGEMENT_PROGRAMS_LANDING });
  }

  const subtitle = hasEngagement ? content.caughtUpSubtitleEngagement : content.caughtUpSubtitle;
  return { hasEngagement, onPress, subtitle, title: content.caughtUpTitle };
}
