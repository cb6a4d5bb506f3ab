/*
 * Opens a PDF outside the page as soon as it is shown, then offers a button to open it again. A
 * spinner shows while the opening runs, and a failure is thrown during render, so that the nearest
 * error boundary takes over.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';

import { useAction } from '@core/hooks';

import { useContent } from '../../theming/ComponentsContext';
import { Button } from '../Button/Button';
import { EmptyState } from '../EmptyState/EmptyState';
import { LoadingIndicator } from '../LoadingIndicator/LoadingIndicator';

export type OpenedPdfRef = RefObject<string | undefined>;

interface OutsidePdfProps {
  open: (url: string) => Promise<void>;
  openedPdfRef?: OpenedPdfRef;
  url: string;
}

/** Android's web view shows nothing of a PDF. */
export function OutsidePdf({ open, openedPdfRef, url }: OutsidePdfProps) {
  const { again, title } = useContent('outsidePdf');
  // The address is noted only after `open` has succeeded, so a failed attempt does not count as
  // opened.
  const { error, loading, run } = useAction(async () => {
    await open(url);
    if (openedPdfRef) openedPdfRef.current = url;
  });
  // As an effect event it sees the latest `open` and ref, while the effect below reruns only for a
  // new `url`. The button calls `run` directly and so skips this check.
  const openFirst = useEffectEvent(() => {
    if (openedPdfRef?.current !== url) void run();
  });
  useEffect(() => openFirst(), [url]);

  if (error) throw error;
  if (loading) return <LoadingIndicator size="large" />;
  return (
    <EmptyState illustration={null} title={title}>
      <Button inverted onPress={() => void run()} title={again} />
    </EmptyState>
  );
}
