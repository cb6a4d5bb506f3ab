/*
 * Tests the community resources feature through its host wrapper, with faked service answers,
 * device and position. The cases cover paging after a failure, which links are opened, the ZIP
 * code first offered, and a position request overtaken by a typed search.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { CommunityResourcesWrapper } from '@app/features/communityresources/CommunityResourcesWrapper';
import { TavrinLocationService } from '@app/location/TavrinLocationService';
import { getCurrentPosition } from '@platform/position';
import { fakeDevice } from '@testing/platform/device';
import { renderScreen } from '@testing/render';
import { httpError, type RecordedCall } from '@testing/service';

import { Screen } from './contract';
import { mockProgram } from './mocks';

/**
 * The options are spread last, so a test can override hosted as well as add answers and params.
 */
const render = (options?: Parameters<typeof renderScreen>[1]) =>
  renderScreen(<CommunityResourcesWrapper />, { hosted: true, ...options });

/**
 * Starts a test directly on the results for FOOD, without passing through the landing screen.
 */
const params = { screen: Screen.SEARCH_RESULTS, params: { categoryName: 'FOOD' } };

test('a page that fails keeps the programs before it, and can be asked for again', async () => {
  // The first request for the second page fails with 503; each later one succeeds.
  const secondPage = jest
    .fn()
    .mockReturnValueOnce(httpError(503))
    .mockReturnValue({ count: 2, programs: [{ ...mockProgram, id: '2', name: 'Hot Meals' }] });
  // Cursor 0 asks for the first page. It reports a count of 2 but brings one program, so there is
  // more to load.
  const programs = (call: RecordedCall): unknown =>
    call.params.cursor === '0' ? { count: 2, programs: [mockProgram] } : secondPage();
  await render({
    answers: { GET_COMMUNITY_RESOURCES_PROGRAMS: programs },
    params,
  });

  await userEvent.press(await screen.findByRole('button', { name: 'Show more programs' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  // The first page must outlast both the failure and the retry.
  expect(screen.getByText(mockProgram.name)).toBeVisible();
  expect(await screen.findByText('Hot Meals')).toBeVisible();
  // Two of two programs are now loaded, so the button has to be gone.
  expect(screen.queryByText('Show more programs')).toBeNull();
});

test("a program's website opens only as a web address", async () => {
  const programs = [
    { name: 'Dials', website_url: 'tel:9005550100' },
    { name: 'Runs', website_url: 'javascript:alert(1)' },
    { name: 'Opens', website_url: 'https://help.example/' },
  ];
  await render({
    answers: { GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS: { programs } },
    params,
  });
  await userEvent.press(await screen.findByText(mockProgram.name));

  for (const { name } of programs) await userEvent.press(await screen.findByText(name));
  // All three were pressed, but only the https address may reach the device.
  expect(fakeDevice.openedUrls).toEqual(['https://help.example/']);
});

test('the search starts where the member has moved since the login', async () => {
  // The address as the service sends it, with its type in a nested code.
  const home = { addressTypeCd: { code: 'HOME' }, city: 'Austin', zipCd: '78702' };
  await render({ answers: { GET_PROFILE_ADDRESS: { address: [home] } } });
  expect(await screen.findByDisplayValue('78702')).toBeVisible();
});

test('a position that comes late does not replace the ZIP code searched for meanwhile', async () => {
  // Kept pending, so the test decides when the position request ends.
  const position = Promise.withResolvers<Awaited<ReturnType<typeof getCurrentPosition>>>();
  jest
    .spyOn(TavrinLocationService.prototype, 'getLocationFromZipCode')
    .mockResolvedValue({ latitude: 39.77, longitude: -86.16, zipCode: '46204' });
  jest.mocked(getCurrentPosition).mockReturnValueOnce(position.promise);
  await render();
  await userEvent.press(await screen.findByRole('button', { name: 'Use my location' }));
  await userEvent.clear(screen.getByLabelText('ZIP code'));
  await userEvent.type(screen.getByLabelText('ZIP code'), '46204', { submitEditing: true });
  // Wait for the next screen, so that the typed search has finished before the position request
  // fails.
  await screen.findByText('Browse by category');

  await act(async () => position.reject(new Error('Timed out')));
  // The landing screen may still be mounted beneath this one. Without hidden elements, the query
  // would miss an error shown there.
  expect(screen.queryByText(/couldn't get your location/, { includeHiddenElements: true })).toBeNull();
});
