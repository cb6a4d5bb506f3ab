/*
 * Lets the member send the chosen cards by email to one or more addresses. The form opens with the
 * subscriber's own address where there is one, and a press on send runs the schema first, so that
 * only text it accepts reaches the mutation. Success leaves an alert in the alert context and
 * dismisses the dialog. A failure keeps the dialog open with the typed text in place, ready for
 * another try.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { isAnswerLost } from '@microapps/runtime';
import { Alert, Text, useStateAnalytics } from '@microapps/ui';
import { TelecomSystem } from '@models/lib/common';
import type { HealthIdentificationCard, IdCardData, IdCardPatient } from '@models/lib/idcard';
import { MAX_EMAIL_ADDRESSES } from '@models/lib/procedures';
import { useMutation } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';

import { formatLabel } from '@core/format';

import { useIdCardDataContext } from '../data/IdCardDataContext';
import { useAlertContext } from '../page/AlertContext';
import { idCardRpc } from '../rpc';
import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { toConfirmation } from './confirmation';
import { FormInput } from './FormInput';
import { ResponsiveModal } from './ResponsiveModal';
import { emailIdCardValidationSchema, parseEmailString } from './validation';

export interface RequestDialogProps {
  cards: readonly HealthIdentificationCard[];
  onDismiss: () => void;
  /** Whose cards they are. */
  patients: readonly IdCardPatient[];
}

/**
 * Gives undefined where no patient is the subscriber or the subscriber has no email entry. Of
 * several email entries the first one counts.
 */
const findEmail = ({ patient }: IdCardData) =>
  patient.find(({ subscriber }) => subscriber)?.telecom?.find(({ system }) => system === TelecomSystem.Email)?.value;

export function EmailIdCard({ cards, onDismiss }: Omit<RequestDialogProps, 'patients'>) {
  const { analyticsId, content, isMobile, styles, testId } = useIdCardComponentContext('emailIdCard');
  // The success alert is added as this dialog goes away, so its text comes from the content of the
  // card list.
  const { content: alerts } = useIdCardComponentContext('idCardList');
  const { addAlert } = useAlertContext();
  const { idCardData } = useIdCardDataContext();
  useStateAnalytics({ analyticsState: analyticsId`state`, visible: isMobile });

  // The error messages are part of the schema, so new content needs a new schema. Other renders
  // keep the old one.
  const schema = useMemo(() => emailIdCardValidationSchema(content), [content]);
  // Default values are taken at the first render, so card data that changes later doesn't
  // overwrite what was typed. The empty string keeps the input controlled when no address is
  // known.
  const { control, handleSubmit } = useForm({
    defaultValues: { email: findEmail(idCardData) ?? '' },
    resolver: zodResolver(schema),
  });
  const { error, isError, isPending, mutate } = useMutation({
    ...idCardRpc.useProcedures().idcard.v1.email.mutationOptions(),
    onSuccess() {
      addAlert({ content: alerts.emailIdCardSuccessAlert, id: 'emailIdCardSuccess', type: 'success' });
      onDismiss();
    },
  });
  const send = handleSubmit(({ email }) =>
    mutate({ emailAddress: parseEmailString(email), identifier: cards.map(({ identifier }) => identifier) }),
  );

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
      testID={testId`container`}
      title={content.headline}
    >
      <View style={styles.container}>
        <FormInput
          autoCapitalize="none"
          control={control}
          inputMode="email"
          label={content.emailInput}
          name="email"
          testID={testId`emailInput`}
        />
        <Text testID={testId`instructions`}>
          {formatLabel(content.emailInputInstructions, { count: MAX_EMAIL_ADDRESSES })}
        </Text>
        <Text style={styles.label} testID={testId`phiDisclaimer`}>
          {content.phiDisclaimer}
        </Text>
        {isError && (
          <Alert testID={testId`errorAlert`} type="error">
            {isAnswerLost(error) ? content.unsettled : content.emailIdCardErrorAlert}
          </Alert>
        )}
      </View>
    </ResponsiveModal>
  );
}
