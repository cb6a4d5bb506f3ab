/*
 * Holds the rules about message subjects: which are offered, what they are called, what lies below
 * them and which are dealt with elsewhere in the app. Names and redirections are looked up by the
 * id that `mapCategoryToSubjectID` returns, so that several back-end categories can share one
 * entry.
 */
import { checkAccess, type Features } from '@core/features';
import { MessageCenter } from '@core/models';

import type { MessageCenterContent } from '../../content';
import type { RedirectionDrawerContent } from '../../content/compose';
import { MessageCenterFeatures, type Subject } from '../../contract';

const { getSubcategories, MessageSubjectID: Id } = MessageCenter;

const SHARED_SUBJECTS = [
  Id.AUTHORIZATION_INQUIRY,
  Id.BENEFIT_INQUIRY,
  Id.ID_CARD_REQUEST,
  Id.ENROLLMENT_STATUS,
  Id.PCP_CHANGE_REQUEST,
  Id.PROVIDER_SEARCH,
];

const VIRTUAL_CARE_SUBJECTS: string[] = [
  Id.VIRTUAL_CARE_INTERACTION_WITH_MY_DOCTOR,
  Id.VIRTUAL_CARE_PAYMENT_SUPPORT,
  Id.VIRTUAL_CARE_PHARMACY_SUPPORT,
  Id.VIRTUAL_CARE_TECHNICAL_SUPPORT,
];

/** The subject that a back-end category stands for: some subjects list several category ids. */
export function mapCategoryToSubjectID(categoryId: string): string {
  // The whole comma-separated id is returned, not the matching part. If two entries listed the
  // same category, the later one would win; an unlisted category stands for itself.
  return SHARED_SUBJECTS.findLast((id) => id.split(',').includes(categoryId)) ?? categoryId;
}

/**
 * Accepts the subject's own id as well as the shared one it maps to; an undefined subject never
 * matches, even against an undefined id.
 */
export const isSubject = (subject: Subject | undefined, id: string | undefined) =>
  subject !== undefined && (subject.id === id || mapCategoryToSubjectID(subject.id) === id);

export function getSubjectName({ id, name }: Subject, { messageSubjects }: MessageCenterContent): string {
  return messageSubjects[mapCategoryToSubjectID(id)] ?? name;
}

export function subjectToSelectItems(subjects: Subject[], content: MessageCenterContent) {
  return subjects.map((subject) => ({ label: getSubjectName(subject, content), value: subject.id }));
}

export function getOfferedSubjects(subjects: Subject[], features: Features<MessageCenterFeatures>): Subject[] {
  const hasVirtualCare = features.isEnabled(MessageCenterFeatures.VIRTUAL_PRIMARY_CARE_ACCESS);
  return subjects.filter(({ id }) => hasVirtualCare || !VIRTUAL_CARE_SUBJECTS.includes(id));
}

/** The back end's subcategories, or else the ones that the app knows for this subject. */
export function getChildren({ children, id }: Subject, { messageSubjects }: MessageCenterContent): Subject[] {
  // The known list may contain the subject itself, which is left out. An empty list from the back
  // end is kept as it is and means no children.
  const known: string[] = getSubcategories(id);
  return (
    children ??
    known.filter((child) => child !== id).map((child) => ({ id: child, name: messageSubjects[child] ?? '' }))
  );
}

export interface SubjectRedirection extends RedirectionDrawerContent {
  /** The member has nowhere in the app to go for this subject. */
  isUnsupported: boolean;
}

/** Where a subject is dealt with, if not in a message. `canOpen` tells whether the app has a destination. */
export function getRedirection(
  categoryId: string,
  { idCardNotSupported, messageCenterRedirection, unsupported }: MessageCenterContent['compose'],
  features: Features<MessageCenterFeatures>,
  canOpen: (destination: string) => boolean,
): SubjectRedirection | undefined {
  const entry = messageCenterRedirection.find(({ categoryIds }) =>
    categoryIds.includes(mapCategoryToSubjectID(categoryId)),
  );
  if (!entry) return undefined;

  const { destination, feature, rule } = entry;
  // A rule takes the place of the feature test, and an entry with neither is open to everyone.
  const isAllowed = rule ? checkAccess(rule, [...features.enabledFeatures]) : !feature || features.isEnabled(feature);
  if (isAllowed && canOpen(destination)) return { ...entry, isUnsupported: false };
  // Reached both when access is denied and when the app cannot open the destination. ID cards have
  // their own text, and the drawer's destination now comes from this content instead of from the
  // entry.
  return { ...(feature === MessageCenterFeatures.IDCARD ? idCardNotSupported : unsupported), isUnsupported: true };
}
