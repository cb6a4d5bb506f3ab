/*
 * Reads a session for the coaching app, resolves the app's address, opens it with the session in
 * the query, and then takes this screen off the stack. A loading indicator is all that it draws.
 * The outcome is tracked when the opening settles, which can be after the screen has gone.
 */
import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { openLink } from '@core/device';
import { resourceCache, useAsyncResource } from '@core/sdk';
import { consoleLog, injectQueryParams } from '@core/utils';
import { LoadingIndicator } from '@ui';

import { type MyHealthDashboardParamList, MyHealthDashboardURLConfig, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/**
 * Goes into both the session request and the link, so that the two name the same client.
 */
const CLIENT = 'android';

/** How the hand-over of a well-being coach's program went. */
const outcomes: Partial<Record<string, Record<'error' | 'success', string>>> = {
  LARK: {
    error: 'Programs - Well-Being Coach Digital - Lark SSO Error',
    success: 'Programs - Well-Being Coach Digital - Lark SSO Success',
  },
  WBCLARK: {
    error: 'Programs - Well-Being Coach Total - Lark SSO Error',
    success: 'Programs - Well-Being Coach Total - Lark SSO Success',
  },
};

/** Hands the member over to the coaching partner's app, and leaves no screen behind. */
export function LarkAppLink() {
  const { metrics, navigation, ssoService, styles, webviewUrlProvider } = useMyHealthDashboardContext('larkAppLink');
  const stack = useNavigation<typeof navigation>();
  const { key, params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.LARK_APP_LINK>>();
  const programId = params?.displayProgId ?? params?.programId;
  const [readSession] = useAsyncResource(ssoService.getLarkSession, { client: CLIENT, programId });
  // A session is good for one hand-over.
  useEffect(() => () => resourceCache(ssoService.getLarkSession).clear(), [ssoService]);
  // Read while rendering, so the effect below has both values from its first run.
  const { encryptedAppId, encryptedSession } = readSession();

  useEffect(() => {
    // A program without an entry in outcomes is handed over in the same way, but nothing is
    // tracked for it.
    const report = (outcome: 'error' | 'success') => {
      const tag = outcomes[programId ?? '']?.[outcome];
      if (tag) metrics.trackAction(tag);
    };
    // Whichever way this ends, the early return included, it passes through the finally block, so
    // the screen is removed after success, failure and loss of focus alike.
    async function handOver() {
      try {
        const { uri } = await webviewUrlProvider.resolveUrl(MyHealthDashboardURLConfig.LARK_APP_LINK);
        if (!uri) throw new Error('unable to resolve LARK_APP_LINK');
        // The other app must not open over what the member has gone on to.
        if (!navigation.isFocused()) return;
        const session = { aid: encryptedAppId, appName: 'tavrinhealth', client: CLIENT, sid: encryptedSession };
        // Not awaited, so the screen is left while the app is still opening. That is why a
        // rejection is handled here: the catch below would not see it.
        openLink(injectQueryParams(uri, session)).then(
          () => report('success'),
          (error: unknown) => {
            consoleLog.debug(error);
            report('error');
          },
        );
      } catch (error) {
        consoleLog.debug(error);
        report('error');
      } finally {
        // Whoever has gone on meanwhile stays where they are, and finds nothing of this on the way back.
        if (navigation.isFocused()) navigation.goBack();
        else
          stack.dispatch((state) => {
            // Filters by key and not by name, so that just this visit's route goes: with A, this
            // one and B on the stack, A and B stay and index 1 points to B. If this was the sole
            // route, the landing screen takes its place, since a stack can't be empty.
            const others = state.routes.filter((route) => route.key !== key);
            return others.length > 0
              ? CommonActions.reset({ ...state, index: others.length - 1, routes: others })
              : CommonActions.reset({ index: 0, routes: [{ name: Screen.LANDING }] });
          });
      }
    }
    void handOver();
  }, [encryptedAppId, encryptedSession, key, metrics, navigation, programId, stack, webviewUrlProvider]);

  return (
    <View style={styles.container}>
      <LoadingIndicator size="large" />
    </View>
  );
}
