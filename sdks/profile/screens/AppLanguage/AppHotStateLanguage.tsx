import type { Language } from '@core/models';
import { Field, NavigationLink, Radio, ScrollView, Text } from '@ui';

import { appHotStateLanguageStyles } from './appHotStateLanguageStyles';
import { type AppHotStateLanguageProps, useAppHotStateLanguage } from './useAppHotStateLanguage';

export function AppHotStateLanguage(props: AppHotStateLanguageProps) {
  const { hasBabelSheet, labels, language } = props;
  const { onLanguageChange, onOpenBabelSheetPress, theme } = useAppHotStateLanguage(props);

  return (
    <ScrollView>
      <Text h1 role="heading">
        {labels.title}
      </Text>
      <Field>
        <Radio<Language>
          accessibilityLabel={labels.title}
          items={[
            { label: labels.english, value: 'EN' },
            { label: labels.spanish, value: 'ES' },
          ]}
          onValueChange={onLanguageChange}
          value={language}
        />
      </Field>
      {hasBabelSheet && (
        <>
          <Text bodySmall style={appHotStateLanguageStyles(theme).support}>
            {labels.support}
          </Text>
          <NavigationLink external label={labels.anotherLanguage} onPress={onOpenBabelSheetPress} />
        </>
      )}
    </ScrollView>
  );
}
