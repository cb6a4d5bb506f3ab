/*
 * Explains what saving a card on the phone means and runs the save once the member confirms. The
 * confirm action starts a mutation around onSave, whose pending state goes to toConfirmation and
 * whose success calls onDismiss. Which card is saved is left to onSave, as this component is given
 * none.
 */
import { Dialog, Text, TextList } from '@microapps/ui';
import { useMutation } from '@tanstack/react-query';
import { useWindowDimensions, View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { toConfirmation } from './confirmation';
import { OfflineCardIllustration } from './OfflineCardIllustration';

/**
 * A share of the window's height, not a number of pixels: a window 800 high gives 800 × 0.18 =
 * 144.
 */
const IMAGE_HEIGHT = 0.18;

interface DownloadColdStateDialogProps {
  onDismiss: () => void;
  /** Tells on the page how it went. */
  onSave: () => Promise<void>;
}

/** Asks before the selected card is saved on the phone. */
export function DownloadColdStateDialog({ onDismiss, onSave }: DownloadColdStateDialogProps) {
  const { content, styles, testId } = useIdCardComponentContext('downloadColdStateDialog');
  const { height } = useWindowDimensions();
  // Success closes the dialog, and that waits for the promise of onSave to resolve. If it rejects,
  // the dialog stays open and isPending turns false, so the save can be started again.
  const { isPending, mutate } = useMutation({ mutationFn: onSave, onSuccess: onDismiss });
  return (
    <Dialog
      {...toConfirmation({
        cancel: content.cancel,
        confirm: content.downloadNow,
        isPending,
        onConfirm: () => mutate(),
        onDismiss,
        testIDs: [testId`cancel-button`, testId`download-now-button`],
      })}
      onDismiss={onDismiss}
      testID={testId`dialog`}
      title={content.title}
      visible
    >
      <View style={styles.container}>
        <Text testID={testId`description`}>{content.description}</Text>
        <View style={styles.image}>
          <OfflineCardIllustration height={Math.round(height * IMAGE_HEIGHT)} testID={testId`image`} />
        </View>
        <Text heading={3} testID={testId`points-to-remember-title`} variant="titleMedium">
          {content.pointsToRememberTitle}
        </Text>
        <TextList styleType="disc" testID={testId`points-list`}>
          {content.pointsToRemember.map((point) => (
            <Text key={point}>{point}</Text>
          ))}
        </TextList>
      </View>
    </Dialog>
  );
}
