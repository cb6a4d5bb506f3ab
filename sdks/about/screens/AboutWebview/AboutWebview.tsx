import { type RouteProp, useRoute } from '@react-navigation/native';

import { useAboutContextOnly } from '../../AboutContext';
import { type AboutParamList, AboutURLConfig, type Screen } from '../../contract';

export function AboutWebview() {
  const { webview: Webview } = useAboutContextOnly();
  const { params } = useRoute<RouteProp<AboutParamList, Screen.ABOUT_WEBVIEW>>();
  return <Webview uri={params.uri} />;
}

export function RebrandFaqLanding() {
  const { webview: Webview } = useAboutContextOnly();
  return <Webview uri={AboutURLConfig.REBRANDING_ALERT_FAQ} />;
}
