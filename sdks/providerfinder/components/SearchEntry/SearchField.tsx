/*
 * Draws the text box of a search entry, in a plain or a free-text form picked by the entry's flag.
 * The words live in the entry: the box shows `query` and hands each change back through
 * `setQuery`, so nothing is kept here. The free-text form is the plain one with some props laid
 * over it.
 */
import type { ComponentProps } from 'react';

import { Icon } from '@core/models';
import { SearchInput, useHasLargeText } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { useFreeTextSearch } from '../FreeTextSearch/searchHeader';
import type { SearchEntry } from './useSearchEntry';

/** In characters. */
const ONE_LINE = 30;

interface SearchFieldProps {
  entry: SearchEntry;
}

/**
 * `props` is spread last, so whatever a caller passes replaces the default set above it. The clear
 * icon is there only while `query` has text, and pressing it empties the entry.
 */
function Field({ entry: { query, setQuery }, ...props }: SearchFieldProps & ComponentProps<typeof SearchInput>) {
  const { content, getIconNode, testId } = useProviderFinderContext('lookupSearch');
  return (
    <SearchInput
      accessoryEnd={query ? getIconNode(Icon.DELETE) : null}
      accessoryEndAccessibilityLabel={content.clear}
      onAccessoryEndPress={() => setQuery('')}
      onChangeText={setQuery}
      placeholder={content.placeholder}
      testID={testId`query`}
      value={query}
      {...props}
    />
  );
}

function FreeTextField({ entry }: SearchFieldProps) {
  const { styles } = useProviderFinderContext('lookupSearch');
  // A query of exactly 30 characters is not yet long. At 31 the box takes 3 lines whatever the
  // text size; below that it takes 1, or 2 with large text.
  const isLong = entry.query.length > ONE_LINE;
  const lines = useHasLargeText() ? 2 : 1;
  const { betaSearchProps } = useFreeTextSearch(() => void entry.onFreeTextSearchSubmit());
  // The line count and style come after `betaSearchProps`, so they win over the same props in it.
  return <Field entry={entry} {...betaSearchProps} numberOfLines={isLong ? 3 : lines} style={styles.question} />;
}

export const SearchField = ({ entry }: SearchFieldProps) =>
  entry.isFreeTextSearchEnabled ? <FreeTextField entry={entry} /> : <Field entry={entry} />;
