/*
 * Serves the claims list, its download as a table, one claim in detail, the totals of the year and
 * the PDF of a letter. The handlers read the claims of the calling account and pass them through
 * the converters in `records`, so the list and the detail describe a claim alike. List and
 * download share `claimsIn`, which gives them the same date window and order before each applies
 * its own filters. An unknown claim or letter ends in a 404.
 */
import type { DownloadedFile } from '@models/lib/common';
import { DateTime } from 'luxon';

import { Claims, LuxonDateFormat } from '@core/models';

import type { Call } from '../../../backend/Call';
import type { ProcedureHandlers } from '../../../backend/feature';
import { HttpError } from '../../../backend/HttpError';
import { currentYear } from '../../../clock';
import { makePdf } from '../../../files';
import { fullName } from '../../../members';
import { pdfFile, tableFile } from '../../microApps/records';
import { claimsOf, type DemoClaim, serviceDate, totalOf } from '../claimRecords';
import { claimsOfThisYear, pricePaid } from '../claimsList';
import { readLetter } from '../letters';
import { financialSummaryOf, toClaim, toClaimStatus, toClaimType, toServiceLines } from './records';

/**
 * Both days belong to the window. They are compared as text, so they must be written year first
 * like the service dates.
 */
interface Window {
  end: string;
  start: string;
}

/**
 * Fewer days ago comes first, so the newest claim leads. `filter` has already made a new array, so
 * the sort leaves the order of the list from `claimsOf` alone.
 */
const claimsIn = (call: Call, { end, start }: Window) =>
  claimsOf(call)
    .filter((claim) => serviceDate(claim) >= start && serviceDate(claim) <= end)
    .sort((a, b) => a.daysAgo - b.daysAgo);

/**
 * Maps each type of criterion to the text of a claim that its values are compared with. A new type
 * needs an entry here, because the download looks it up without a fallback.
 */
const CRITERIA = {
  claimId: ({ id }: DemoClaim) => id,
  claimStatus: toClaimStatus,
  claimType: toClaimType,
  // The birth date tells apart relatives of the same name. Values sent by the client must have
  // this exact shape, name, comma and bracketed date, or nothing matches.
  patient: ({ patient }: DemoClaim) => `${fullName(patient)},[${patient.dateOfBirth}]`,
  providerName: ({ provider }: DemoClaim) => provider[0],
};

/**
 * Ignores case but compares whole values, so part of a provider's name does not match. An empty
 * list of values matches no claim.
 */
const isOneOf = (value: string, values: string[]) => values.some((each) => each.toLowerCase() === value.toLowerCase());

const day = (date: string) => DateTime.fromISO(date).toFormat(LuxonDateFormat.MM_DD_YYYY);

const isSpecialty = ({ provider }: DemoClaim) => /SPECIALTY/i.test(provider[0]);

/**
 * Gives one entry per line of the claim. Supply and quantity come from the line and stay undefined
 * without a fill; price, number and specialty come from the claim and are the same on all its
 * lines.
 */
const prescriptionsOf = (claim: DemoClaim, { say }: Call) =>
  claim.lines.map(({ fill, text }) => ({
    daysSupply: fill?.days,
    drugName: say(...text),
    quantity: fill?.quantity,
    refillNumber: 1,
    responsibilityCost: pricePaid(claim),
    rxNumber: claim.id.slice(-7),
    specialty: isSpecialty(claim),
  }));

async function getLetter(call: Call, token: string, isAccessible?: boolean): Promise<DownloadedFile> {
  const letter = readLetter(call, token);
  if (!letter) throw new HttpError(404, 'There is no such letter.');
  // The accessible version is marked in the title; the lines and the file name stay the same.
  const version = isAccessible ? call.say(' (accessible version)', ' (versión accesible)') : '';
  return pdfFile(letter.name, await makePdf({ lines: letter.lines, title: letter.title + version }));
}

export const claimHandlers = {
  'claims.v1.summary': (call, { claimType, limit, offset, ...window }) => {
    // Leaving out `claimType` keeps all claims, while an empty list keeps none: `includes` then
    // gives false, which `??` does not replace.
    const claims = claimsIn(call, window).filter((claim) => claimType?.includes(toClaimType(claim)) ?? true);
    // The total is counted before the page is cut. With 25 matches, offset 20 and limit 10, the
    // answer holds 5 items and a total of 25.
    return {
      items: claims.slice(offset, offset + limit).map((claim) => toClaim(claim, call)),
      meta: { limit, offset, totalItems: claims.length },
    };
  },
  'claims.v1.download': (call, { criteria, mediaType, ...window }) => {
    const { account, say } = call;
    // A claim must meet all criteria, but one matching value is enough for each. With no criteria
    // the whole window is exported.
    const claims = claimsIn(call, window).filter((claim) =>
      criteria.every(({ type, value }) => isOneOf(CRITERIA[type](claim), value)),
    );
    const header = [
      say('Claim number', 'Número de reclamación'),
      say('Patient', 'Paciente'),
      say('Provider', 'Proveedor'),
      say('Date of service', 'Fecha del servicio'),
      say('Billed', 'Facturado'),
      say('You pay', 'Usted paga'),
    ];
    const rows = claims.map((claim) => {
      // Amounts that are missing become empty cells, so the columns stay in line with the header.
      const { patientResponsibility = '', totalBilledByProvider = '' } = financialSummaryOf(claim, call);
      const { id, patient, provider } = claim;
      return [
        id,
        fullName(patient),
        provider[0],
        day(serviceDate(claim)),
        totalBilledByProvider,
        patientResponsibility,
      ];
    });
    return tableFile(
      { name: 'claims', owner: account, rows: [header, ...rows], title: say('Claims', 'Reclamaciones') },
      mediaType,
    );
  },
  'claims.v1.detail': (call, { claimId }) => {
    const claim = claimsOf(call).find(({ id }) => id === claimId);
    if (!claim) throw new HttpError(404, 'There is no such claim.');
    return {
      claim: toClaim(claim, call),
      pharmacyDetails: claim.kind === Claims.ClaimTypeCode.PHARMACY ? prescriptionsOf(claim, call) : undefined,
      servicesRendered: toServiceLines(claim, call),
    };
  },
  'claims.v1.financialPlanSummary': (call) => {
    const total = totalOf(claimsOfThisYear(call));
    const { groupId, planName } = call.account;
    // Savings add what the plan paid to the discount it obtained: a discount of 40 and a payment
    // of 100 give 140. An account without a group id gets no group name, and the set lists a claim
    // type once however many claims have it.
    return {
      financialSummary: {
        allowedInPlan: total.allowedAmt,
        coinsurance: total.coinsuranceAmt,
        copay: total.copayAmt,
        coveredInPlan: total.paidAmt,
        deductible: total.deductibleAmt,
        notCoveredInPlan: total.notCoveredAmt,
        patientResponsibility: total.mbrResponsibilityAmt,
        planSavings: total.planDiscountAmt + total.paidAmt,
        totalBilledByProvider: total.totalChargeAmt,
        totalDiscount: total.planDiscountAmt,
      },
      planSummary: {
        effectivePeriod: { end: `${currentYear()}-12-31`, start: `${currentYear()}-01-01` },
        groupName: groupId && call.say(`Group ${groupId}`, `Grupo ${groupId}`),
        name: planName,
        type: [...new Set(claimsOfThisYear(call).map(toClaimType))].map((code) => ({ code })),
      },
    };
  },
  'notificationDocument.v1.download': (call, { accessibilityIndicator, downloadToken }) =>
    getLetter(call, downloadToken, accessibilityIndicator),
} satisfies ProcedureHandlers;
