/*
 * Builds a stack with one screen for each configured web page, plus the COVID page, which has a
 * component of its own. The route parameters do two jobs: a trusted `uri` replaces the screen's
 * own address, and the other simple values go along as the page's query. Both reach `PortalPage`,
 * which shows the in-app browser and refreshes the profile when the screen loses focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import { useRequiredContext } from '@core/hooks';
import type { InAppBrowserProps, WebviewUrlParams } from '@core/host';
import { watchMember } from '@core/lifecycle';
import { getStringProp } from '@core/utils';
import { ProfileContext } from '@sdks/profile';

import { ScreenNames } from '../navigation/ScreenNames';
import { useTavrinContext } from '../state';
import { CovidWebview } from './CovidWebview';
import { InAppBrowserWrapper } from './InAppBrowserWrapper';
import { isTrustedLink } from './trustedPages';
import { getWebviewConfig } from './webviewConfig';
import { webviewHeader } from './webviewHeader';

const Stack = createNativeStackNavigator();

/**
 * Drops `uri`, which chooses the page, and objects. Null goes too, since its typeof is 'object'.
 * `{ uri: 'x', tab: 2, filter: {} }` gives `{ tab: 2 }`.
 */
function toQuery(routeParams: object = {}): WebviewUrlParams {
  return Object.fromEntries(
    Object.entries(routeParams).filter(([name, value]) => name !== 'uri' && typeof value !== 'object'),
  );
}

function PortalPage(props: InAppBrowserProps) {
  const { profileService } = useRequiredContext(ProfileContext, 'The portal requires profileContext');
  // Every page leads on to the profile, where the member may have changed an address or a phone number.
  useFocusEffect(
    useCallback(() => {
      // Taken on focus and asked on blur, so that a screen which closes because the member has
      // left does not start a refresh.
      const hasMemberLeft = watchMember();
      return () => {
        if (!hasMemberLeft()) profileService.refresh();
      };
    }, [profileService]),
  );
  return <InAppBrowserWrapper {...props} />;
}

export function InAppBrowserNavigator() {
  const { businessContext, content } = useTavrinContext();
  const titles = content.webViewHeaderTitle;

  // A missing or untrusted link is no error: the screen opens its own page.
  function choosePage(routeParams: object | undefined, ownPage: string) {
    const linked = getStringProp(routeParams, 'uri');
    return linked && isTrustedLink(linked, businessContext) ? linked : ownPage;
  }

  return (
    <Stack.Navigator>
      {getWebviewConfig(titles).map(({ screenName, title, url }) => (
        <Stack.Screen
          key={screenName}
          name={screenName}
          options={() => webviewHeader(businessContext, screenName, title)}
        >
          {({ route }) => <PortalPage params={toQuery(route.params)} uri={choosePage(route.params, url)} />}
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
