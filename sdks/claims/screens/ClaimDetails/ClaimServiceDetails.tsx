import { useClaimsContext } from '../../ClaimsContext';
import type { ClaimsContent } from '../../content';
import { ClaimDetailRow } from './ClaimDetailRow';

interface ClaimServiceDetailsProps {
  /** Without one the fact is left out. */
  description: number | string | undefined;
  title: keyof ClaimsContent['claimDetails'];
}

/** A fact that is shown as the back end sent it. */
export function ClaimServiceDetails({ description, title }: ClaimServiceDetailsProps) {
  const { content } = useClaimsContext('claimDetails');

  return (
    <ClaimDetailRow
      label={content[title]}
      labelTestID="claims.details.claimServiceDetails.title"
      spoken={title === 'claimTrackingID' ? `${content.claimTrackingIDAccessibilityLabel} ${description}` : undefined}
      value={description?.toString()}
      valueTestID="claims.details.claimServiceDetails.description"
    />
  );
}
