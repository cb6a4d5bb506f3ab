import { useEffect, useEffectEvent } from 'react';

import { useAction } from '@core/hooks';

import { useContent } from '../../theming/ComponentsContext';
import { Button } from '../Button/Button';
import { EmptyState } from '../EmptyState/EmptyState';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';

/** Android's web view shows nothing of a PDF. */
export function OutsidePdf({ open, url }: { open: (url: string) => Promise<void>; url: string }) {
  const { again, title } = useContent('outsidePdf');
  const { error, loading, run } = useAction(open);
  const openFirst = useEffectEvent(run);
  useEffect(() => void openFirst(url), [url]);

  if (error) throw error;
  if (loading) return <LoadingIndicator size="large" />;
  return (
    <EmptyState illustration={null} title={title}>
      <Button inverted onPress={() => void run(url)} title={again} />
    </EmptyState>
  );
}
