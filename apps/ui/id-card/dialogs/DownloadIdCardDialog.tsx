/*
 * Lets the member pick PDF or PNG and downloads the given cards in that format. The radio group
 * writes selectedFormat, and confirming runs a mutation that hands it to downloadCards together
 * with the cards and onDismiss. The outcome is told in two places: alerts go to the page through
 * the alert context, and a failure also shows inside the dialog while isError holds.
 */
import { Alert, Dialog, RadioGroup, Surface, Text, useStateAnalytics } from '@microapps/ui';
import { FileMimeType } from '@models/lib/common';
import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { useIdCardFiles } from '../landing/useIdCardFiles';
import { useAlertContext } from '../page/AlertContext';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { toConfirmation } from './confirmation';
import type { RequestDialogProps } from './EmailIdCard';

/**
 * The const assertion keeps each labelKey a literal instead of a plain string, so that it can
 * index content as well as name the radio's test ID.
 */
const FORMATS = [
  { labelKey: 'pdf', value: FileMimeType.PDF },
  { labelKey: 'image', value: FileMimeType.PNG },
] as const;

/** Downloads cards in the format that the member chooses. */
export function DownloadIdCardDialog({ cards, onDismiss }: Omit<RequestDialogProps, 'patients'>) {
  const { analyticsId, content, isMobile, styles, testId } = useIdCardComponentContext('downloadIdCardDialog');
  const { addAlert, removeAlert } = useAlertContext();
  const downloadCards = useIdCardFiles();
  const [selectedFormat, setSelectedFormat] = useState<string>(FileMimeType.PDF);
  useStateAnalytics({ analyticsState: analyticsId`state`, visible: isMobile });

  // These callbacks belong to useMutation and not to the mutate call, so they still run if the
  // dialog is unmounted before the download settles.
  const { isError, isPending, mutate } = useMutation({
    mutationFn: () => downloadCards(cards, selectedFormat, onDismiss),
    // A new attempt first takes down the alert of the last failure, so that an old error does not
    // stand beside a new success. The id must equal the one used in onError.
    onMutate: () => removeAlert('downloadIdCardError'),
    onError: () => addAlert({ content: content.downloadIdCardErrorAlert, id: 'downloadIdCardError', type: 'error' }),
    onSuccess: () =>
      addAlert({ content: content.downloadIdCardSuccessAlert, id: 'downloadIdCardSuccess', type: 'success' }),
  });
  return (
    <Dialog
      {...toConfirmation({
        cancel: content.cancel,
        confirm: content.download,
        isPending,
        onConfirm: () => mutate(),
        onDismiss,
        testIDs: [testId`cancelButton`, testId`downloadButton`],
      })}
      onDismiss={onDismiss}
      testID={testId`container`}
      title={content.title}
      visible
    >
      <View style={styles.container}>
        <Text testID={testId`instruction`}>{content.instruction}</Text>
        <Surface backgroundColor="Schemes/Surface Container" style={styles.panel}>
          <RadioGroup
            accessibilityLabel={content.instruction}
            onValueChange={setSelectedFormat}
            options={FORMATS.map(({ labelKey, value }) => ({
              label: content[labelKey],
              testID: testId`radio-${labelKey}`,
              value,
            }))}
            value={selectedFormat}
          />
        </Surface>
        {isError && (
          <Alert testID={testId`errorAlert`} type="error">
            <Text testID={testId`errorAlertText`}>{content.downloadError}</Text>
          </Alert>
        )}
      </View>
    </Dialog>
  );
}
