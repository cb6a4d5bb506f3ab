import { useState } from 'react';
import { Image, View } from 'react-native';

import { formatCurrency, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { ArrowLink, Card, CardContent, Text, Touchable } from '@ui';

import { asksForFeedback, QuickLinkType } from '../../components/QuickLinks/quickLink';
import { QuickLinksFeedback } from '../../components/QuickLinks/QuickLinksFeedback';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { PromotedProcedure } from '../../services/types';

interface TundrelProceduresCardProps {
  onProcedurePress: () => void;
  personalizedIndicator?: string;
  procedure: PromotedProcedure;
}

export function TundrelProceduresCard({
  onProcedurePress,
  personalizedIndicator,
  procedure,
}: TundrelProceduresCardProps) {
  const { content, getIcon, reroRaroServiceBaseUrl, styles, testId } =
    useProviderFinderContext('tundrelProceduresCard');
  const [givesFeedback, setGivesFeedback] = useState(false);
  const { code, description, imageName, maxCost, minCost, name } = procedure;

  return (
    <Card styles={{ container: styles.container }}>
      {imageName && (
        <CardContent position="header">
          <Image
            accessibilityIgnoresInvertColors
            aria-hidden
            resizeMode="cover"
            source={{ uri: `${reroRaroServiceBaseUrl}assets/images/${imageName}` }}
            style={styles.image}
          />
        </CardContent>
      )}
      <View style={styles.mainContent}>
        <Text h4 role="heading">
          {name}
        </Text>
        {description && <Text bodySmall>{description}</Text>}
        {minCost !== undefined && maxCost !== undefined && (
          <View>
            <Text caption style={styles.estimatedBill}>
              {content.estimatedBill}
            </Text>
            <Text h5>{formatLabel(content.range, { from: formatCurrency(minCost), to: formatCurrency(maxCost) })}</Text>
          </View>
        )}
      </View>
      <View style={styles.bottomContainer}>
        <ArrowLink
          accessibilityLabel={formatLabel(content.compareAccessibilityLabel, { name })}
          label={content.compare}
          onPress={onProcedurePress}
          styles={{ container: styles.compareLink }}
          testID={testId(`compare.${code}`)}
        />
        {asksForFeedback(procedure) && (
          <Touchable
            aria-label={formatLabel(content.feedback, { name })}
            onPress={() => setGivesFeedback(true)}
            style={styles.feedbackButton}
            testID={testId(`feedback.${code}`)}
          >
            {getIcon(Icon.LIKE, { style: styles.feedbackIcon })}
          </Touchable>
        )}
      </View>
      {givesFeedback && (
        <QuickLinksFeedback
          feedbackVisible
          onCloseFeedback={() => setGivesFeedback(false)}
          personalizedIndicator={personalizedIndicator}
          quickLink={{ link: procedure, type: QuickLinkType.PROCEDURE }}
        />
      )}
    </Card>
  );
}
