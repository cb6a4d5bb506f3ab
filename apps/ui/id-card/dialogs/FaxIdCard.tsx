/*
 * Takes a recipient's name and a fax number, previews the cover sheet and requests a fax of the
 * chosen cards. The typed values pass through the schema before the mutation sees them, while the
 * preview is built from the patients and the content and is not part of the request. Success adds
 * an alert and dismisses the dialog. A failure keeps the form as it was and brings the error into
 * view.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { isAnswerLost } from '@microapps/runtime';
import { Alert, Surface, Text, useStateAnalytics } from '@microapps/ui';
import { TelecomSystem } from '@models/lib/common';
import { MediumCode } from '@models/lib/idcard';
import { useMutation } from '@tanstack/react-query';
import { type ComponentRef, useEffect, useMemo, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { type ScrollView, View } from 'react-native';

import { formatLabel } from '@core/format';

import { getFullName } from '../data/cards';
import { useAlertContext } from '../page/AlertContext';
import { idCardRpc } from '../rpc';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { toConfirmation } from './confirmation';
import type { RequestDialogProps } from './EmailIdCard';
import { FormInput } from './FormInput';
import { NOTIFICATION } from './notification';
import { ResponsiveModal } from './ResponsiveModal';
import { faxIdCardValidationSchema } from './validation';

/** The back end writes the cover sheet, so its subject and message are shown but not typed. */
export function FaxIdCard({ cards, onDismiss, patients }: RequestDialogProps) {
  const { analyticsId, content, isMobile, styles, testId } = useIdCardComponentContext('faxIdCard');
  // As in the email dialog, the text of the success alert belongs to the card list, which is where
  // the member returns.
  const { content: alerts } = useIdCardComponentContext('idCardList');
  const { addAlert } = useAlertContext();
  useStateAnalytics({ analyticsState: analyticsId`state`, visible: isMobile });

  // The messages are a part of the content, so the schema changes when the content does.
  const schema = useMemo(() => faxIdCardValidationSchema(content.errors), [content]);
  const { control, handleSubmit } = useForm({
    defaultValues: { faxNumber: '', recipientName: '' },
    resolver: zodResolver(schema),
  });
  const { error, isError, isPending, mutate } = useMutation({
    ...idCardRpc.useProcedures().idcard.v1.fax.mutationOptions(),
    onSuccess() {
      addAlert({ content: alerts.faxIdCardSuccessAlert, id: 'faxIdCardSuccess', type: 'success' });
      onDismiss();
    },
  });
  // The name is trimmed here because the schema tests a trimmed copy and leaves the form's value
  // as it was typed. The number keeps its punctuation: "(916) 555-0199" is not cut down to its
  // digits.
  const send = handleSubmit(({ faxNumber, recipientName }) =>
    mutate({
      category: NOTIFICATION,
      identifier: cards.map(({ identifier }) => identifier),
      medium: { code: MediumCode.FaxWrit, display: 'fax' },
      recipient: [{ name: recipientName.trim(), telecom: [{ system: TelecomSystem.Fax, value: faxNumber }] }],
    }),
  );

  // Handed to the sheet as scrollRef, so that the effect below can move its content.
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  // The alert stands last in the sheet and could appear below the visible part, so a failure
  // scrolls to the end. A new attempt sets isError back to false, which is why a second failure
  // scrolls again.
  useEffect(() => {
    if (isError) scrollRef.current?.scrollToEnd({ animated: true });
  }, [isError]);

  // Each row holds a key, a label and a text, and the key doubles as the test id. The names of
  // several patients are joined by commas in the subject. Without "as const" the rows would be
  // plain arrays of strings, and the keys would lose their literal types.
  const coverSheet = [
    [
      'subject',
      content.subjectLabel,
      formatLabel(content.subjectFormat, { names: patients.map(getFullName).join(', ') }),
    ],
    ['message', content.messageLabel, content.messagePlaceholder],
  ] as const;
  return (
    <ResponsiveModal
      {...toConfirmation({
        cancel: content.cancel,
        confirm: content.send,
        isPending,
        onConfirm: () => void send(),
        onDismiss,
        testIDs: [testId`cancelButton`, testId`sendButton`],
      })}
      onClose={onDismiss}
      scrollRef={scrollRef}
      testID={testId`container`}
      title={content.title}
    >
      <View style={styles.container}>
        <FormInput
          autoCapitalize="words"
          control={control}
          label={content.recipientName}
          name="recipientName"
          testID={testId`recipientName`}
        />
        <FormInput
          control={control}
          inputMode="tel"
          label={content.faxNumber}
          name="faxNumber"
          testID={testId`faxNumber`}
        />
        <Surface backgroundColor="Schemes/Surface Container" style={styles.panel}>
          {coverSheet.map(([key, label, text]) => (
            <View key={key}>
              <Text style={styles.label} variant="labelLarge">
                {label}
              </Text>
              <Text testID={testId`${key}`}>{text}</Text>
            </View>
          ))}
        </Surface>
        {isError && (
          <Alert testID={testId`errorAlert`} type="error">
            {isAnswerLost(error) ? content.unsettled : content.faxIdCardErrorAlert}
          </Alert>
        )}
      </View>
    </ResponsiveModal>
  );
}
