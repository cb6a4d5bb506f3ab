/*
 * Shows the web page whose key came with the route; the route must have params, and their `title`
 * is not used here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAboutContextOnly } from '../../AboutContext';
import type { AboutParamList, Screen } from '../../contract';

export function AboutWebview() {
  const { webview: Webview } = useAboutContextOnly();
  const { params } = useRoute<RouteProp<AboutParamList, Screen.ABOUT_WEBVIEW>>();
  return <Webview uri={params.uri} />;
}
