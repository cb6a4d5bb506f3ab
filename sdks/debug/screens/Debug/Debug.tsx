/*
 * Lays out the menu's landing screen as titled cards. State comes from the context, and changes go
 * back through the host's callbacks, so a switch moves only when the host has answered with new
 * state. Other screens are reached by `navigation`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, NavigationLink, SubsectionHeader } from '@ui';

import { Screen } from '../../contract';
import { useDebugContext, useDebugContextOnly } from '../../DebugContext';
import { BuildInfo } from './BuildInfo';
import { EnvironmentSelector } from './EnvironmentSelector';
import { FeatureFlags } from './FeatureFlags';
import { RecordAndPlay } from './RecordAndPlay';

/**
 * Reads its styles from the context itself, so callers pass just a title and the card's content.
 */
function Section({ children, title }: { children: ReactNode; title: string }) {
  const styles = useDebugContextOnly().styles.debug;
  return (
    <>
      <SubsectionHeader title={title} />
      <View style={styles.section}>
        <Card styles={{ container: styles.sectionCard }}>{children}</Card>
      </View>
    </>
  );
}

export function Debug() {
  const {
    changeEnvironment,
    content,
    defaultEnvironment,
    navigation,
    state,
    updateFeatureFlagOverrides,
    updateMockMode,
  } = useDebugContext();

  // `FeatureFlags` wraps the other sections because its list is what scrolls; they become part of
  // that list's header. A second vertical scroll view around them would nest two scrollers. The
  // overrides go down as a set of names, enough to mark a row, while the value shown comes from
  // `featureFlags`. Reset calls `changeEnvironment` directly and does not pass through the picker.
  return (
    <FeatureFlags
      featureFlags={state.featureFlags}
      overrides={new Set(Object.keys(state.featureFlagOverrides))}
      updateFeatureFlags={updateFeatureFlagOverrides}
    >
      <Section title={content.environment.title}>
        <EnvironmentSelector
          environment={state.environment}
          isMockMode={state.mockMode}
          onMockModeToggle={updateMockMode}
          onResetEnvironmentPress={() => changeEnvironment(defaultEnvironment)}
          updateEnvironment={changeEnvironment}
        />
      </Section>
      <Section title={content.buildInfo.title}>
        <BuildInfo />
      </Section>
      <Section title={content.debug.logs}>
        <NavigationLink label={content.analyticsLog.title} onPress={() => navigation.navigate(Screen.ANALYTICS_LOG)} />
        <NavigationLink label={content.logs.title} onPress={() => navigation.navigate(Screen.APP_LOG)} />
        <NavigationLink label={content.requestLog.title} onPress={() => navigation.navigate(Screen.REQUEST_LOG)} />
      </Section>
      {state.loggedIn ? (
        <Section title={content.debug.looks}>
          <NavigationLink
            label={content.debug.wellnessDemo}
            onPress={() => navigation.navigate(Screen.WELLNESS_DEMO)}
          />
        </Section>
      ) : null}
      <Section title={content.recordAndPlay.title}>
        <RecordAndPlay />
      </Section>
    </FeatureFlags>
  );
}
