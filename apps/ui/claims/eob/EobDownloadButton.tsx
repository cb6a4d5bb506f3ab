import { Button, type Focusable } from '@microapps/ui';
import { useRef } from 'react';

import type { OnEobDownload } from './useEobDocuments';

interface EobDownloadButtonProps {
  accessibilityLabel: string;
  analytics?: string;
  claimId?: string;
  downloadingEobId?: string;
  eobId: string;
  icon: string;
  label: string;
  noPadding?: boolean;
  onEobDownload: OnEobDownload;
  testID: string;
}

export function EobDownloadButton({
  claimId = '',
  downloadingEobId,
  eobId,
  onEobDownload,
  ...props
}: EobDownloadButtonProps) {
  const button = useRef<Focusable>(null);
  return (
    <Button
      {...props}
      loading={downloadingEobId === eobId}
      onPress={() => onEobDownload(eobId, claimId, button)}
      ref={button}
      variant="text"
    />
  );
}
