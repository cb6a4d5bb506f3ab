import { useEffect } from 'react';

import { openOutside } from '@core/device';
import { EmptyState, Link } from '@ui';

import { useTavrinContext } from '../state';

/** Android's web view has no way to show a PDF, but its browser has. */
export function OutsidePdf({ url }: { url: string }) {
  const { again, title } = useTavrinContext().content.inAppBrowser.pdf;
  useEffect(() => openOutside(url), [url]);
  return (
    <EmptyState illustration={null} title={title}>
      <Link label={again} onPress={() => openOutside(url)} />
    </EmptyState>
  );
}
