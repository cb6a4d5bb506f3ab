/*
 * Lists a claim's documents as PDF links, with the monthly download and its messages below them.
 * The state lives in useClaimEobs: which document is loading, whether the monthly one failed and
 * whether something was emailed. This component renders that state and passes presses back.
 */
import { View } from 'react-native';

import { InlineAlert, PdfLink, Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { MonthlyEobDownload } from '../../components/Eob/MonthlyEobDownload';
import type { Claim, ClaimEobDocument } from '../../contract';
import { useClaimEobs } from './useClaimEobs';

export function ClaimEobs({ claim, eobs }: { claim: Claim; eobs: ClaimEobDocument[] }) {
  const { content, styles } = useClaimsContext('claimDetails');
  const section = useClaimEobs(claim);

  // The uid is both the key and what loadingEobId is compared with, so it has to be unique in the
  // list for a single link to show as loading.
  return (
    <View>
      <Text h2 role="heading" style={styles.heading}>
        {content.documents}
      </Text>
      {eobs.map((eob) => (
        <PdfLink
          key={eob.uid}
          label={section.getLabel(eob)}
          loading={section.loadingEobId === eob.uid}
          onPress={() => void section.handleDownloadEob(eob)}
          testID="claims.details.eob"
        />
      ))}
      {section.hasMonthlyError && <InlineAlert type="error">{content.monthlyEobError}</InlineAlert>}
      {section.wasEmailed && <InlineAlert type="success">{content.eobEmailed}</InlineAlert>}
      <MonthlyEobDownload
        eob={section.monthlyEob}
        onClose={section.onMonthlyDrawerClose}
        onDownload={section.downloadMonthlyEob}
      />
    </View>
  );
}
