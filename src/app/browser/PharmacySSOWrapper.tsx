/*
 * Puts the pharmacy site into a stack with a single screen. The stack supplies the header through
 * `webviewHeader`, and the in-app browser wrapper shows the page.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { WebviewURLConfig } from '@core/models';

import { ScreenNames } from '../navigation/ScreenNames';
import { useTavrinContext } from '../state';
import { InAppBrowserWrapper } from './InAppBrowserWrapper';
import { webviewHeader } from './webviewHeader';

/**
 * Created once, outside the component. A navigator created during a render would be a new
 * component type each time, and React would remount the page.
 */
const Stack = createNativeStackNavigator();

/** The pharmacy area, which is a site of its own behind single sign-on. */
export function PharmacySSOWrapper() {
  const { businessContext, content } = useTavrinContext();
  const title = content.webViewHeaderTitle.pharmacy.landing;

  return (
    <Stack.Navigator>
      <Stack.Screen
        name={ScreenNames.PHARMACY_SSO}
        options={() => webviewHeader(businessContext, ScreenNames.PHARMACY_SSO, title)}
      >
        {() => <InAppBrowserWrapper uri={WebviewURLConfig.PHARMACY} />}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
