import { z } from 'zod';

import { isNotFutureDate, validZipCode } from '@core/validators';

import { isValidCurrency } from '../../components/Form/rules';
import type { ClaimsContent } from '../../content';
import { type ClaimKind, hasPrescriber, sumOf } from './medicalClaimValues';

export function getMedicalClaimInformationValidationSchema(content: ClaimsContent, kind: ClaimKind) {
  const { purchaseOrRental, validationErrors: errors } = content.onlineClaimsSubmissionMedicalClaimInfo;
  const anything = z.string();
  const required = anything.min(1, content.claimForm.required);
  // Next may be pressed while a field still has the focus, so leaving it has not tidied its text.
  const code = anything.trim().toUpperCase();
  const onlyWhen = (applies: boolean, rule: z.ZodString) => (applies ? rule : anything);

  const amount = anything.refine((text) => isValidCurrency(text), errors.amount);
  const npi = anything.regex(/^(\d{10})?$/, errors.npi);
  // The form shows an alert for a date that lies ahead, and for a choice that is still open.
  const saidByAlert = { error: () => '' };
  const pastDate = required.refine((text) => text === '' || isNotFutureDate(text), saidByAlert);
  const address = (applies: boolean) =>
    z.object({
      city: onlyWhen(applies, required),
      state: onlyWhen(applies, required),
      streetAddress1: onlyWhen(applies, required),
      streetAddress2: anything,
      zipCode: onlyWhen(applies, required.refine(validZipCode, errors.zipCode)),
    });

  const line = z.object({
    billAmount: amount,
    fromDate: pastDate,
    modifierCode: code.regex(/^([A-Z0-9]{2}(, ?[A-Z0-9]{2})*)?$/, errors.modifier),
    nationalDrugCode: onlyWhen(kind.isSpecialtyRx, required),
    placeOfServiceCode: anything.min(1, errors.serviceLocation),
    procedureCode: code.regex(/^[A-Z0-9]{5}$/, errors.procedureCode),
    purchaseOrRental: onlyWhen(
      kind.isDurableMedicalEquipment,
      anything.refine((chosen) => purchaseOrRental.options.some(({ value }) => value === chosen), saidByAlert),
    ),
    unitOfOccurance: anything.regex(/^0*[1-9]\d*$/, errors.number),
  });

  return (
    z
      .object({
        address: address(true),
        diagnosisCode: code.min(1, content.claimForm.required),
        npi,
        prescriberName: onlyWhen(hasPrescriber(kind), required),
        prescriberNpi: onlyWhen(hasPrescriber(kind), npi.min(1, content.claimForm.required)),
        procedure: z.array(line),
        providerName: required,
        retailOrShippingAddress: address(kind.addressKey !== undefined),
        serviceDate: pastDate,
        serviceProviderName: anything,
        serviceProviderNpi: onlyWhen(!hasPrescriber(kind), npi),
        taxId: anything.regex(/^\d{9}$/, errors.taxId),
        totalAmount: amount,
      })
      // The submission sends the sum of the lines, so any other total would be dropped without a word.
      .refine(({ procedure, totalAmount }) => Number(totalAmount) === Number(sumOf(procedure)), {
        message: errors.total,
        path: ['totalAmount'],
      })
  );
}

export function onlineClaimsSubmissionOtherServiceLocationValidationSchema() {
  return z.object({ otherServiceLocation: z.string().regex(/^(?:[1-9]|[1-9][0-9]|0[1-9])$/, '') });
}
