/*
 * Assembles the home header: the logo on one side, the two buttons on the other, padded for the
 * top safe area only. The mode picks the root style and is handed on to both buttons.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DashboardFeatures } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { BrandLogo } from './BrandLogo';
import { IdCardButton, MessageCenterButton } from './HeaderButtons';
import type { HeaderMode } from './useHeaderButtons';

export function HeaderContainer({ mode = 'default' }: { mode?: HeaderMode }) {
  const { features, styles } = useDashboardContext('headerContainer');
  const root = mode === 'default' ? styles.rootContainer : styles.genAiRootContainer;
  // The redesigned style comes after the root style, so its zero bottom margin replaces the
  // header's gap. When the feature is off, the entry is false and React Native ignores it.
  const isRedesigned = features.isEnabled(DashboardFeatures.GENERATIVE_AI_LANDING_PAGE_REDESIGN);

  return (
    <SafeAreaView
      edges={['top']}
      style={[root, isRedesigned && styles.rootContainerRedesigned]}
      testID="dashboard.homeScreen.header"
    >
      <BrandLogo />
      <View style={styles.buttons}>
        <IdCardButton mode={mode} />
        <MessageCenterButton mode={mode} />
      </View>
    </SafeAreaView>
  );
}
