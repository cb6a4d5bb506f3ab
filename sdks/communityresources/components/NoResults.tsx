import type { ReactNode } from 'react';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Button, EmptyState, Illustration } from '@ui';

import { useCommunityResourcesContext } from '../CommunityResourcesContext';

interface NoResultsProps {
  children?: ReactNode;
  onSearchAgainPress: () => void;
  searchTerm: string;
}

export function NoResults({ children, onSearchAgainPress, searchTerm }: NoResultsProps) {
  const { content, getIconNode } = useCommunityResourcesContext('noResults');
  return (
    <EmptyState
      body={content.trySearching}
      illustration={<Illustration icon={getIconNode(Icon.ERROR_CLOUD)} />}
      title={formatLabel(content.noResultsLabel, { searchTerm })}
    >
      <Button onPress={onSearchAgainPress} title={content.searchAgain} />
      {children}
    </EmptyState>
  );
}
