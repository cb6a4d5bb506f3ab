import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ReroRaroWrapper } from '@app/features/providerfinder/ReroRaroWrapper';
import { useAsyncResource } from '@core/sdk';
import { renderScreen } from '@testing/render';

import { useBootstrapInitialDataLoad } from '../../hooks/useBootstrapInitialDataLoad';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { SearchResults } from './SearchResults';
import type { MapArea } from './useSearchResultMapView';

const mockArea: MapArea = { distance: 37, latitude: 40, longitude: -105 };

interface MockPageProps {
  height: number;
  onSearchArea: (area: MapArea) => void;
}

function MockPage({ height, onSearchArea }: MockPageProps) {
  const { setState, state } = useProviderFinderContextOnly();
  return (
    <>
      <Text>{`${height} high`}</Text>
      <Text onPress={() => onSearchArea(mockArea)}>{`Area ${state.selectedLocation?.distance}`}</Text>
      <Text onPress={() => setState({ selectedLocation: { name: 'Boulder' } })}>Move</Text>
    </>
  );
}
jest.mock('./ResultsPage', () => ({ ResultsPage: (props: MockPageProps) => <MockPage {...props} /> }));

function Finder() {
  const { providerFinderService, state } = useProviderFinderContextOnly();
  const [bootstrapReader] = useAsyncResource(providerFinderService.getBootstrap, {});
  useBootstrapInitialDataLoad({ bootstrapReader });
  return state.bootstrap ? <SearchResults /> : null;
}

const search = { hosted: true, params: { location: { name: 'Denver' }, query: 'Skin' } };

async function layOut(height: number) {
  const content = await screen.findByTestId('searchResults.content');
  await fireEvent(content, 'layout', { nativeEvent: { layout: { height } } });
}

test('map and list share the room that there is, also once another screen has covered them', async () => {
  await renderScreen(<Finder />, search);
  await screen.findByTestId('searchResults.content');
  expect(screen.queryByText(/ high$/)).toBeNull();
  await layOut(460);
  await layOut(0);
  expect(screen.getByText('460 high')).toBeVisible();
});

test('the radius of the map is for one search only', async () => {
  const { navigation } = await renderScreen(<Finder />, search);
  await layOut(460);
  const location = () => navigation.getCurrentRoute()?.params;
  await userEvent.press(await screen.findByText(/^Area/));
  await waitFor(() => expect(location()).toMatchObject({ location: { ...mockArea, name: 'Map Area' } }));
  expect(screen.getByText('Area undefined')).toBeVisible();
  await userEvent.press(screen.getByText('Move'));
  await waitFor(() => expect(location()).toMatchObject({ location: { distance: undefined, name: 'Boulder' } }));
});

test('the results can come in an order that only the back end knows', async () => {
  const sortOptions = [{ code: 'Rating', label: 'Best rated' }];
  const { navigation } = await renderScreen(<ReroRaroWrapper />, {
    hosted: true,
    params: { params: { location: { name: 'Denver' }, sortOptions }, screen: Screen.SORT_BY },
  });
  await userEvent.press(await screen.findByRole('radio', { name: /^Best rated/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Apply' }));
  await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ sortBy: 'Rating' }));
});
