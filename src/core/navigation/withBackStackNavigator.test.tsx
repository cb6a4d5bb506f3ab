import { getStateFromPath, NavigationContainer, useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { eventBus, NavigationEvent } from '../events';
import { withBackStackNavigator } from './withBackStackNavigator';

function Letter() {
  const navigation = useNavigation();
  return <Text onPress={() => navigation.goBack()}>Close</Text>;
}

test('leaving a screen that a link opened, with nothing beneath it, asks for the home screen', async () => {
  const { BackNavigator, pathConfig } = withBackStackNavigator(Letter, { appUrl: '/letter', screenName: 'Letter' });
  const goHome = jest.fn();
  eventBus.once(NavigationEvent.GO_HOME, goHome);
  await render(
    <NavigationContainer initialState={getStateFromPath('/letter', pathConfig)}>
      <BackNavigator />
    </NavigationContainer>,
  );
  expect(goHome).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('Close'));
  expect(goHome).toHaveBeenCalled();
});
