// The yardstick for start-up. With BLANK_APP=1 the bundler puts this in place of the app's root and bootstrap.
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Text } from 'react-native';

const Stack = createNativeStackNavigator();

function Screen() {
  return <Text testID="blank.screen">Blank</Text>;
}

export function bootstrap(): void {}

export function Root() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Screen} name="Blank" />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
