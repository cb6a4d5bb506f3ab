/*
 * Turns an illustration name into an icon element. The icon components are created once at module
 * load and looked up by name at render, so card data can carry a plain string and leave the
 * drawing to the card.
 */
import Ambulance from 'lucide-react-native/icons/ambulance';
import Brain from 'lucide-react-native/icons/brain';
import ContactRound from 'lucide-react-native/icons/contact-round';
import MonitorSmartphone from 'lucide-react-native/icons/monitor-smartphone';
import Stethoscope from 'lucide-react-native/icons/stethoscope';
import Video from 'lucide-react-native/icons/video';

import { createIcon, type IconProps } from '@ui';

export enum CareIllustration {
  CARE_TEAM = 'CARE_TEAM',
  FIND_CARE = 'FIND_CARE',
  HEADWAY_VIRTUAL_CARE = 'HEADWAY_VIRTUAL_CARE',
  PELLORA_ONLINE = 'PELLORA_ONLINE',
  URGENT_CARE = 'URGENT_CARE',
  VIRTUAL_CARE = 'VIRTUAL_CARE',
}

/**
 * The keys match the enum's string values, which is what lets a CareIllustration index this
 * object.
 */
const drawings = {
  CARE_TEAM: createIcon(ContactRound),
  FIND_CARE: createIcon(Stethoscope),
  HEADWAY_VIRTUAL_CARE: createIcon(Brain),
  PELLORA_ONLINE: createIcon(Video),
  URGENT_CARE: createIcon(Ambulance),
  VIRTUAL_CARE: createIcon(MonitorSmartphone),
};

export function getIllustration(name: CareIllustration, props?: IconProps) {
  const Drawing = drawings[name];
  // The props come after the fill, so a caller's own fill wins over the current color.
  return <Drawing fill="currentColor" {...props} />;
}
