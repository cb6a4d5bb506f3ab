/*
 * Defines landing links as compact tuples, in one table per group. The entries hold content keys
 * instead of wording, so the tables do not depend on the language.
 */
import { AppUrl, Icon } from '@core/models';

import type { PharmacyContent } from '../../content';

type TextKey = keyof PharmacyContent['pharmacyLanding'];

/**
 * Position gives each element its meaning, and the tuple labels have no effect at runtime. Both
 * `label` and `subtitle` are text keys, so swapping them would still compile.
 */
export type LandingLink = [id: string, icon: Icon, path: AppUrl, label: TextKey, subtitle?: TextKey];

/**
 * These entries stop after `label`, which the optional last element allows.
 */
export const ACTION_LINKS: LandingLink[] = [
  ['yourPrescriptionLink', Icon.PHARMACIST, AppUrl.PRESCRIPTIONS, 'yourPrescription'],
  ['pharmacySpecialistCall', Icon.PRESCRIPTION_PILL_BOTTLE, AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT, 'scheduledCall'],
];

export const MANAGE_LINKS: LandingLink[] = [
  ['autoRefillLink', Icon.PHARMACIST, AppUrl.AUTOMATIC_REFILL_RENEW, 'autoRefill', 'reviewMedications'],
  ['findPharmacy', Icon.SEARCH_1, AppUrl.FIND_PHARMACY, 'findPharmacy', 'locatePharmacy'],
  ['coveredMedications', Icon.PILL, AppUrl.PRICE_A_MEDICATION, 'medication', 'searchYourPlan'],
  ['medicationReminder', Icon.ALARM_CLOCK, AppUrl.PLAN_NOTIFICATIONS, 'medicationReminder', 'medReminder'],
];

export const MORE_LINKS: LandingLink[] = [
  ['authorizationLink', Icon.ALARM_CLOCK, AppUrl.PRIOR_AUTHORIZATION, 'authorization', 'authorizationRequest'],
  ['submitFormLink', Icon.DOCUMENTS, AppUrl.FORMS, 'submitForm', 'formInfo'],
  ['questionsLink', Icon.SEARCH_1, AppUrl.CONTACT_US, 'question', 'contactTeam'],
];
