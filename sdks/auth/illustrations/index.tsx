/*
 * Turns an asset name into a drawn element, so that screens need no import of the single drawings.
 * The name picks an entry from a lazy table, and the component found there is rendered with the
 * caller's props.
 */
import type { ComponentType, ReactElement } from 'react';

import { lazyParts } from '@core/utils';
import { ExampleIdCard } from '@ui';

import { ActivationCodeCard, EmailAddressCard, EmployeeIdCard, MemberIdCard, StudentIdCard } from './cardDrawings';
import { EncircledHeart, FamilyWithHeart, ViewOfflineIdCard, type IllustrationProps } from './loginDrawings';

/**
 * A new member also needs an entry in `drawings`: its `Record` type makes the compiler reject a
 * missing one.
 */
export enum AuthIllustrationAsset {
  ACTIVATION_CODECARD = 'ACTIVATION_CODECARD',
  EMAIL_ADDRESSCARD = 'EMAIL_ADDRESSCARD',
  EMPLOYEE_IDCARD = 'EMPLOYEE_IDCARD',
  EXAMPLE_IDCARD = 'EXAMPLE_IDCARD',
  MEMBER_IDCARD = 'MEMBER_IDCARD',
  STUDENT_IDCARD = 'STUDENT_IDCARD',
  ENCIRCLED_HEART = 'ENCIRCLED_HEART',
  FAMILY_WITH_HEART = 'FAMILY_WITH_HEART',
  VIEW_OFFLINE_IDCARD = 'VIEW_OFFLINE_IDCARD',
}

export type GetAuthIllustration = (asset: AuthIllustrationAsset, props?: IllustrationProps) => ReactElement;

/** The login screen has only one of them, and waits for no other. */
const drawings = lazyParts<Record<AuthIllustrationAsset, ComponentType<IllustrationProps>>>({
  // The plain keys match because each enum member's value is the same as its name.
  ACTIVATION_CODECARD: () => ActivationCodeCard,
  EMAIL_ADDRESSCARD: () => EmailAddressCard,
  EMPLOYEE_IDCARD: () => EmployeeIdCard,
  EXAMPLE_IDCARD: () => ExampleIdCard,
  MEMBER_IDCARD: () => MemberIdCard,
  STUDENT_IDCARD: () => StudentIdCard,
  ENCIRCLED_HEART: () => EncircledHeart,
  FAMILY_WITH_HEART: () => FamilyWithHeart,
  VIEW_OFFLINE_IDCARD: () => ViewOfflineIdCard,
});

export const getIllustration: GetAuthIllustration = (asset, props) => {
  // The capital letter is needed: JSX would take a lowercase name for a built-in element. Omitted
  // `props` spread to nothing.
  const Drawing = drawings[asset];
  return <Drawing {...props} />;
};
