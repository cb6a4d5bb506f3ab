/*
 * Ties the names of the benefits pictures to icon drawings, so screens ask for a picture by name
 * and do not import the icon set themselves.
 */
import Apple from 'lucide-react-native/icons/apple';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import HouseHeart from 'lucide-react-native/icons/house-heart';
import PillBottle from 'lucide-react-native/icons/pill-bottle';
import Puzzle from 'lucide-react-native/icons/puzzle';
import TextSearch from 'lucide-react-native/icons/text-search';
import type { ComponentProps } from 'react';

import { createIcon, Illustration } from '@ui';

export enum BenefitsIllustrationAsset {
  APPLE_ICON = 'APPLE_ICON',
  CARE_HOME_ICON = 'CARE_HOME_ICON',
  FIND_ICON = 'FIND_ICON',
  HEART_PULSE_ICON = 'HEART_PULSE_ICON',
  INTEGRATION_ICON = 'INTEGRATION_ICON',
  PHARMACY_ICON = 'PHARMACY_ICON',
}

/**
 * The keys must equal the enum's string values, because the lookup uses the value itself. A new
 * enum member needs a drawing here under the same string.
 */
const drawings = {
  APPLE_ICON: Apple,
  CARE_HOME_ICON: HouseHeart,
  FIND_ICON: TextSearch,
  HEART_PULSE_ICON: HeartPulse,
  INTEGRATION_ICON: Puzzle,
  PHARMACY_ICON: PillBottle,
};

export const getBenefitsIllustrationSource = (name: BenefitsIllustrationAsset) => createIcon(drawings[name]);

export function getIllustration(
  name: BenefitsIllustrationAsset,
  props?: Pick<ComponentProps<typeof Illustration>, 'style' | 'width'>,
) {
  // props may be left out, since spreading undefined adds nothing; its type admits just style and
  // width, so callers cannot replace the icon.
  return <Illustration icon={getBenefitsIllustrationSource(name)} {...props} />;
}
