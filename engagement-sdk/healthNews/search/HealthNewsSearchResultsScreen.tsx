/*
 * Lists what a search found and lets the member search again in place. Two states keep typing and
 * results apart: `query` follows the field, and `searched` is what gets loaded. A submit moves the
 * one into the other, which yields a new `load` for the focus effect to run.
 */
import { BodyCopy } from '@components';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';

import { RootContainer } from '../../components/RootContainer';
import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { HealthNewsCell } from '../cards/cards';
import { useBookmarks } from '../cards/useBookmarks';
import { NewsList } from '../feed/NewsList';
import { SearchInput } from './SearchInput';

export function HealthNewsSearchResultsScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const [viewModel, state] = useViewModel('healthNewsSearchResults');
  const { noResults } = useContent().healthNews.healthNews;
  const styles = useStyles().healthNews.feed;
  const { onIconPress, question } = useBookmarks();
  const asked = getStringProp(useNavigationParams(props), 'query') ?? '';
  const [query, setQuery] = useState(asked);
  // The words that the list is for, while the member types others.
  const [searched, setSearched] = useState(asked);
  // Depends on `searched` and not on `query`; otherwise each typed letter would make a new `load`.
  const load = useCallback(() => void viewModel.load({ query: searched }), [searched, viewModel]);
  useNavFocusEffect(load);

  const search = () => {
    const words = query.trim();
    // Setting the same words would change no state and so load nothing, hence the direct call.
    // With 'sleep' searched, ' sleep ' loads again, 'diet' replaces it, and a blank field leaves
    // the list alone.
    if (words === searched) load();
    else if (words) setSearched(words);
  };

  return (
    <RootContainer>
      <View style={styles.page}>
        <SearchInput onQueryChanged={setQuery} onSearch={search} query={query} />
        <NewsList
          empty={<BodyCopy>{noResults}</BodyCopy>}
          onLoadMore={() => void viewModel.loadMore()}
          onRetry={load}
          state={state}
        >
          {state.topics.map((topic) => (
            <HealthNewsCell key={topic.topicId} onIconPress={onIconPress} topic={topic} />
          ))}
        </NewsList>
      </View>
      {question}
    </RootContainer>
  );
}
