import { useEffectEvent, useLayoutEffect, useTransition } from 'react';

import { spacing } from '../../theming/metrics';
import type { ButtonProps } from '../Button/Button';
import { LoadMoreButton } from './LoadMoreButton';

interface PaginationLoaderProps<Item> {
  /** The inverted look unless given. */
  buttonProps?: ButtonProps;
  buttonTitle: string;
  onDataLoad: (items: Item[]) => void;
  /** Has the reader give the next page. */
  onLoadMorePress: (count: number) => void;
  /** Suspends while a page loads and throws its failure, so the loader belongs inside a boundary. */
  reader: () => { items: Item[]; paginationToken?: unknown };
}

const buttonStyles = { container: { marginTop: spacing.u20 } };

export function PaginationLoader<Item>({
  buttonProps = { inverted: true },
  buttonTitle,
  onDataLoad,
  onLoadMorePress,
  reader,
}: PaginationLoaderProps<Item>) {
  const { items, paginationToken } = reader();
  // Keeps the button in its place, as busy, while the next page loads.
  const [isLoading, startLoading] = useTransition();
  const report = useEffectEvent(onDataLoad);
  // Before the paint, or the button would jump once the items follow.
  useLayoutEffect(() => {
    report(items);
  }, [items]);

  return (
    <LoadMoreButton
      hasMore={Boolean(paginationToken)}
      loading={isLoading}
      onPress={() => startLoading(() => onLoadMorePress(items.length))}
      page={items}
      styles={buttonStyles}
      testID="paginationLoader.loadMore"
      title={buttonTitle}
      {...buttonProps}
    />
  );
}
