/*
 * Lays out a scrolling page from the context's content alone, without a request to the benefits
 * service. An illustration, title and description come first, then an accordion for each kind of
 * benefit that has content, then the plan documents and a button that opens the plan's link
 * outside the app. The last two appear only when the content provides them.
 */
import { View } from 'react-native';

import { openOutside } from '@core/device';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { Accordion, Button, ScrollView, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitContent } from '../../components/BenefitContent';
import { Section } from '../../components/Section';
import { BENEFITS_TAGS } from '../../contract';
import { BenefitsIllustrationAsset } from '../../illustrations';

/** A Medicaid plan's benefits, as its state's content describes them. */
export function BenefitsStatic() {
  const {
    content: { benefitsStatic: content, planDocument },
    getIconNode,
    getIllustration,
    styles,
  } = useBenefitsContextOnly();
  const { dentalBenefits, transportationBenefits, visionBenefits } = content;
  useAnalyticsOnFocus({ tag: BENEFITS_TAGS.STATES.BENEFITS_HUB_VIEW });

  // The order here is the order on the page. A kind with an empty block list is filtered out: if
  // only dental and vision have blocks, two accordions appear and transportation leaves no empty
  // one behind. The titles become React keys, so they must differ.
  const benefits = [
    { blocks: dentalBenefits.dentalBenefitsContent, icon: Icon.TOOTH, title: dentalBenefits.title },
    { blocks: visionBenefits.visionBenefitsContent, icon: Icon.GLASSES, title: visionBenefits.title },
    {
      blocks: transportationBenefits.transportationBenefitsContent,
      icon: Icon.AMBULANCE,
      title: transportationBenefits.title,
    },
  ].filter(({ blocks }) => blocks.length > 0);

  // The documents are tested with length > 0 because a bare length of 0 would itself be rendered,
  // as text outside a Text element, which React Native rejects. The ternary on planLink gives null
  // for an empty link for the same reason.
  return (
    <ScrollView contentContainerStyle={styles.benefitDetails.container}>
      <View style={styles.parts.centered}>
        {getIllustration(BenefitsIllustrationAsset.CARE_HOME_ICON, { width: 130 })}
        <Text h2 role="heading" style={styles.benefitsStatic.title}>
          {content.title}
        </Text>
        <Text style={styles.parts.centeredText}>{content.description}</Text>
      </View>
      <View>
        {benefits.map(({ blocks, icon, title }) => (
          <Accordion key={title} accessoryStart={getIconNode(icon)} label={title} styles={styles.parts.accordion}>
            <BenefitContent content={blocks} />
          </Accordion>
        ))}
      </View>
      {content.planDocuments.length > 0 && (
        <Section title={planDocument.planHeader}>
          <BenefitContent content={content.planDocuments} />
        </Section>
      )}
      {content.planLink ? (
        <Button external inverted onPress={() => openOutside(content.planLink)} title={content.publicSiteLink} />
      ) : null}
    </ScrollView>
  );
}
