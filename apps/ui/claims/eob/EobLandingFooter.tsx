import { formatLabelJsx, Text, TextLink } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export function EobLandingFooter() {
  const { analyticsId, content, testId } = useClaimsMicroappContext('eobLandingFooter');
  return (
    <Text testID={testId`footer-text`}>
      {formatLabelJsx(content.visitClaimsDetails, {
        claimsDetailsLink: (
          <TextLink
            analytics={analyticsId`claims-details-link-click`}
            label={content.claimsDetailsLink}
            screen="ClaimsSummary"
            testID={testId`claims-details-link`}
          />
        ),
      })}
    </Text>
  );
}
