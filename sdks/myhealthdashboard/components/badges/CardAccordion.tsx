/*
 * Draws a card that opens and closes, with an optional picture beside its label. The hook adds the
 * area's arrow icons to the themed accordion styles, and the component passes the result on.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { useMemo } from 'react';
import { View } from 'react-native';

import { Icon, type IconProps } from '@core/models';
import { deepmerge } from '@core/utils';
import { Accordion, Card } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface CardAccordionProps {
  children?: ReactNode;
  expanded?: boolean;
  illustrationName?: string;
  label: string;
  /**
   * Goes to the outer view, so that a caller can get hold of the whole card and not just its
   * content.
   */
  ref?: Ref<ComponentRef<typeof View>>;
}

function useCardAccordion() {
  const { getIcon, getIllustration, styles } = useMyHealthDashboardContext('cardAccordion');
  // Memoized because the merge creates new icon functions each time; they stay the same until
  // `getIcon` or the sheet changes.
  const accordionStyleOverrides = useMemo(
    () =>
      deepmerge(styles.accordion, {
        // Points down while closed; the `expanded` entry replaces it with the upward arrow.
        Icon: (props: IconProps) => getIcon(Icon.ANGLE_DOWN, props),
        expanded: { Icon: (props: IconProps) => getIcon(Icon.ANGLE_UP, props) },
      }),
    [getIcon, styles.accordion],
  );
  return { accordionStyleOverrides, getIllustration, styles };
}

export function CardAccordion({ children, expanded = false, illustrationName, label, ref }: CardAccordionProps) {
  const { accordionStyleOverrides, getIllustration, styles } = useCardAccordion();

  return (
    <View ref={ref}>
      <Card styles={styles.card}>
        <Accordion
          accessoryStart={illustrationName ? ({ style }) => getIllustration(illustrationName, { style }) : undefined}
          expanded={expanded}
          label={label}
          styles={accordionStyleOverrides}
        >
          {children}
        </Accordion>
      </Card>
    </View>
  );
}
