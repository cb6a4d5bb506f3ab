import { useLayoutEffect } from 'react';

import { Icon } from '@core/models';
import { Touchable } from '@ui';

import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface SearchAnalytics {
  data?: Record<string, string>;
  tag: string;
}

/** Puts the way to the search into the screen's header. */
export function useHealthNewsHeaderSearchButton({ analytics: { data, tag } }: { analytics: SearchAnalytics }) {
  const { content, getIcon, metrics, navigation, styles } = useMyHealthDashboardContext('healthNewsHeaderSearchButton');
  // As text, so that equal data in a new object does not set the header again.
  const details = JSON.stringify(data ?? {});

  useLayoutEffect(() => {
    const onPress = () => {
      navigation.navigate(Screen.HEALTH_NEWS_SEARCH);
      metrics.trackAction(tag, JSON.parse(details));
    };
    navigation.setOptions({
      headerRight: () => (
        <Touchable
          aria-label={content.accessibilityLabel}
          onPress={onPress}
          style={styles.button}
          testID="healthNews.headerSearch"
        >
          {getIcon(Icon.SEARCH_1, { style: styles.headerIcon })}
        </Touchable>
      ),
    });
  }, [content, details, getIcon, metrics, navigation, styles, tag]);
}
