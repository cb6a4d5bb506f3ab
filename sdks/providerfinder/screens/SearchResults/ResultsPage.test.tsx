import { screen, userEvent } from '@testing-library/react-native';

import { resourceCache } from '@core/sdk';
import { renderScreen } from '@testing/render';

import { InformationDrawerContextProvider } from '../../components/InformationDrawer/InformationDrawerContext';
import { mockProvider } from '../../mocks/provider';
import { ResultsPage } from './ResultsPage';

afterEach(() => resourceCache().clear());

test('whoever is chosen from a list without a map leads back to the list', async () => {
  const { latitude, longitude, ...address } = mockProvider.location.address;
  const providerList = ['a', 'b'].map((id) => ({
    ...mockProvider,
    id,
    location: { ...mockProvider.location, address },
  }));
  await renderScreen(
    <InformationDrawerContextProvider>
      <ResultsPage
        height={600}
        isLoadingPage={false}
        onPageChange={jest.fn()}
        onSearchArea={jest.fn()}
        pageNumber={1}
        search={{}}
      />
    </InformationDrawerContextProvider>,
    {
      answers: { SEARCH_CARE_SPECIALTY_V2: { pageNumber: 1, pageSize: 20, providerList, totalRecords: 2 } },
      hosted: true,
    },
  );
  await userEvent.press(await screen.findByTestId('providerCard.a'));
  expect(screen.queryByTestId('providerCard.b')).toBeNull();
  await userEvent.press(screen.getByTestId('viewList'));
  expect(await screen.findByTestId('providerCard.b')).toBeVisible();
  expect(screen.queryByTestId('viewList')).toBeNull();
});
