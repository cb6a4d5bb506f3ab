/*
 * Draws one row of earned rewards, with the title and date on the left, the value on the right and
 * a line below.
 */
import { BodyCopy, FootNote, HorizontalRule } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';

interface ActivityCardProps {
  /** Under the title; without one the activity is called complete. */
  date?: string;
  /**
   * Left out when undefined or empty, and so is the value. A value of "0" is a string that isn't
   * empty, so it is drawn.
   */
  title?: string;
  value?: string;
}

/** Something that has earned the member money or points. */
export function ActivityCard({ date, title, value }: ActivityCardProps) {
  // The date gives way to the completed text only when it is undefined; an empty string would
  // leave the line blank.
  const { card: styles } = useStyles().earnRewards;
  const { complete } = useContent().rewards.cashIncentives;
  return (
    <View>
      <View style={styles.rootContainer}>
        <View style={styles.leftContentContainer}>
          {title ? <BodyCopy styleOverrides={{ bodyCopy: styles.titleText }}>{title}</BodyCopy> : null}
          <FootNote styleOverrides={{ footNote: styles.dateText }}>{date ?? complete}</FootNote>
        </View>
        {value ? <BodyCopy styleOverrides={{ bodyCopy: styles.rightContentText }}>{value}</BodyCopy> : null}
      </View>
      <HorizontalRule styleOverrides={{ horizontalRule: styles.horizontalRule }} />
    </View>
  );
}
