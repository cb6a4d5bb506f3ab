import { Fragment, useEffect, useRef } from 'react';

import { useComponentsContent } from '../../content';
import { BottomSheet, type BottomSheetHandle } from '../BottomSheet/BottomSheet';
import { Button } from '../Button/Button';
import { Divider } from '../Divider/Divider';
import type { SourceAction } from './types';

interface AttachmentActionSheetProps {
  enabledActions?: readonly SourceAction[];
  onActionSelect: (action: SourceAction) => unknown;
  onClose: () => void;
  snapPoints?: readonly string[];
  testID?: string;
  visible: boolean;
}

const sources: { action: SourceAction; icon: string }[] = [
  { action: 'camera', icon: 'camera-outline' },
  { action: 'document', icon: 'link' },
  { action: 'gallery', icon: 'image-outline' },
];
const allActions = sources.map(({ action }) => action);

/** Where should the file come from? */
export function AttachmentActionSheet({
  enabledActions = allActions,
  onActionSelect,
  onClose,
  snapPoints,
  testID = 'attachment-action-sheet',
  visible,
}: AttachmentActionSheetProps) {
  const content = useComponentsContent('attachmentActionSheet');
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => {
    if (visible) sheet.current?.open();
    else sheet.current?.close();
  }, [visible]);

  return (
    <BottomSheet
      actions={[{ expand: true, label: content.close, onPress: onClose, testID: `${testID}-close-button` }]}
      onClose={onClose}
      ref={sheet}
      snapPoints={snapPoints}
      testID={testID}
      title={content.title}
    >
      {sources
        .filter(({ action }) => enabledActions.includes(action))
        .map(({ action, icon }) => (
          <Fragment key={action}>
            <Button
              alignLeft
              expand
              icon={icon}
              label={content[action]}
              onPress={() => {
                onActionSelect(action);
                onClose();
              }}
              size="md"
              testID={`${testID}-${action}-button`}
              variant="text"
            />
            <Divider />
          </Fragment>
        ))}
    </BottomSheet>
  );
}
