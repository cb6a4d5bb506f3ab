import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { isOfEnumType, isPlainObject } from '@core/utils';

import { type MyHealthDashboardParamList, MyHealthDashboardURLConfig, type Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const isUrlKey = isOfEnumType(MyHealthDashboardURLConfig);

/** The page of any other partner, to which the web view signs the member on. */
export function ProgramsSsoWebview() {
  const { styles, webview: Webview } = useMyHealthDashboardContext('programsSsoWebview');
  const { extraData, ssoUrl } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.PROGRAMS_SSO>>().params;
  // Anyone can write an address into a link, but only the app itself passes a record on.
  const isTrusted = isUrlKey(ssoUrl) || isPlainObject(extraData);
  if (!ssoUrl || !isTrusted) throw new Error('The link names no page of a program');
  return (
    <View style={styles.container}>
      <Webview uri={ssoUrl} />
    </View>
  );
}
