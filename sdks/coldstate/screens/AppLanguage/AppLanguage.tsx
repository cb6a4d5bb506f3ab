/*
 * Lets the user pick the app language, open a sheet for other languages and go on to sign in.
 * State and handlers come from `useAppLanguage`; the component only lays them out. The sheet link
 * and the sign-in bar appear independently, the first by feature flag, the second while the app is
 * available. The bar stands outside the scroll view, so it stays in place while the choices
 * scroll.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon } from '@core/models';
import { LanguageChoice, NavigationLink, ScrollView, Text, Touchable } from '@ui';

import { useAppLanguage } from './useAppLanguage';

export function AppLanguage() {
  const {
    canSignIn,
    getIcon,
    labels,
    language,
    onLanguageChange,
    onOpenBabelSheetPress,
    onSignInButtonPress,
    showBabelSheet,
    styles,
  } = useAppLanguage();

  // Only the bottom inset is applied, which keeps the sign-in bar above the system's gesture area.
  return (
    <SafeAreaView edges={['bottom']} style={styles.container}>
      <ScrollView>
        <LanguageChoice labels={labels} onChange={onLanguageChange} title={labels.appLanguageTitle} value={language} />
        {showBabelSheet && (
          <>
            <Text caption>{labels.support}</Text>
            <NavigationLink external label={labels.anotherLanguage} onPress={onOpenBabelSheetPress} />
          </>
        )}
      </ScrollView>
      {canSignIn && (
        <Touchable onPress={onSignInButtonPress} style={styles.signIn} testID="coldState.appLanguage.signIn">
          {getIcon(Icon.LOCK, { style: styles.signInIcon })}
          <View style={styles.signInLabels}>
            <Text h3 style={styles.signInTitle}>
              {labels.signIn}
            </Text>
            <Text caption>{labels.continue}</Text>
          </View>
          {getIcon(Icon.ANGLE_RIGHT, { style: styles.signInIcon })}
        </Touchable>
      )}
    </SafeAreaView>
  );
}
