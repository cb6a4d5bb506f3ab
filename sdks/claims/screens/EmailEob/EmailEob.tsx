/*
 * Shows the form for requesting an EOB by email, with an introduction above it. The alert here
 * speaks of a failed download, not of a failed send, which useEmailEob reports in a modal.
 */
import { PageAlert } from '@ui';

import { EmailForm } from '../../components/Email/EmailForm';
import { useEmailEob } from './useEmailEob';

export function EmailEob() {
  const { form, labels, onCancelButtonPress, onErrorAlertDismiss, showErrorBanner } = useEmailEob();
  return (
    <EmailForm
      alerts={showErrorBanner && <PageAlert {...labels.downloadError} onDismiss={onErrorAlertDismiss} type="error" />}
      content={labels}
      form={form}
      intro={labels.subHeader}
      label={labels.emailInputTitle}
      onCancelPress={onCancelButtonPress}
      testID="claim.emailEob"
    />
  );
}
