/*
 * Shows the accordion that explains preventive care and reports to analytics when it is opened.
 * The header text serves as the label, as the key and as the source of the tracked name.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Accordion, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';

export function ExpandablePreventiveCareGuide() {
  const { content, metrics, styles } = usePreventiveCareGuideContext();
  const texts = content.preventiveCareGuide;
  const label = texts.whatPreventiveCareHeader;

  function trackOnExpandPress(expanded: boolean) {
    // Closing is not tracked, nor is opening while the label is empty or absent.
    if (!expanded || !label) return;
    const tag = PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.EXPAND_PREVENTIVE_CARE_GUIDE_DETAILS;
    // Only the part before the first question mark goes into the tag: "What is it?" gives "What is
    // it".
    metrics.trackAction(formatLabel(tag, { preventiveCareName: label.split('?')[0] }));
  }

  // Keyed by the label, so a changed text mounts a fresh accordion.
  return (
    <Accordion
      key={label}
      expanded
      label={label}
      onVisibilityToggle={trackOnExpandPress}
      testID="preventiveCareGuide.accordion.whatPreventiveCare"
    >
      <View style={styles.preventiveCareGuideCard.paragraphs}>
        <Text testID="preventiveCareGuide.accordion.whatPreventiveCare.descriptionParagraphOne">
          {texts.whatPreventiveCareDescriptionParagraphOne}
        </Text>
        <Text testID="preventiveCareGuide.accordion.whatPreventiveCare.descriptionParagraphTwo">
          {texts.whatPreventiveCareDescriptionParagraphTwo}
        </Text>
      </View>
    </Accordion>
  );
}
