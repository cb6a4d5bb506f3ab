/*
 * Tells the member that a search found nothing and offers to search again, with room for further
 * content below the button.
 */
import type { ReactNode } from 'react';

import { formatLabel } from '@core/format';
import { Button, EmptyState } from '@ui';

import { useCommunityResourcesContext } from '../CommunityResourcesContext';

interface NoResultsProps {
  children?: ReactNode;
  onSearchAgainPress: () => void;
  searchTerm: string;
}

export function NoResults({ children, onSearchAgainPress, searchTerm }: NoResultsProps) {
  const { content } = useCommunityResourcesContext('noResults');
  // The term is put into the label: "rent" gives No results for “rent”.
  return (
    <EmptyState body={content.trySearching} title={formatLabel(content.noResultsLabel, { searchTerm })}>
      <Button onPress={onSearchAgainPress} title={content.searchAgain} />
      {children}
    </EmptyState>
  );
}
