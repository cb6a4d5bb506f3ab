/*
 * Checks that a long list of affiliations is drawn in part, not whole.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { ProviderAffiliations } from './ProviderAffiliations';

test('of the thousand doctors of a hospital only those near the screen are drawn', async () => {
  const providerList = Array.from({ length: 1000 }, (_unused, index) => ({
    addressSummary: { addressIdentifier: `A${index}` },
    provTypeCodeList: [{ code: 'P', name: 'Doctors' }],
    providerIdentifier: `P${index}`,
    providerName: `Doctor ${index}`,
  }));
  // All the doctors share one type code, so they land in a single group and a single long list.
  await renderScreen(<ProviderAffiliations affiliationsRequest={{ providerId: 'H1' }} />, {
    answers: { GET_CARE_PROVIDER_AFFILIATIONS: { providerList } },
    hosted: true,
  });
  await screen.findByText('Doctor 0');
  // The pattern is anchored and wants a number, so a group title such as "Doctors" is not counted.
  expect(screen.getAllByText(/^Doctor \d+$/).length).toBeLessThan(60);
});
