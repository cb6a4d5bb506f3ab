import { LanguageChoice, NavigationLink, ScrollView, Text } from '@ui';

import { appHotStateLanguageStyles } from './appHotStateLanguageStyles';
import { type AppHotStateLanguageProps, useAppHotStateLanguage } from './useAppHotStateLanguage';

export function AppHotStateLanguage(props: AppHotStateLanguageProps) {
  const { hasBabelSheet, labels, language } = props;
  const { onLanguageChange, onOpenBabelSheetPress, theme } = useAppHotStateLanguage(props);

  return (
    <ScrollView>
      <LanguageChoice labels={labels} onChange={onLanguageChange} title={labels.title} value={language} />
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
