/*
 * Shows the form for emailing the claim document requirements. The hook supplies the form and its
 * texts; this component adds an alert when sending failed and puts the title of the document into
 * the input's label.
 */
import { formatLabel } from '@core/format';
import { PageAlert } from '@ui';

import { EmailForm } from '../../components/Email/EmailForm';
import { useEmailDocuments } from './useEmailDocuments';

export function EmailDocuments() {
  const { content, form, hasFailed, onCancelButtonPress, onErrorDismiss, title } = useEmailDocuments();
  return (
    <EmailForm
      alerts={hasFailed && <PageAlert {...content.apiError} onDismiss={onErrorDismiss} type="error" />}
      content={content}
      form={form}
      label={formatLabel(content.emailInputTitle, { title })}
      onCancelPress={onCancelButtonPress}
      testID="claim.emailDoc"
    />
  );
}
