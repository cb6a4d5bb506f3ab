/*
 * Draws one titled, sideways scrolling row of tiles and decides what a press on each leads to. A
 * press runs the link's search when a place is chosen or still being looked up, and otherwise asks
 * the parent to let the member choose one. A tile offers feedback only if its link carries reasons
 * to pick from, and the link under judgement is held here, so a row shows one feedback dialog at a
 * time.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { ArrowLink, Text, Tooltip } from '@ui';

import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { asksForFeedback, type QuickLink } from './quickLink';
import { QuickLinksFeedback } from './QuickLinksFeedback';
import { QuickLinkTile } from './QuickLinkTile';
import { useQuickLinkPress } from './useQuickLinkPress';

interface QuickLinksCategoryProps {
  enableViewMore?: boolean;
  items: QuickLink[];
  onLocationSelectionToggle: () => void;
  /**
   * Passed on unchanged with both the click event and the feedback event.
   */
  personalizedIndicator?: string;
  testID: string;
  title: string;
  tooltip: string;
}

export function QuickLinksCategory({
  enableViewMore,
  items,
  onLocationSelectionToggle,
  personalizedIndicator,
  testID,
  title,
  tooltip,
}: QuickLinksCategoryProps) {
  const { content, navigation, state, styles, testId } = useProviderFinderContext('quickLinksCategory');
  const { onTilePress } = useQuickLinkPress();
  // Undefined while no feedback is open. The dialog is keyed by the link's name and unmounted on
  // closing, so an answer given for one link never carries over to another.
  const [judged, setJudged] = useState<QuickLink>();

  return (
    <View testID={testID}>
      <View style={styles.headerContainer}>
        <Tooltip body={tooltip} title={title}>
          <Text h4 role="heading">
            {title}
          </Text>
        </Tooltip>
        {enableViewMore && (
          <ArrowLink
            label={content.viewMore}
            onPress={() => navigation.navigate(Screen.TUNDREL_PROCEDURES)}
            testID={testId`viewMore`}
          />
        )}
      </View>
      <ScrollView
        contentContainerStyle={styles.cards}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.cardsScrollView}
      >
        {items.map((item) => (
          <QuickLinkTile
            key={item.link.modelId ?? item.link.name}
            onFeedbackPress={asksForFeedback(item.link) ? () => setJudged(item) : undefined}
            onPress={() => {
              // The results wait for a place that is still being looked for.
              if (state.selectedLocation ?? state.isLocationPending) onTilePress(item, personalizedIndicator);
              else onLocationSelectionToggle();
            }}
            quickLink={item}
          />
        ))}
      </ScrollView>
      {judged && (
        <QuickLinksFeedback
          key={judged.link.name}
          feedbackVisible
          onCloseFeedback={() => setJudged(undefined)}
          personalizedIndicator={personalizedIndicator}
          quickLink={judged}
        />
      )}
    </View>
  );
}
