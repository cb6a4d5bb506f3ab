import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { WebviewUrlParams } from '@core/host';
import { getStringProp } from '@core/utils';

import { ScreenNames } from '../navigation/ScreenNames';
import { useTavrinContext } from '../state';
import { CovidWebview } from './CovidWebview';
import { InAppBrowserWrapper } from './InAppBrowserWrapper';
import { getWebviewConfig } from './webviewConfig';
import { webviewHeader } from './webviewHeader';

const Stack = createNativeStackNavigator();

function toQuery(routeParams: object = {}): WebviewUrlParams {
  return Object.fromEntries(
    Object.entries(routeParams).filter(([name, value]) => name !== 'uri' && typeof value !== 'object'),
  );
}

export function InAppBrowserNavigator() {
  const { businessContext, content } = useTavrinContext();
  const titles = content.webViewHeaderTitle;

  return (
    <Stack.Navigator>
      {getWebviewConfig(titles).map(({ screenName, title, url }) => (
        <Stack.Screen
          key={screenName}
          name={screenName}
          options={() => webviewHeader(businessContext, screenName, title)}
        >
          {({ route }) => (
            <InAppBrowserWrapper params={toQuery(route.params)} uri={getStringProp(route.params, 'uri') || url} />
          )}
        </Stack.Screen>
      ))}
      <Stack.Screen
        component={CovidWebview}
        name={ScreenNames.COVID_RESOURCES_SSO}
        options={() => webviewHeader(businessContext, ScreenNames.COVID_RESOURCES_SSO, titles.covid.covidResources)}
      />
    </Stack.Navigator>
  );
}
