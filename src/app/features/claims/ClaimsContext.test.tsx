/*
 * Renders a small screen inside the hosted app to check that the claims context supplies the right
 * service and illustrations on both lines.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Business } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { useClaimsContextOnly } from '@sdks/claims/ClaimsContext';
import { ClaimsIllustrationAsset } from '@sdks/claims/contract';
import { renderScreen } from '@testing/render';

/**
 * Reading the summary suspends until it has loaded, so the test waits for the claim id before it
 * looks further.
 */
function Claims() {
  const { claimsService, getIllustration } = useClaimsContextOnly();
  const [readSummary] = useAsyncResource(claimsService.getClaimsSummary);
  return (
    <>
      <Text>{readSummary().medical[0]?.claimId}</Text>
      {getIllustration(ClaimsIllustrationAsset.BANK_CHECK)}
      {getIllustration(ClaimsIllustrationAsset.CLAIMS_SUBMIT_BILL_EXAMPLE)}
    </>
  );
}

// The request parameter tells the services apart: mbrUid marks the commercial one, clmStartDt the
// other.
test.each([
  [Business.COMMERCIAL, 'mbrUid'],
  [Business.TOLVA, 'clmStartDt'],
])('on the %s line a screen gets that line’s service, and the drawings', async (business, parameter) => {
  // Spanish is chosen so that the drawing's label also proves the language was passed on.
  const { calls } = await renderScreen(<Claims />, { business, language: 'ES', hosted: true });
  expect(await screen.findByText('2400100001')).toBeOnTheScreen();
  expect(calls('GET_CLAIMS_SUMMARY')[0]?.params).toHaveProperty(parameter);
  expect(screen.getByRole('img', { name: /^Un cheque/ })).toBeOnTheScreen();
});
