/*
 * Shows the search field and, below it, topics to browse. The view model holds the typed query and
 * the topics, and reads the topics again when the screen gains focus. Both ways out are
 * navigations: a search carries the trimmed query to the results screen, and a tapped topic
 * carries its id and name to the landing page.
 */
import { BodyCopy, ComponentLoadingIndicator, H3, H5 } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { useBehaviorSubject } from '@core/hooks';
import { MyHealthDashboardFeatures } from '@sdks/myhealthdashboard/contract';
import { Touchable } from '@ui';

import { FallbackPicture } from '../../actionPlans/activity/FallbackPicture';
import { RootContainer } from '../../components/RootContainer';
import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useNavFocusEffect, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { NewsError } from '../cards/NewsError';
import { type ExploreEntry, QUELLAN } from '../types';
import { SearchInput } from './SearchInput';

function ExploreCell({ entry: { description, exploreId, imagePath, title } }: { entry: ExploreEntry }) {
  const navigate = useNavigate();
  const styles = useStyles().healthNews.card;
  // The landing page loads by author as well as by category. Only the Quellan entry names an
  // author; for an entry such as 'sleep' it stays undefined and the category id alone decides.
  const params = { author: exploreId === QUELLAN ? QUELLAN : undefined, categoryId: exploreId, categoryName: title };
  return (
    <Touchable
      onPress={() => navigate(EngagementRoutes.HEALTH_NEWS_TOPIC_LANDING_PAGE, { params })}
      style={styles.exploreCell}
    >
      <FallbackPicture style={styles.explorePicture} uri={imagePath} />
      <View style={styles.exploreTexts}>
        <H5>{title}</H5>
        <BodyCopy>{description}</BodyCopy>
      </View>
    </Touchable>
  );
}

/** Where a search begins, with the topics to browse instead. */
export function HealthNewsSearch() {
  const [viewModel, { error, loading, query = '', topics }] = useViewModel('healthNewsSearch');
  const { exploreTitle } = useContent().healthNews.healthNews;
  const styles = useStyles().healthNews.feed;
  const navigate = useNavigate();
  const admitQuellan = useBehaviorSubject(useEngagementSdk().features)[0].has(MyHealthDashboardFeatures.SHOW_QUELLAN);
  // The function changes only with the feature flag or the view model, so typing, which renders
  // the screen again, hands the focus effect the same one.
  const load = useCallback(() => void viewModel.load(admitQuellan), [admitQuellan, viewModel]);
  useNavFocusEffect(load);

  const search = () => {
    // The keyboard can submit a blank field, so blanks are dropped here: '  ' goes nowhere, while
    // ' sleep ' searches for 'sleep'.
    if (query.trim()) navigate(EngagementRoutes.HEALTH_NEWS_SEARCH_RESULTS, { params: { query: query.trim() } });
  };

  // The indicator needs an empty list besides `loading`, so a reload on return leaves the topics
  // in view. An error stands above topics that are already there, and pressing it loads again.
  return (
    <RootContainer>
      <View style={styles.page}>
        <SearchInput onQueryChanged={(text) => viewModel.setQuery(text)} onSearch={search} query={query} />
        {error ? <NewsError error={error} onPress={load} /> : null}
        {loading && topics.length === 0 ? <ComponentLoadingIndicator isVisible /> : null}
        {topics.length > 0 && <H3>{exploreTitle}</H3>}
        {topics.map((entry) => (
          <ExploreCell entry={entry} key={entry.exploreId} />
        ))}
      </View>
    </RootContainer>
  );
}
