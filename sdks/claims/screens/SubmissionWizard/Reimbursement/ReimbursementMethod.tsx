import { useApi, useRefocusEffect } from '@core/hooks';
import { LoadingIndicator } from '@ui';

import { useClaimsContext } from '../../../ClaimsContext';
import {
  ReimbursementDetails,
  ReimbursementError,
  useReimbursementTexts,
} from '../../../components/Reimbursement/ReimbursementDetails';
import { Section } from '../../../components/Submission/Section';
import { Screen } from '../../../contract';

/** How the member is paid. The claim does not depend on it, so a failure only leaves a note. */
export function ReimbursementMethod() {
  const { claimsService, navigation } = useClaimsContext();
  const texts = useReimbursementTexts();
  const { data, error, updater } = useApi(claimsService.getElectronicFundTransferDetails, []);
  useRefocusEffect(() => void updater());

  return (
    <Section title={texts.title}>
      {error !== undefined && <ReimbursementError onRetry={() => void updater()} />}
      {error === undefined && !data && <LoadingIndicator />}
      {error === undefined && data && (
        <ReimbursementDetails
          electronicFundDetails={data}
          onChangeReimbursementPress={() => navigation.navigate(Screen.ONLINE_CLAIM_EDIT_REIMBURSEMENT)}
        />
      )}
    </Section>
  );
}
