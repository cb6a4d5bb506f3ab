import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Icon, type Language } from '@core/models';
import { Field, NavigationLink, Radio, ScrollView, Text, Touchable } from '@ui';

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

  return (
    <SafeAreaView edges={['bottom']} style={styles.container}>
      <ScrollView>
        <Text h1 role="heading">
          {labels.appLanguageTitle}
        </Text>
        <Field>
          <Radio<Language>
            accessibilityLabel={labels.appLanguageTitle}
            items={[
              { label: labels.english, value: 'EN' },
              { label: labels.spanish, value: 'ES' },
            ]}
            onValueChange={onLanguageChange}
            value={language}
          />
        </Field>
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
