import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppEvent, eventBus } from '@core/events';
import { useRequiredContext } from '@core/hooks';
import { AddressType, Business } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { ProfileContext as SharedContext } from '@sdks/profile';
import { renderScreen } from '@testing/render';

import { ProfileContext } from './ProfileContext';

test('without children the profile feature shows its own landing', async () => {
  await renderScreen(<ProfileContext>{undefined}</ProfileContext>, { language: 'ES' });
  expect(await screen.findAllByText('Perfil')).not.toHaveLength(0);
});

function HomeZipCode() {
  const { profileService } = useRequiredContext(SharedContext, 'The test requires profileContext');
  const [readAddresses] = useAsyncResource(profileService.getAddresses);
  return <Text>{readAddresses().find(({ type }) => type === AddressType.HOME)?.zipCode}</Text>;
}

test('a Tolva member who moves is shown at the new address at once', async () => {
  const livingIn = (zipCode: string) => ({ addresses: { [AddressType.HOME]: { zipCode } } });
  await renderScreen(<HomeZipCode />, {
    business: Business.TOLVA,
    hosted: true,
    member: { profile: livingIn('78702') },
  });
  expect(await screen.findByText('78702')).toBeVisible();
  await act(async () => eventBus.emit(AppEvent.PROFILE_UPDATE, livingIn('33602')));
  expect(await screen.findByText('33602')).toBeVisible();
});
