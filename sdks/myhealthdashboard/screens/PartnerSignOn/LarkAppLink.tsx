import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { openLink } from '@core/device';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { consoleLog, injectQueryParams } from '@core/utils';
import { LoadingIndicator } from '@ui';

import { type MyHealthDashboardParamList, MyHealthDashboardURLConfig, type Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

const CLIENT = 'android';

/** Hands the member over to the coaching partner's app, and leaves no screen behind. */
export function LarkAppLink() {
  const { navigation, ssoService, styles, webviewUrlProvider } = useMyHealthDashboardContext('larkAppLink');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.LARK_APP_LINK>>();
  const [readSession] = useAsyncResource(ssoService.getLarkSession, {
    client: CLIENT,
    programId: params?.displayProgId ?? params?.programId,
  });
  // A session is good for one hand-over.
  useEffect(() => () => resourceCache(ssoService.getLarkSession).clear(), [ssoService]);
  const { encryptedAppId, encryptedSession } = readSession();

  useEffect(() => {
    async function handOver() {
      try {
        const { uri } = await webviewUrlProvider.resolveUrl(MyHealthDashboardURLConfig.LARK_APP_LINK);
        if (!uri) throw new Error('unable to resolve LARK_APP_LINK');
        const session = { aid: encryptedAppId, appName: 'tavrinhealth', client: CLIENT, sid: encryptedSession };
        openLink(injectQueryParams(uri, session)).catch(consoleLog.debug);
      } catch (error) {
        consoleLog.debug(error);
      } finally {
        navigation.goBack();
      }
    }
    void handOver();
  }, [encryptedAppId, encryptedSession, navigation, webviewUrlProvider]);

  return (
    <View style={styles.container}>
      <LoadingIndicator size="large" />
    </View>
  );
}
