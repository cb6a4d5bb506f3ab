/*
 * Draws a card whose description has a pressable website name inside it. The link is built as an
 * element first and then merged into the text by formatLabelJsx.
 */
import { handleLinkNavigation } from '@core/device';
import { formatLabelJsx } from '@core/format';
import { EmbeddedLinkTextWrapper, Text } from '@ui';

import { useDashboardContext } from '../../../DashboardContext';
import { DashboardCard, DashboardCardHeader } from '../../DashboardCard';

export function MarketDecommissionWidget() {
  const { content, styles } = useDashboardContext('marketDecommission');
  // Both the link and the wrapper around the whole description use this handler, so they open the
  // same website.
  const onWebsiteLinkPress = () => handleLinkNavigation(content.websiteLink);
  const website = (
    <Text key="website" onPress={onWebsiteLinkPress} style={styles.link}>
      {content.website}
    </Text>
  );
  return (
    <DashboardCard>
      <DashboardCardHeader extraSpacing hideDivider title={content.title} />
      <EmbeddedLinkTextWrapper caption onPress={onWebsiteLinkPress} style={styles.description}>
        {formatLabelJsx(content.description, { website })}
      </EmbeddedLinkTextWrapper>
    </DashboardCard>
  );
}
