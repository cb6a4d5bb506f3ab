/*
 * Supplies two answers about the essential extras: the texts that describe each one, and the
 * contract's terms for choosing among them. The two are tied by benefit type and name the same
 * four, in the same order. An extra added to the contract needs a description as well, or there
 * would be nothing to show for it.
 */
import { BenefitType, MedicareBenefitType } from '../services/types';
import type { AllEssentialExtrasResponse, ContractEssentialExtrasResponse } from '../services/wire';
import type { Say } from './plan';

export function allExtras(say: Say): AllEssentialExtrasResponse {
  // Amounts and distances are part of the sentences, so a change to one has to be made in both
  // languages. Optional parts appear on single entries: only transportation names a vendor, and
  // only the groceries are marked with isSsbci.
  return {
    benefits: [
      {
        benefitType: BenefitType.TRANSPORTATION,
        desc: say(
          'Up to 60 one-way trips a year to medical visits and pharmacies.',
          'Hasta 60 viajes de ida al año a citas médicas y farmacias.',
        ),
        details: [
          say('Each trip can be up to 60 miles.', 'Cada viaje puede ser de hasta 60 millas.'),
          say('One companion can ride with you.', 'Puede viajar con usted un acompañante.'),
        ],
        name: say('Transportation', 'Transporte'),
        vendorInfo: { memberServicesPhone: '844-555-0172', url: 'https://rides.example', vendorName: 'CareRide' },
      },
      {
        benefitType: BenefitType.HEALTHY_GROCERIES,
        desc: say(
          '$50 a month for healthy food at participating stores.',
          '$50 al mes para alimentos saludables en tiendas participantes.',
        ),
        details: [
          say(
            'The amount is loaded on your benefits card on the first of the month.',
            'El monto se carga en su tarjeta de beneficios el primer día del mes.',
          ),
        ],
        isSsbci: true,
        name: say('Healthy Groceries', 'Alimentos saludables'),
      },
      {
        benefitType: BenefitType.ASSISTIVE_DEVICES,
        desc: say(
          '$500 a year for handrails, shower stools and other safety items.',
          '$500 al año para pasamanos, bancos de ducha y otros artículos de seguridad.',
        ),
        details: [
          say(
            'Order online or by phone. Shipping is free.',
            'Haga su pedido en línea o por teléfono. El envío es gratis.',
          ),
        ],
        name: say('Assistive Devices', 'Dispositivos de asistencia'),
      },
      {
        benefitType: BenefitType.FLEX_ACCOUNT,
        desc: say(
          '$500 a year toward dental, vision and hearing costs.',
          '$500 al año para gastos dentales, de la vista y de audición.',
        ),
        details: [
          say('Unused amounts end with the plan year.', 'Los montos no usados vencen al terminar el año del plan.'),
        ],
        name: say('Flex Account', 'Cuenta flexible'),
      },
    ],
  };
}

/**
 * A constant and not a function of say, because it holds no text in a language. The member may
 * pick one of the four extras.
 */
export const contractExtras: ContractEssentialExtrasResponse = {
  benefitTypes: [
    BenefitType.TRANSPORTATION,
    BenefitType.HEALTHY_GROCERIES,
    BenefitType.ASSISTIVE_DEVICES,
    BenefitType.FLEX_ACCOUNT,
  ],
  maxSelections: 1,
  programNm: MedicareBenefitType.ESSENTIAL_EXTRAS,
};
