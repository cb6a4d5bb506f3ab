import { zodResolver } from '@hookform/resolvers/zod';
import type { ButtonProps } from '@microapps/ui';
import type { ClaimType } from '@models/lib/claims';
import { MAX_EMAIL_ADDRESSES } from '@models/lib/procedures';
import { useMutation } from '@tanstack/react-query';
import { useMemo } from 'react';
import { useForm } from 'react-hook-form';

import { formatLabel } from '@core/format';

import { claimsRpc } from '../rpc';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { eobEmailValidationSchema, parseEmailString } from './eobEmailValidation';

export interface EobReference {
  claimId: string;
  eobId: string;
  eobType: ClaimType;
}

export function useEobEmail({ claimId, eobId, eobType, visible }: EobReference & { visible: boolean }) {
  const { content, styles, testId, theme } = useClaimsMicroappContext('eobEmail');
  const schema = useMemo(() => {
    const tooMany = formatLabel(content.tooManyAddresses, { count: MAX_EMAIL_ADDRESSES });
    return eobEmailValidationSchema(content.invalidAddress, tooMany, content.requiredAddress);
  }, [content]);
  const {
    control,
    handleSubmit,
    reset: resetForm,
  } = useForm({ defaultValues: { email: '' }, resolver: zodResolver(schema) });
  const { isPending, isSuccess, mutate, reset, status } = useMutation(
    claimsRpc.useProcedures().eob.v1.email.mutationOptions(),
  );
  const send = handleSubmit(({ email }) => {
    if (!isPending) mutate({ claimId, claimType: eobType, emailAddress: parseEmailString(email), eobId });
  });

  /** After a failure the form is there again, with what was typed. */
  const onSimpleDialogClose = (onDismiss: () => void) => {
    reset();
    if (!isSuccess) return;
    resetForm();
    onDismiss();
  };
  const isDone = status === 'success' || status === 'error';

  return {
    content,
    control,
    getDialogActions: (onDismiss: () => void): ButtonProps[] => [
      { disabled: isPending, label: content.cancel, onPress: onDismiss, testID: testId`cancel-button` },
      { label: content.send, loading: isPending, onPress: () => void send(), testID: testId`send-button` },
    ],
    /** A list copied from elsewhere may be separated otherwise. */
    handleEmailChange: (text: string, onChange: (text: string) => void) => onChange(text.replace(/[;\n]/g, ',')),
    isPending,
    onSimpleDialogClose,
    resetForm,
    simpleDialog: {
      description: isSuccess ? content.sent : content.failed,
      icon: isSuccess ? 'check-circle-outline' : 'alert-circle-outline',
      visible: visible && isDone,
    },
    styles,
    testId,
    theme,
  };
}
