/*
 * Draws the recommendations as accordion sections, one per assessment, with a grid of cards in
 * each. The view model supplies the assessments and their items, and useRecommendationLink turns
 * an item into the name, picture and action of its card. Items that aren't loaded don't appear,
 * and a section left without any is dropped.
 */
import { AccordionBody, AccordionHeader, AccordionSection, BodyCopy, H2 } from '@components';
import { useState } from 'react';
import { ImageBackground, View } from 'react-native';

import { Button, Text, Touchable, useHasLargeText } from '@ui';

import { FallbackPicture } from '../../actionPlans/activity/FallbackPicture';
import { useContent, useImages, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { generateTestId, RECOMMENDATIONS_SCREEN_COMPONENT } from '../config/testIds';
import type { RecommendedItem } from './items';
import { useRecommendationLink } from './useRecommendationLink';

/** The first rows. The others come with "View all". */
const SHOWN = 4;

function RecommendedItems({ items, questionnaireId }: { items: RecommendedItem[]; questionnaireId: string }) {
  const { recommendationsStyles: styles } = useStyles().postAssessment;
  const { viewAll, viewAllAccessibilityText } = useContent().postAssessmentSummary;
  // Belongs to one section, so opening the full list in one leaves the others short. Nothing sets
  // it back to false: the button goes away once pressed. Four items show no button; five show four
  // cards and the button.
  const [showsAll, setShowsAll] = useState(false);
  // With large text each card takes a whole row. Otherwise this is false, which React Native skips
  // in a style array.
  const wholeWidth = useHasLargeText() && { flexBasis: '100%' as const };
  // The hook runs once here and returns a plain function, which may then be called for each item
  // in the loop below.
  const getLink = useRecommendationLink(questionnaireId);
  // Until the picture is there.
  const { missingImagebackground } = useImages().png;

  const generateLink = (item: RecommendedItem) => {
    const { id, image, name, open } = getLink(item);
    // The kind is part of the key because plans, products and topics have separate ids that could
    // coincide. A topic t1 named Sleep gives "topics|t1|Sleep", which also goes into the test id.
    const detail = [item.assetType, id, name].join('|');
    return (
      <Touchable
        accessibilityLabel={name}
        key={detail}
        onPress={open}
        role="link"
        style={[styles.cardInfoContainer, wholeWidth]}
        testID={generateTestId('', RECOMMENDATIONS_SCREEN_COMPONENT.LINKS, questionnaireId, detail)}
      >
        <ImageBackground imageStyle={styles.cardImage} source={missingImagebackground} style={styles.cardImage}>
          <FallbackPicture style={styles.cardImage} uri={image} />
        </ImageBackground>
        <Text style={styles.cardLink}>{name}</Text>
      </Touchable>
    );
  };

  return (
    <>
      <View style={styles.cardContainer}>{(showsAll ? items : items.slice(0, SHOWN)).map(generateLink)}</View>
      {items.length > SHOWN && !showsAll ? (
        <View style={styles.viewAllButtonContainer}>
          <Button
            accessibilityLabel={viewAllAccessibilityText}
            inverted
            onPress={() => setShowsAll(true)}
            small
            testID={viewAll}
            title={viewAll}
          />
        </View>
      ) : null}
    </>
  );
}

/** What the assessment recommends: a section for each thing that it has found. */
export function Recommendation({ questionnaireId }: { questionnaireId: string }) {
  const [viewModel] = useViewModel('postAssessmentSummaryViewModel');
  const { recommendationsTitle } = useContent().postAssessmentSummary;
  const { recommendationsStyles: styles } = useStyles().postAssessment;
  // Filters a second time after getAssessments, which looks only at the named ids. If an
  // assessment names one program and that isn't among those loaded, its items are empty and it
  // would otherwise open to a blank section.
  const sections = viewModel
    .getAssessments()
    .map(({ content, id, ...assessment }) => ({ content, id, items: viewModel.getItems({ id, ...assessment }) }))
    .filter(({ items }) => items.length > 0);
  // Keeps the title from standing alone above no sections.
  if (sections.length === 0) return null;
  // The index is taken after the filtering, so the section that starts open is the first one
  // shown, even if an earlier assessment was dropped.
  return (
    <View>
      <H2 maxFontSizeMultiplier={1.1} styleOverrides={{ h2: styles.mainContentTitle }}>
        {recommendationsTitle}
      </H2>
      {sections.map(({ content, id, items }, index) => (
        <AccordionSection expanded={index === 0} key={id} styleOverrides={{ section: styles.accordionSection }}>
          <AccordionHeader styleOverrides={{ toggleButton: styles.accordianHeader }}>
            <BodyCopy styleOverrides={{ bodyCopy: styles.cardHeaderText }}>{content}</BodyCopy>
          </AccordionHeader>
          <AccordionBody styleOverrides={{ body: styles.accordianContent }}>
            <RecommendedItems items={items} questionnaireId={questionnaireId} />
          </AccordionBody>
        </AccordionSection>
      ))}
    </View>
  );
}
