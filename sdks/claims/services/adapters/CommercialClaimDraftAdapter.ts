/*
 * Turns the stored claim draft from its wire form into the ClaimDraft that the form edits.
 * transformResponse checks the id, reads the header, member and provider sections, and hands each
 * claim line to toLine together with the equipment flag, which decides where the first modifier
 * code goes. Amounts pass through readAmount and days through findDay. The result also serves as
 * the original that the submit adapter compares against, so a changed reading here can show up
 * there as a change by the member.
 */
import { findDay, readAmount, withoutTime } from '@core/format';
import { ID } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { ClaimDraft, ClaimDraftDetail } from '../types';
import type { ClaimDraftDto, DraftLineDto } from '../wire/draft';

/**
 * For equipment the first modifier code tells purchase or rental, so it stays out of the joined
 * list. With modifierCode 'RR' and further codes '25' and '59', equipment gives '25,59', any other
 * line 'RR,25,59'; purchaseOrRental holds 'RR' in both cases.
 */
function toLine(
  { fromDate, modifierCode, toDate, unitOfOccurance: units, ...line }: DraftLineDto,
  isEquipment: boolean,
): ClaimDraftDetail {
  // Missing and empty codes are filtered out before joining, so the text has no stray commas and
  // is '' when no code is left.
  const further = [line.modifierCodeOne, line.modifierCodeTwo, line.modifierCodeThree];
  return {
    ...line,
    billAmount: readAmount(line.billAmount),
    fromDate: findDay(fromDate),
    modifierCode: (isEquipment ? further : [modifierCode, ...further]).filter(Boolean).join(','),
    purchaseOrRental: modifierCode,
    toDate: findDay(toDate),
    ...(units !== undefined && { unitOfOccurance: String(units) }),
  };
}

export class CommercialClaimDraftAdapter extends AbstractAdapter {
  transformResponse(body: ClaimDraftDto): ClaimDraft {
    const { claimHeader, extractDataFlags, memberInfo: patient, providerData: provider } = body;
    // A missing or empty id stops here, since the draft could not be submitted later without one.
    // Other sections may be absent: lines, member and provider then stay undefined, while
    // diagnosis codes and warnings become empty lists.
    if (!body.submissionId) throw new Error('The answer holds no claim draft');

    return {
      claimDraftDetails: body.claimLine?.map((line) =>
        toLine(line, !!extractDataFlags?.durableMedicalEquipmentIndicator),
      ),
      covidNumberOfTests: body.covidNumberOfTests,
      covidPurchaseAmount: readAmount(body.covidPurchaseAmount),
      covidReceiptNumber: body.covidReceiptNumber,
      covidSalesTaxAmount: readAmount(body.covidSalesTaxAmount),
      covidVaccineBrands: body.covidBrands,
      covidVaccineStoreName: body.purchasedCovidStoreName,
      createdDate: body.createdDate,
      dateOfService: findDay(claimHeader?.dateOfService),
      diagnosisArea: { diagnosisCodes: body.diagnosisArea?.diagnosisCodes ?? [] },
      documentType: body.documentType,
      extractDataFlags,
      forceRouteToVendor: body.forceRouteToVendor,
      hardEdit: body.hardEdit,
      hardEditCause: body.hardEditCause,
      memberInfo: patient && {
        dateOfBirth: withoutTime(patient.patientDob),
        durableMedicalEquipmentType: patient.dmeType,
        firstName: patient.patientFirstName,
        gender: patient.patientGender || undefined,
        ids: { [ID.HCID]: patient.healthCareID, [ID.MEMBER_ID]: patient.patientMbrUid },
        lastName: patient.patientLastName,
        middleName: patient.patientMiddleName,
      },
      providerData: provider && {
        address: {
          city: provider.city,
          state: provider.stateCode,
          streetAddress1: provider.streetAddress,
          zipCode: provider.zipCode,
        },
        name: provider.providerName,
        nationalProviderId: provider.npi,
        prescriberName: provider.orderingProviderName,
        prescriberNpi: provider.orderingProviderNPI,
        taxId: provider.taxID,
      },
      renderProviderData: provider && {
        address: { state: provider.renderProviderStateCode, zipCode: provider.renderProviderZipCode },
        name: provider.renderProviderName,
        nationalProviderId: provider.renderProviderNPI,
      },
      status: body.status,
      submissionId: body.submissionId,
      totalAmount: readAmount(claimHeader?.totalAmount),
      updatedDate: body.updatedDate,
      warnings: { scenarios: body.warnings?.scenarios ?? [] },
    };
  }
}
