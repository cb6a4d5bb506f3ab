/*
 * Shows a saved draft in brief and lets the member continue or delete it. Deleting takes two
 * steps: the button only opens the popup, and the confirmation there starts the request. While
 * that runs, both the loading sign and the lock on "Continue" come from the same isLoading flag.
 * Whether the draft can be continued is decided in useSubmissionDraft, and the description is
 * chosen to match.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatCurrency, formatDate, getFullName, titleCaseFormat } from '@core/format';
import { Card, DetailRow, Popup, Tag, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useDeleteDraft } from '../../hooks/useDeleteDraft';
import { useSubmissionDraft } from './useSubmissionDraft';

export function OnlineClaimSubmissionDraft() {
  const { styles } = useClaimsContext('submissionStep');
  const { canContinue, claimDraft, content, onContinuePress, status } = useSubmissionDraft();
  const { apiError, deleteDraft, isLoading, onErrorAlertDismiss } = useDeleteDraft(claimDraft.submissionId);
  // Only the popup depends on this. Keeping the draft, confirming and closing the popup all set it
  // back.
  const [isAsking, setIsAsking] = useState(false);
  const { covidVaccineStoreName, createdDate, dateOfService, memberInfo, providerData, totalAmount, updatedDate } =
    claimDraft;

  // The popup closes before the request starts, so that the loading button and a possible error
  // are seen on the screen itself.
  function onDeleteConfirm() {
    setIsAsking(false);
    deleteDraft();
  }

  // Missing details fall back or stay empty: the date of saving is the last update or else the
  // creation, and the provider is the named one or else the store. An amount of 0 is passed on as
  // undefined, just like a missing one.
  return (
    <SubmissionStep
      buttons={[
        { disabled: !canContinue || isLoading, onPress: onContinuePress, title: content.continue },
        { inverted: true, loading: isLoading, onPress: () => setIsAsking(true), title: content.delete },
      ]}
      description={canContinue ? `${content.checkAgain} ${content.deleteInfo}` : content.deleteInfo}
      error={apiError && { ...content.apiError, onDismiss: onErrorAlertDismiss }}
      title={content.title}
    >
      <Card flat styles={{ container: styles.card }}>
        <View style={styles.row}>
          <Text h4 role="heading" style={styles.sectionTitle}>
            {titleCaseFormat(getFullName(memberInfo))}
          </Text>
          <Tag {...status} numberOfLines={3} />
        </View>
        <DetailRow label={content.savedOn} value={formatDate(updatedDate ?? createdDate)} />
        <DetailRow label={content.provider} value={providerData?.name ?? covidVaccineStoreName} />
        <DetailRow label={content.dateOfService} value={formatDate(dateOfService)} />
        <DetailRow label={content.amount} value={totalAmount ? formatCurrency(totalAmount) : undefined} />
      </Card>
      <Popup
        buttons={[
          { onPress: () => setIsAsking(false), style: 'cancel', text: content.keep },
          { onPress: onDeleteConfirm, text: content.delete },
        ]}
        onRequestClose={() => setIsAsking(false)}
        title={content.deletePrompt}
        visible={isAsking}
      />
    </SubmissionStep>
  );
}
