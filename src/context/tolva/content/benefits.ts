import { body, bullets, h5, phone, type Translate } from '@core/content';
import type { ContentBlock } from '@core/models';
import { BENEFITS_TAGS } from '@sdks/benefits/contract';

import type { ContentOverrideBlock } from '../../shared/content/mergeContentOverrides';

interface StaticBenefits {
  dental?: ContentBlock[];
  planDocuments?: ContentBlock[];
  planLink?: string;
  transportation?: ContentBlock[];
  vision?: ContentBlock[];
}

/** The benefit pages of a state or plan. A page that is left out stays the line's. */
export function benefitsStatic({ dental, transportation, vision, ...documents }: StaticBenefits): ContentOverrideBlock {
  return {
    benefitsStatic: {
      ...documents,
      ...(dental && { dentalBenefits: { dentalBenefitsContent: dental } }),
      ...(transportation && { transportationBenefits: { transportationBenefitsContent: transportation } }),
      ...(vision && { visionBenefits: { visionBenefitsContent: vision } }),
    },
  };
}

/** Whom a plan serves decides what its dental and vision pages list. */
export type Audience = 'adults' | 'children' | 'families' | 'longTermCare';

const list = (items: string[]) => bullets(...items.map((item) => body(item)));

const seeHandbook = (t: Translate) =>
  body(
    t(
      'Some services have limits or need approval first. Your member handbook has the details.',
      'Algunos servicios tienen límites o requieren aprobación previa. Encontrará los detalles en su manual del miembro.',
    ),
  );

export function dentalBenefits(t: Translate, audience: Audience): ContentBlock[] {
  const sealants = t('Fluoride and sealants for children', 'Flúor y selladores para niños');
  const dentures = t('Dentures and repairs', 'Dentaduras postizas y reparaciones');
  const extras = {
    adults: [t('Root canals and crowns, when needed', 'Tratamientos de conducto y coronas, cuando sean necesarios')],
    children: [sealants, t('Braces, when medically needed', 'Ortodoncia, cuando sea médicamente necesaria')],
    families: [sealants],
    longTermCare: [dentures],
  };
  return [
    body(
      t(
        'Healthy teeth are part of a healthy body. You do not need a referral to see a dentist in your plan.',
        'Los dientes sanos son parte de un cuerpo sano. No necesita un referido para ver a un dentista de su plan.',
      ),
    ),
    h5(t("What's covered", 'Qué está cubierto')),
    list([
      t('Checkups and cleanings twice a year', 'Revisiones y limpiezas dos veces al año'),
      t('X-rays, fillings and extractions', 'Radiografías, empastes y extracciones'),
      ...extras[audience],
      t('Emergency dental care', 'Atención dental de emergencia'),
    ]),
    seeHandbook(t),
  ];
}

export function visionBenefits(t: Translate, audience: Audience): ContentBlock[] {
  const yearly = t('Glasses every year for children', 'Anteojos cada año para niños');
  const everyOtherYear = t('Glasses every two years for adults', 'Anteojos cada dos años para adultos');
  const extras = {
    adults: [everyOtherYear],
    children: [yearly],
    families: [yearly, everyOtherYear],
    longTermCare: [everyOtherYear, t('Low-vision aids', 'Ayudas para la baja visión')],
  };
  return [
    body(
      t(
        'Regular eye exams find problems early. You do not need a referral to see an eye doctor in your plan.',
        'Los exámenes de la vista periódicos detectan los problemas a tiempo. No necesita un referido para ver a un oculista de su plan.',
      ),
    ),
    h5(t("What's covered", 'Qué está cubierto')),
    list([
      t('A routine eye exam', 'Un examen de la vista de rutina'),
      ...extras[audience],
      t('Contact lenses, when medically needed', 'Lentes de contacto, cuando sean médicamente necesarios'),
    ]),
    seeHandbook(t),
  ];
}

const rideLine = (number: string) => phone(number, BENEFITS_TAGS.ACTIONS.BENEFITS_TRANSPORTATION_PHONE_NUMBER_LINK);

const freeRides = (t: Translate) => [
  body(
    t(
      'If you have no way to get to the doctor, you can get a free ride to and from your visit.',
      'Si no tiene cómo llegar al médico, puede obtener transporte gratuito de ida y vuelta.',
    ),
  ),
  h5(t('Scheduling a ride', 'Cómo programar un viaje')),
];

export const transportationBenefits = (t: Translate, number: string, ...notes: string[]): ContentBlock[] => [
  ...freeRides(t),
  body(
    t(
      'Call ${phoneNumber} (TTY 711) at least two business days before your visit. Have your ID card and the address ready.',
      'Llame al ${phoneNumber} (TTY 711) al menos dos días hábiles antes de su cita. Tenga a mano su tarjeta de identificación y la dirección.',
    ),
    { phoneNumber: rideLine(number) },
  ),
  ...notes.map((note) => body(note)),
];

export const nyTransportationBenefits = (t: Translate): ContentBlock[] => [
  ...freeRides(t),
  body(
    t(
      'Metro Care Rides or Upstate Medical Transit arranges your ride. Call at least three days before your visit.',
      'Metro Care Rides o Upstate Medical Transit organizan su viaje. Llame al menos tres días antes de su cita.',
    ),
  ),
  bullets(
    body(
      t(
        'New York City, Nassau and Suffolk counties: ${phoneNumber}',
        'Ciudad de Nueva York y condados de Nassau y Suffolk: ${phoneNumber}',
      ),
      { phoneNumber: rideLine('844-555-0141') },
    ),
    body(t('All other counties: ${phoneNumber}', 'Todos los demás condados: ${phoneNumber}'), {
      phoneNumber: rideLine('844-555-0142'),
    }),
  ),
  h5(t('Nonmedical transportation for MLTC members', 'Transporte no médico para miembros de MLTC')),
  body(
    t(
      'Ask three days ahead, or ten days ahead if you would like a transit card.',
      'Solicítelo con tres días de anticipación, o con diez si prefiere una tarjeta de transporte público.',
    ),
  ),
  body(
    t(
      'Call ${phoneNumber} (TTY 711) to book. If your ride is late, call ${ridePhoneNumber}.',
      'Llame al ${phoneNumber} (TTY 711) para reservar. Si su transporte se retrasa, llame al ${ridePhoneNumber}.',
    ),
    { phoneNumber: rideLine('844-555-0143'), ridePhoneNumber: rideLine('844-555-0144') },
  ),
];
