import { BodyCopy, BodyLink, Button, ButtonType, ComponentLoadingIndicator, H1 } from '@components';
import { createElement, useCallback, useState } from 'react';
import { View } from 'react-native';

import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useEngagementContextOnly } from '../../EngagementContext';
import { sprintf } from '../../utils/sprintf';
import { NewsError } from '../cards/NewsError';
import { useBookmarks } from '../cards/useBookmarks';
import { HEALTHWISE } from '../types';
import { AroundWeb } from './AroundWeb';
import { NewsFeedSectionContainer } from './NewsFeedSectionContainer';
import { WhatsNew } from './WhatsNew';

/** What the member's care manager has sent. Few members have one. */
function CareManagerSection() {
  const [viewModel, { healthNews }] = useViewModel('healthwiseCard');
  const { careManagerMore, careManagerTitle } = useContent().healthNews.forYou;
  useNavFocusEffect(useCallback(() => void viewModel.load(), [viewModel]));
  return healthNews ? (
    <NewsFeedSectionContainer
      categoryId={HEALTHWISE}
      header={careManagerTitle}
      isHealthWise
      linkText={careManagerMore}
      topics={healthNews.topics}
    />
  ) : null;
}

function Introduction({ onInterestsSaved }: { onInterestsSaved: () => void }) {
  const { interestsDrawer } = useEngagementContextOnly();
  const [isOpen, setIsOpen] = useState(false);
  const texts = useContent().healthNews.forYou;
  const styles = useStyles().healthNews.feed;
  const close = () => setIsOpen(false);
  return (
    <View style={styles.introduction}>
      <H1 maxFontSizeMultiplier={1.4}>{texts.recommendedForYou}</H1>
      <BodyCopy>{texts.description}</BodyCopy>
      <BodyLink onPress={() => setIsOpen(true)} style={styles.updateInterestsLinkContainer}>
        {texts.updateyourinterests}
      </BodyLink>
      {createElement(interestsDrawer, { onRequestClose: close, onSaved: onInterestsSaved, visible: isOpen })}
    </View>
  );
}

/** The news by category, those of the member's interests first. */
export function ForYouPage({ isHealthWise }: { isHealthWise: boolean }) {
  const [viewModel, { categories, error, loading, shown }] = useViewModel('healthNewsFeed');
  const texts = useContent().healthNews.forYou;
  const styles = useStyles().healthNews.feed;
  const { onIconPress, question } = useBookmarks();
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  return (
    <View style={styles.rootContainer}>
      {isHealthWise && <CareManagerSection />}
      <Introduction onInterestsSaved={load} />
      {!isHealthWise && <CareManagerSection />}
      <WhatsNew />
      {error ? <NewsError error={error} onPress={load} /> : null}
      {loading && categories.length === 0 ? <ComponentLoadingIndicator isVisible /> : null}
      {categories.slice(0, shown).map(({ categoryId, categoryName = '', topics }) => (
        <NewsFeedSectionContainer
          categoryId={categoryId}
          header={categoryName}
          key={categoryId}
          linkText={sprintf(texts.categoryMore, categoryName)}
          onIconPress={onIconPress}
          topics={topics}
        />
      ))}
      {categories.length > shown && (
        <Button
          buttonText={texts.loadMoreButton}
          onPress={() => viewModel.showMore()}
          styleOverrides={styles.loadMoreButton}
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
      )}
      <AroundWeb />
      {question}
    </View>
  );
}
