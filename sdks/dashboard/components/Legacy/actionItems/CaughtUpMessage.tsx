import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Text, Touchable } from '@ui';

import { DASHBOARD_TAGS, DashboardFeatures as Flag } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

export function CaughtUpMessage() {
  const { content, features, getIcon, metrics, navigationHandler, styles: sheets } = useDashboardContextOnly();
  const { caughtUpSubtitle, caughtUpSubtitleEngagement, caughtUpTitle } = content.actionItems;
  const styles = sheets.caughtUpMessage;
  const offers = (flag: Flag, url: AppUrl) => features.isEnabled(flag) && navigationHandler.canLinkTo(url);
  const hasEngagement = offers(Flag.ENGAGEMENT, AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD);

  function onPress() {
    metrics.trackAction(DASHBOARD_TAGS.ACTIONS.ACTION_ITEMS.YOURE_ALL_CAUGHT_UP_LINK);
    if (hasEngagement) navigationHandler.linkTo({ action: AppUrl.MEM_ENGAGEMENT_HEALTH_DASHBOARD });
    else if (offers(Flag.HEALTH_WELLNESS, AppUrl.ENGAGEMENT_PROGRAMS_LANDING))
      navigationHandler.linkTo({ action: AppUrl.ENGAGEMENT_PROGRAMS_LANDING });
  }

  return (
    <Touchable onPress={onPress} style={styles.container} testID="dashboard.actionItems.caughtUpMessageContainer">
      {getIcon(Icon.CHECKED, { style: styles.icon })}
      <View style={styles.texts}>
        <Text h5>{caughtUpTitle}</Text>
        <Text bodySmall style={styles.subtitle}>
          {hasEngagement ? caughtUpSubtitleEngagement : caughtUpSubtitle}
        </Text>
      </View>
      {hasEngagement && getIcon(Icon.ANGLE_RIGHT, { style: styles.arrow })}
    </Touchable>
  );
}
