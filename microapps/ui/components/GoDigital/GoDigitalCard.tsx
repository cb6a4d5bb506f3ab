/*
 * Fills a horizontal card with a title, a subtitle and one text button, in the green alert colors
 * of the theme. Texts come from the caller or from the kit's content, and the press and its
 * analytics are handed on to the button. It keeps no state.
 */
import { type ReactNode, useMemo } from 'react';

import type { ActionAnalytics } from '../../analytics';
import { useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';
import { HorizontalCard } from '../Card/HorizontalCard';

export interface GoDigitalCardProps extends Pick<ActionAnalytics, 'analytics'> {
  /** In place of all the kit's texts. */
  content?: { button: string; subtitle?: string; title: string };
  onPress: () => void;
  /** In place of the content's subtitle. */
  subtitle?: ReactNode;
  testID?: string;
}

/** Invites the member to go without paper. */
export function GoDigitalCard({ analytics, content: ownContent, onPress, subtitle, testID }: GoDigitalCardProps) {
  const { colors } = useComponentsTheme();
  const kitTexts = useComponentsContent('goDigitalCard');
  // The caller's texts replace the kit's as a whole and are not merged: own texts without a
  // subtitle leave the card without one, unless the `subtitle` prop gives it.
  const content = ownContent ?? kitTexts;
  // Memoized so that the card gets the same object until the theme's colors change; the button's
  // tokens below are kept the same way.
  const tokens = useMemo(
    () => ({
      outlined: {
        backgroundColor: colors['Extended Colors/Alert/Green Container'],
        borderColor: colors['Extended Colors/Alert/Green'],
      },
    }),
    [colors],
  );
  const buttonTokens = useMemo(
    () => ({ text: { labelColor: colors['Extended Colors/Alert/On Green Container'] } }),
    [colors],
  );
  // Test IDs of the parts derive from the card's: `home` gives `home.card`, `home.title`,
  // `home.subtitle` and `home.button`. Without one, the parts get none either.
  return (
    <HorizontalCard testID={testID && `${testID}.card`} tokens={tokens} variant="outlined">
      <HorizontalCard.Content
        buttons={[
          {
            analytics,
            icon: 'arrow-right',
            iconRight: true,
            label: content.button,
            onPress,
            testID: testID && `${testID}.button`,
            tokens: buttonTokens,
            variant: 'text',
          },
        ]}
        icon="go-digital"
        subtitle={subtitle ?? content.subtitle}
        subtitleTestID={testID && `${testID}.subtitle`}
        title={content.title}
        titleHeading={2}
        titleTestID={testID && `${testID}.title`}
        tokens={{
          avatar: { color: 'Schemes/On Primary', fillColor: 'Extended Colors/Alert/Green' },
          subtitleColor: 'Schemes/On Surface Variant',
          titleColor: 'Schemes/On Surface',
        }}
      />
    </HorizontalCard>
  );
}
