/*
 * Finds the explanation of benefits that belongs to a claim and offers it for download or by
 * email. ClaimEobDetails goes no further without a claim type, because the query and both dialogs
 * need one. EobDetails then queries the summaries for a range of dates, and the identifier picked
 * from them is handed to both dialogs. A pending claim and a failed query each get their own
 * message.
 */
import { Alert, Button, Text } from '@microapps/ui';
import { type Claim, ClaimStatus, ClaimType, EobLevelType, Feature } from '@models/lib/claims';
import { PAGINATION_DEFAULTS } from '@models/lib/common';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { getClaimID, getClaimType } from '../claim/claimRecord';
import { EobDownload } from '../documents/EobDownload';
import { EobEmail } from '../documents/EobEmail';
import { useEobDownload } from '../documents/useEobDownload';
import { findEobOfClaim } from '../eob/eobRecords';
import { claimsRpc } from '../rpc';
import { getToday } from '../today';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

/** The document of a claim is one of those from its date of service on: its statement may be weeks younger. */
function useClaimEob(claim: Claim, claimType: ClaimType, enabled: boolean) {
  const claimNumber = getClaimID(claim);
  // The fallback only fills the type of the input: EobDetails passes enabled as false when the
  // claim has no start date, so the query does not run by itself then.
  const { start = '' } = claim.billablePeriod;
  const { features } = useClaimsMicroappContext('claimEobDetails');
  return useQuery({
    ...claimsRpc.useProcedures().eob.v1.summary.queryOptions({
      claimType,
      end: getToday().toISODate() ?? start,
      levelType: features.has(Feature.EOB_LEVEL_TYPE_MONTHLY) ? EobLevelType.Both : undefined,
      limit: PAGINATION_DEFAULTS.MAX_LIMIT,
      start,
    }),
    enabled,
    // Reduces the result to one identifier, so the component sees undefined when no document
    // matches the claim number. A missing eobList counts as an empty one.
    select: ({ eobList = [] }) => findEobOfClaim(eobList, claimNumber)?.identifier,
  });
}

function EobDetails({ claim, claimType }: { claim: Claim; claimType: ClaimType }) {
  const { analyticsId, content, features, isMobile, styles, testId } = useClaimsMicroappContext('claimEobDetails');
  const isPending = claim.status.code === ClaimStatus.Pending;
  // Only vision claims depend on the feature; the other types are offered without it.
  const isOffered = claimType !== ClaimType.Vision || features.has(Feature.EOB_VISION_DOWNLOAD);
  const {
    data: eobId,
    isError,
    refetch,
  } = useClaimEob(claim, claimType, isOffered && !isPending && claim.billablePeriod.start !== undefined);
  const { downloadEob } = useEobDownload();
  // One state serves both dialogs, so at most one of them can be open, and undefined closes
  // either.
  const [open, setOpen] = useState<'download' | 'email'>();
  const close = () => setOpen(undefined);

  // The order of these returns matters. They come after the hooks, which must run on each render,
  // and a claim that is not offered shows nothing even while it is pending.
  if (!isOffered) return null;
  if (isPending) {
    return (
      <View style={styles.container} testID={testId`pending`}>
        <Text color="Schemes/On Surface Variant">{content.pending}</Text>
      </View>
    );
  }
  if (isError) {
    return (
      <Alert onRetry={() => void refetch()} testID={testId`error`} type="error">
        {content.loadError}
      </Alert>
    );
  }
  // Loading, a claim without a start date and a search without a match all end here, since each
  // leaves the identifier undefined. Past this line the dialogs can count on having one.
  if (!eobId) return null;

  const claimNumber = getClaimID(claim);
  return (
    <View style={styles.container} testID={testId`container`}>
      <View style={styles.buttons}>
        <Button
          analytics={analyticsId`download-eob-click`}
          expand={isMobile}
          icon="download"
          label={content.download}
          onPress={() => setOpen('download')}
          testID={testId`download`}
          variant="outlined"
        />
        <Button
          analytics={analyticsId`email-eob-click`}
          expand={isMobile}
          icon="email-outline"
          label={content.email}
          onPress={() => setOpen('email')}
          testID={testId`email`}
          variant="outlined"
        />
      </View>
      <Text color="Schemes/On Surface Variant">{content.description}</Text>
      <EobDownload
        eob={eobId}
        onDismiss={close}
        onDownload={(id, pdfType, beforeOpen) => downloadEob(id, claimNumber, claimType, pdfType, beforeOpen)}
        visible={open === 'download'}
      />
      <EobEmail claimId={claimNumber} eobId={eobId} eobType={claimType} onDismiss={close} visible={open === 'email'} />
    </View>
  );
}

/** Opens or sends the explanation of benefits of a claim. They are asked for by the claim's type. */
export function ClaimEobDetails({ claim }: { claim: Claim }) {
  // A falsy type is returned as it is in place of the element, which keeps the hooks of EobDetails
  // from running without a type.
  const claimType = getClaimType(claim);
  return claimType && <EobDetails claim={claim} claimType={claimType} />;
}
