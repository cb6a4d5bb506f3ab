import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AppUrl } from '@core/models';

import { DASHBOARD_TAGS, DashboardFeatures } from '../../contract';
import { useScopedDashboardContext } from '../../DashboardContext';
import { BrandLogo } from './BrandLogo';
import { IdCardButton, MessageCenterButton } from './HeaderButtons';

const { ACTIONS } = DASHBOARD_TAGS;

const MODES = {
  default: { idCardTag: ACTIONS.ID_CARD_BUTTON, messagesTag: ACTIONS.MESSAGE_CENTER_ICON, root: 'rootContainer' },
  genai: {
    idCardTag: ACTIONS.GEN_AI.ID_CARD_BUTTON,
    messagesTag: ACTIONS.GEN_AI.MESSAGE_CENTER_BUTTON,
    root: 'genAiRootContainer',
  },
} as const;

export function HeaderContainer({ mode = 'default' }: { mode?: keyof typeof MODES }) {
  const { features, metrics, navigationHandler, styles } = useScopedDashboardContext('headerContainer');
  const { idCardTag, messagesTag, root } = MODES[mode];
  const isRedesigned = features.isEnabled(DashboardFeatures.GENERATIVE_AI_LANDING_PAGE_REDESIGN);

  /** The press handler of a button, or none when the member does not get that button. */
  function opener(flag: DashboardFeatures, action: AppUrl, tag: string) {
    if (!features.isEnabled(flag) || !navigationHandler.canLinkTo(action)) return undefined;
    return () => {
      metrics.trackAction(tag);
      navigationHandler.linkTo({ action });
    };
  }
  const openIdCard = opener(DashboardFeatures.ID_CARD, AppUrl.IDCARD_LANDING, idCardTag);
  const openMessages = opener(DashboardFeatures.MESSAGE_CENTER, AppUrl.MESSAGE_CENTER_SUMMARY, messagesTag);

  return (
    <SafeAreaView
      edges={['top']}
      style={[styles[root], isRedesigned && styles.rootContainerRedesigned]}
      testID="dashboard.homeScreen.header"
    >
      <BrandLogo />
      <View style={styles.buttons}>
        {openIdCard && <IdCardButton onPress={openIdCard} />}
        {openMessages && <MessageCenterButton onPress={openMessages} />}
      </View>
    </SafeAreaView>
  );
}
