import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { ProfileContext } from './ProfileContext';

test('without children the profile feature shows its own landing', async () => {
  await renderScreen(<ProfileContext>{undefined}</ProfileContext>, { language: 'ES' });
  expect(await screen.findAllByText('Perfil')).not.toHaveLength(0);
});
