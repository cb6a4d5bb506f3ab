/*
 * Shows the family accounts interstitial in a navigation tree of its own, with a contact screen
 * beside it. The family context is read from the surrounding provider and passed on as the common
 * context for both screens. The interstitial hides the header, while the contact screen takes its
 * header and title from the theme and the context.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';

import { createWindowStack } from '@core/navigation';
import { CommonContext } from '@core/sdk';

import { type InterstitialParamList, Screen } from './contract';
import { useFamilyAccountsContext } from './FamilyAccountsContext';
import { ContactUs } from './screens/ContactUs/ContactUs';
import {
  FamilyAccountsInterstitial,
  type FamilyAccountsInterstitialProps,
} from './screens/FamilyAccountsInterstitial/FamilyAccountsInterstitial';

/**
 * Created once, outside the component. A new stack on every render would be a new component type,
 * and React would remount its screens.
 */
const Stack = createWindowStack<InterstitialParamList>();

/** The interstitial covers the app's own navigation, so it brings one of its own for the way to Member Services. */
export function FamilyAccountsInterstitialNavigator(props: FamilyAccountsInterstitialProps) {
  const context = useFamilyAccountsContext();
  const { contactUsTitle, theme } = context;

  // The interstitial is rendered through a function so that it receives this component's props.
  // The document title is turned off so that the inner container doesn't set it.
  return (
    <CommonContext source="familyAccountsInterstitial" value={context}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack.Navigator screenOptions={{ contentStyle: { backgroundColor: theme.colorScheme.white } }}>
            <Stack.Screen name={Screen.INTERSTITIAL} options={{ headerShown: false }}>
              {() => <FamilyAccountsInterstitial {...props} />}
            </Stack.Screen>
            <Stack.Screen
              component={ContactUs}
              name={Screen.CONTACT_US}
              options={theme.headers.internal({ title: contactUsTitle })}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </CommonContext>
  );
}
