import { BodyCopy, H3 } from '@components';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import type { ProgramHoursLabel } from '../data/types';

interface HoursProps {
  hours: ProgramHoursLabel[];
  /** In place of the hours, when there are none. */
  notAvailable?: string;
}

export function Hours({ hours, notAvailable }: HoursProps) {
  const { hoursContainer } = useStyles().programs.programHours;
  if (hours.length === 0) return notAvailable ? <BodyCopy>{notAvailable}</BodyCopy> : null;
  return hours.map(({ lblDays, lblHours }) => (
    <View accessible key={lblDays + lblHours} style={hoursContainer}>
      <BodyCopy>{lblDays}</BodyCopy>
      {lblHours ? <BodyCopy>{lblHours}</BodyCopy> : null}
    </View>
  ));
}

/** When a program can be reached in one way, and the button for that. */
export function ProgramHours({ children, title, ...hours }: HoursProps & { children?: ReactNode; title: string }) {
  const styles = useStyles().programs.programHours;
  return (
    <View style={styles.rootContainer}>
      <H3>{title}</H3>
      <Hours {...hours} />
      {children ? <View style={styles.buttonContainer}>{children}</View> : null}
    </View>
  );
}
