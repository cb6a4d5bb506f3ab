import { useEffect, useEffectEvent } from 'react';

import { spacing } from '../../theming/metrics';
import { Button, type ButtonProps } from '../Button/Button';

interface PaginationLoaderProps<Item> {
  /** The inverted look unless given. */
  buttonProps?: ButtonProps;
  buttonTitle: string;
  onDataLoad: (items: Item[]) => void;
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
  const report = useEffectEvent(onDataLoad);
  useEffect(() => {
    report(items);
  }, [items]);

  if (!paginationToken) return null;
  return (
    <Button
      onPress={() => onLoadMorePress(items.length)}
      styles={buttonStyles}
      testID="paginationLoader.loadMore"
      title={buttonTitle}
      {...buttonProps}
    />
  );
}
