/*
 * Presents the result of a step and has it announced to assistive technology. The kind picks the
 * icon and its color, while the title and texts feed both the announcement and the visible
 * paragraphs.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Text } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';

const ICONS = { attention: Icon.ATTENTION, error: Icon.ERROR, success: Icon.CHECKED };

interface OutcomeProps {
  children?: ReactNode;
  kind: keyof typeof ICONS;
  testID?: string;
  /**
   * False, undefined and empty entries are skipped, so a caller can put conditions in the list.
   * Each text is also its key, so the texts should differ.
   */
  texts: (string | false | undefined)[];
  title: string;
}

/** How a step ended: a large icon over a heading and a few centered paragraphs. */
export function Outcome({ children, kind, testID, texts, title }: OutcomeProps) {
  const { getIcon, styles } = useClaimsContext('submissionOutcome');
  // The title "Sent" with the texts "Thanks" and false is announced as "Sent. Thanks".
  return (
    <View {...useAnnouncement([title, ...texts].filter(Boolean).join('. '))} style={styles.container}>
      {getIcon(ICONS[kind], { style: kind === 'success' ? styles.successIcon : styles.errorIcon })}
      <Text h2 role="heading" style={styles.infoTitle} testID={testID && `${testID}.title`}>
        {title}
      </Text>
      {texts.map((text) =>
        text ? (
          <Text key={text} bodySmall style={styles.infoText} testID={testID && `${testID}.subtitle`}>
            {text}
          </Text>
        ) : null,
      )}
      {children}
    </View>
  );
}
