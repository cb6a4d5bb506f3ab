import type { ComponentType, ReactElement } from 'react';

import { EncircledHeart, FamilyWithHeart, ViewOfflineIdCard, type IllustrationProps } from './loginDrawings';

export enum AuthIllustrationAsset {
  ENCIRCLED_HEART = 'ENCIRCLED_HEART',
  FAMILY_WITH_HEART = 'FAMILY_WITH_HEART',
  VIEW_OFFLINE_IDCARD = 'VIEW_OFFLINE_IDCARD',
}

export type GetAuthIllustration = (asset: AuthIllustrationAsset, props?: IllustrationProps) => ReactElement;

const DRAWINGS: Record<AuthIllustrationAsset, ComponentType<IllustrationProps>> = {
  ENCIRCLED_HEART: EncircledHeart,
  FAMILY_WITH_HEART: FamilyWithHeart,
  VIEW_OFFLINE_IDCARD: ViewOfflineIdCard,
};

export const getAuthIllustration: GetAuthIllustration = (asset, props) => {
  const Drawing = DRAWINGS[asset];
  return <Drawing {...props} />;
};
