/*
 * Hands the route's params unchanged to the web view from the context, together with the
 * configured address of the care manager's article; nothing is loaded or drawn here.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { type MyHealthDashboardParamList, MyHealthDashboardURLConfig, type Screen } from '../../contract';
import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';

export function CareManagerArticle() {
  const { webview: Webview } = useMyHealthDashboardContextOnly();
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.CARE_MANAGER_ARTICLE>>();
  return <Webview params={params} uri={MyHealthDashboardURLConfig.CARE_MANAGER_ARTICLE} />;
}
