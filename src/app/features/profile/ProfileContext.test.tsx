/*
 * Tests the profile context as the app mounts it: its landing without children, its refresh after
 * a profile event, and biometric login after a switch to a dependant. The last two render small
 * probe components in the hosted tree and drive them through the event bus.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { AppEvent, AuthEvent, eventBus } from '@core/events';
import { useRequiredContext } from '@core/hooks';
import { AddressType, Business } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { accountManager } from '@sdks/auth';
import { ProfileContext as SharedContext, useBiometricLoginContext } from '@sdks/profile';
import { signedInMember } from '@testing/members';
import { renderScreen } from '@testing/render';

import { ProfileContext } from './ProfileContext';

test('without children the profile feature shows its own landing', async () => {
  // The undefined is written out because children is a required prop.
  await renderScreen(<ProfileContext>{undefined}</ProfileContext>, { language: 'ES' });
  expect(await screen.findAllByText('Perfil')).not.toHaveLength(0);
});

/**
 * Probe that reads the addresses through the shared service and shows the home zip code, so that a
 * refresh becomes visible as changed text.
 */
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
  // The tree stays mounted, so 33602 can only appear if the running screen takes up the event.
  await act(async () => eventBus.emit(AppEvent.PROFILE_UPDATE, livingIn('33602')));
  expect(await screen.findByText('33602')).toBeVisible();
});

function TurnBiometricLoginOff() {
  const { onBiometricLoginToggle } = useBiometricLoginContext();
  return <Text onPress={() => onBiometricLoginToggle(false)}>Off</Text>;
}

test("in a dependant's account, biometric login is still that of the member who signed in", async () => {
  // Starts with biometric login on, so that the press on Off has something to change.
  await accountManager.storeAccount({ biometricLoginEnabled: true, username: 'marcus' });
  const member = { username: 'marcus' };
  await renderScreen(<TurnBiometricLoginOff />, { business: Business.TOLVA, hosted: true, member });
  // The dependant has no username. A toggle that followed the current member would have no name to
  // find the stored account of marcus by.
  const dependant = { ...signedInMember(Business.TOLVA), username: undefined };
  await act(async () => eventBus.emit(AuthEvent.LOGIN_SUCCESSFUL, dependant));
  await userEvent.press(await screen.findByText('Off'));
  expect(await accountManager.getStoredAccounts()).toEqual([{ biometricLoginEnabled: false, username: 'marcus' }]);
});
