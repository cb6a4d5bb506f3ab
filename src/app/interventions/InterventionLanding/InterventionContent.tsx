import { Icon } from '@core/models';
import { useFocusOnArrival } from '@core/navigation';
import { ContentRenderer, FeatureLink } from '@ui';

import { type InterventionContentProps, useInterventionContent } from './useInterventionContent';

export function InterventionContent(props: InterventionContentProps) {
  const {
    businessContext,
    content,
    getIconNode,
    interventionDetails,
    onMessageCenterLinkPress,
    showMessageCenterLink,
  } = useInterventionContent(props);
  const { colorScheme, scale } = businessContext.theme;
  const title = useFocusOnArrival();
  const heading = { marginBottom: 16 * scale };

  return (
    <>
      <ContentRenderer
        content={interventionDetails.content}
        noScrollView
        styles={{ h1: { ...heading, color: colorScheme.darkestGray }, h5: heading }}
        titleRef={title}
      />
      {showMessageCenterLink && (
        <FeatureLink
          description={content.intervention.linkDescription}
          icon={getIconNode(Icon.MESSAGE)}
          linkIcon={getIconNode(Icon.CHEVRON_RIGHT_ROUND)}
          linkText={content.intervention.linkText}
          onPress={onMessageCenterLinkPress}
          title={content.intervention.linkTitle}
        />
      )}
    </>
  );
}
