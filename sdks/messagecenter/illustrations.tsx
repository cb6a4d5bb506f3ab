import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import ListChecks from 'lucide-react-native/icons/list-checks';
import Pill from 'lucide-react-native/icons/pill';

import { createIcon, type IconProps } from '@ui';

const illustrations = {
  findCare: createIcon(CalendarCheck),
  medication: createIcon(Pill),
  preventiveCare: createIcon(ListChecks),
};

export type IllustrationName = keyof typeof illustrations;

export function getIllustration(name: IllustrationName, props?: IconProps) {
  const Drawing = illustrations[name];
  return <Drawing fill="currentColor" {...props} />;
}
