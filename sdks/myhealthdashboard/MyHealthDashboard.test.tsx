/*
 * Checks that a screen supplied by the host joins the stack of the health area and can be its
 * first route.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderScreen } from '@testing/render';

import { MyHealthDashboardNavigator } from './MyHealthDashboardNavigator';

const WellnessScreen = () => <Text>The wellness area</Text>;

test('the host adds screens to the area, and can start it at one of them', async () => {
  const additionalScreens = { wellness: { getComponent: () => WellnessScreen } };
  const { navigation } = await renderScreen(
    <MyHealthDashboardNavigator additionalScreens={additionalScreens} initialRouteName="wellness" />,
    { hosted: true },
  );
  await screen.findByText('The wellness area');
  // The text shows that the screen was drawn; the route name shows that the navigator really
  // stands on it.
  expect(navigation.getCurrentRoute()?.name).toBe('wellness');
});
