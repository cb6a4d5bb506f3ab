import { formatLabelJsx } from '@core/format';
import { ArrowLink, EmbeddedLinkTextWrapper, Text } from '@ui';

import { EmptyAlert } from '../../components/EmptyAlert';
import { useDocumentsContext } from '../../DocumentsContext';
import { useContactUs } from '../../hooks/useContactUs';

export function BillingNotificationsEmptyAlert() {
  const { content } = useDocumentsContext('billingNotificationsEmptyAlert');
  return <EmptyAlert body={content.errorMessage} title={content.noBillingNotificationsDocuments} />;
}

export function GrievanceAppealsEmptyAlert() {
  const { content, testId } = useDocumentsContext('grievanceAppealsEmptyAlert');
  const onContactUsPress = useContactUs();
  return (
    <EmptyAlert
      body={<Text testID={testId`errorMessage`}>{content.errorMessage}</Text>}
      testID={testId`noDocuments`}
      title={content.noDocuments}
    >
      <ArrowLink
        label={content.contactMemberServices}
        onPress={onContactUsPress}
        testID={testId`contactMemberServices`}
      />
    </EmptyAlert>
  );
}

/** Without `noDocumentsFound` there are letters, but none of a type that this member is shown. */
export function GeneralNotificationsEmptyAlert({ noDocumentsFound }: { noDocumentsFound: boolean }) {
  const { content } = useDocumentsContext('generalNotificationsEmptyAlert');
  const { styles } = useDocumentsContext('letters');
  const onContactUsPress = useContactUs();
  if (!noDocumentsFound)
    return <EmptyAlert body={content.errorMessage} title={content.noGeneralNotificationsDocuments} />;

  const contactUs = (
    <Text onPress={onContactUsPress} role="link" style={styles.inlineLink}>
      {content.contactUs}
    </Text>
  );
  const body = (
    <EmbeddedLinkTextWrapper onPress={onContactUsPress}>
      {formatLabelJsx(content.noLettersFound, { contactUs })}
    </EmbeddedLinkTextWrapper>
  );
  return <EmptyAlert body={body} title={content.noGeneralNotificationsDocuments} />;
}
