import { z } from 'zod';

import { digitsOf } from '@core/format';
import { AddressType, EmailType, PhoneType } from '@core/models';
import { addressValidator, validZipCode } from '@core/validators';

import type { ClaimsContent } from '../../content';
import type { ContactInformation, MemberAddress, MemberDemographics } from '../../services/types';

const PHONE_OR_NOTHING = /^([2-9]\d{9})?$/;

export function getContactInformationValidationSchema(content: ClaimsContent) {
  const { errors, invalidEmail, invalidZip, phoneNumberError } =
    content.onlineClaimsSubmittingPatientContactInfo.medical;
  const patientTexts = content.onlineClaimsSubmittingPatientInfo.medical;
  const addressPart = z.string().refine(addressValidator, patientTexts.accessibilityLabels.notSpecialCharsError);
  const phone = z.string().regex(PHONE_OR_NOTHING, phoneNumberError);

  return z.object({
    addressSelected: z.string(),
    alternatePhoneNumber: phone,
    city: addressPart.min(1, errors.city),
    email: z.string().min(1, errors.email).pipe(z.email(invalidEmail)),
    isContactInformationSaved: z.boolean(),
    primaryPhoneNumber: phone.min(1, patientTexts.phoneNumberError),
    state: z.string().min(1, errors.state),
    streetAddress: addressPart.min(1, errors.address),
    zipCode: z.string().min(1, errors.zipCode).refine(validZipCode, invalidZip),
  });
}

export type ContactValues = z.input<ReturnType<typeof getContactInformationValidationSchema>>;

export function toAddressFields({ city = '', state, streetAddress1 = '', zipCode = '' }: MemberAddress = {}) {
  return { city, state: state?.code ?? '', streetAddress: streetAddress1, zipCode: zipCode.slice(0, 5) };
}

/** The contact details on record. What is not on record is empty. */
export function getContactOnRecord(details: MemberDemographics | undefined): ContactInformation {
  const phones = [PhoneType.PRIMARY, PhoneType.MOBILE, PhoneType.SECONDARY].map((type) => details?.phoneNumbers[type]);
  const [primaryPhoneNumber = '', alternatePhoneNumber = ''] = phones
    .map((phone = '') => digitsOf(phone).slice(-10))
    .filter(Boolean);
  return {
    ...toAddressFields(details?.addresses?.[AddressType.DEFAULT]),
    alternatePhoneNumber,
    email: details?.emailAddresses[EmailType.SECURITY] ?? '',
    primaryPhoneNumber,
  };
}
