/*
 * Holds made-up bills that stand for what the back end would read from an upload, and serves them
 * as PDF files to download. The name of the file is the link between the two: sampleNamed takes it
 * apart and finds the entry in SAMPLE_BILLS. Each entry has a read function, so its dates are
 * worked out when it is asked for and move along with the current day. Most readings start from
 * bill and override what makes them special. The routes list the samples and print one on request.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';

import { Claims } from '@core/models';
import type { ClaimDraftDto, DraftLineDto } from '@sdks/claims/services/wire/draft';

import { dayFromNow } from '../../clock';
import { makePdf } from '../../files';
import { page } from '../../web/page';

const Status = Claims.ClaimDraftStatusCode;
const Warning = Claims.WarningCode;

/** What the back end reads from a bill. */
type Reading = Omit<ClaimDraftDto, 'submissionId'>;
/**
 * The modifier may be left out, and the line then carries an undefined modifierCode.
 */
type Charge = [procedureCode: string, billAmount: number, modifierCode?: string];

/**
 * The provider of each bill that names no other. Samples that go through the from helper keep its
 * address and numbers unless they override them.
 */
const URGENT_CARE = {
  city: 'Sacramento',
  npi: '1457382910',
  providerName: 'Riverbend Urgent Care',
  stateCode: 'CA',
  streetAddress: '1010 Main Street',
  taxID: '941234567',
  zipCode: '95814',
};
const PRESCRIBER = { orderingProviderName: 'Priya Raman', orderingProviderNPI: '1629384750' };
const VISIT: Charge[] = [
  ['99213', 180, '25'],
  ['87880', 45.5],
  ['36415', 20],
];

/**
 * Makes one line for each charge, all on the same day, and adds up the total: VISIT gives 180 +
 * 45.5 + 20 = 245.5. A negative daysAgo gives a day ahead.
 */
function bill(daysAgo: number, charges: Charge[], more?: Partial<Reading>, everyLine?: Partial<DraftLineDto>): Reading {
  const day = dayFromNow(-daysAgo);
  // The spreads come last so that they win over the defaults. The merge is shallow: a providerData
  // or extractDataFlags in more replaces the whole object, while everyLine is applied to each line
  // in turn.
  return {
    claimHeader: { dateOfService: day, totalAmount: charges.reduce((sum, [, amount]) => sum + amount, 0) },
    claimLine: charges.map(([procedureCode, billAmount, modifierCode], index) => ({
      billAmount,
      diagnosisPartner: '1',
      fromDate: day,
      id: `line-${index + 1}`,
      lineNumber: String(index + 1),
      modifierCode,
      placeOfServiceCode: '11',
      procedureCode,
      toDate: day,
      unitOfOccurance: '1',
      ...everyLine,
    })),
    diagnosisArea: { diagnosisCodes: [{ diagnosisCode: 'J02.9', isExpired: false }] },
    extractDataFlags: {},
    providerData: URGENT_CARE,
    status: Status.MEMBER_SUBMISSION,
    ...more,
  };
}

/**
 * Merges with the usual provider here, because bill itself would replace the provider as a whole.
 */
const from = (providerName: string, more?: object) => ({ providerData: { ...URGENT_CARE, providerName, ...more } });
/**
 * Returns a piece of a reading, to be passed as more or spread into a larger object.
 */
const warning = (code: Claims.WarningCode, missingFields?: Claims.ClaimField[]) => ({
  warnings: { scenarios: [{ code, missingFields }] },
});

/** By the name of its file, without "bill-" and the extension. */
export const SAMPLE_BILLS = {
  clean: { outcome: 'Is read in full and opens the claim form.', read: () => bill(9, VISIT) },
  'name-mismatch': {
    outcome: 'Names another patient.',
    read: () => bill(9, VISIT, warning(Warning.PATIENT_NAME_MISMATCH)),
  },
  international: {
    outcome: 'Comes from a clinic abroad.',
    // The provider is given in full instead of through the from helper, so the bill has no tax ID,
    // NPI or state, and printBill leaves those out.
    read: () =>
      bill(30, [['99203', 140]], {
        ...warning(Warning.INTERNATIONAL_CLAIM),
        extractDataFlags: { internationalMedicalBill: true },
        providerData: { city: 'Lisboa', providerName: 'Clinica do Farol' },
      }),
  },
  'missing-fields': {
    outcome: 'Lacks the date, the codes and the tax ID.',
    // Written out without bill, which would fill in the date, the codes and the tax ID that this
    // sample must lack. The three fields in the warning match what is absent from the reading.
    read: (): Reading => ({
      ...warning(Warning.MANDATORY_FIELDS_MISSING, [
        Claims.ClaimField.DATE_OF_SERVICE,
        Claims.ClaimField.PROCEDURE_CODE,
        Claims.ClaimField.PROVIDER_TAX_ID,
      ]),
      extractDataFlags: {},
      providerData: { providerName: URGENT_CARE.providerName },
      status: Status.MANDATORY_FIELDS_MISSING,
    }),
  },
  facility: {
    outcome: 'Comes from a hospital, so it skips the claim form.',
    // The last argument replaces the usual place of service on the line, as it does in several
    // samples below.
    read: () =>
      bill(
        21,
        [['99283', 1260]],
        {
          ...from('Valley Mercy Hospital'),
          extractDataFlags: { facilityClaimIndicator: true },
          status: Status.INITIAL_SUBMISSION,
        },
        { placeOfServiceCode: '23' },
      ),
  },
  equipment: {
    outcome: 'Is for a pair of crutches.',
    read: () =>
      bill(
        14,
        [['E0114', 64, 'NU']],
        { ...from('Harbor Medical Supply', PRESCRIBER), extractDataFlags: { durableMedicalEquipmentIndicator: true } },
        { placeOfServiceCode: '12' },
      ),
  },
  misread: {
    outcome: 'Is for crutches, with a date that lies ahead and no word of buying or renting.',
    // The minus sign puts the date 20 days from now. The charge is the one from the equipment
    // sample without its modifier, so these two differences are what sets this sample apart.
    read: () =>
      bill(
        -20,
        [['E0114', 64]],
        { ...from('Harbor Medical Supply', PRESCRIBER), extractDataFlags: { durableMedicalEquipmentIndicator: true } },
        { placeOfServiceCode: '12' },
      ),
  },
  lab: {
    outcome: 'Is for lab work that a doctor ordered.',
    // The two charges make a total of 120.5, and both lines get the same place of service.
    read: () =>
      bill(
        16,
        [
          ['80053', 96.5],
          ['36415', 24],
        ],
        { ...from('Northgate Laboratories', PRESCRIBER), extractDataFlags: { isIndependentLabWork: true } },
        { placeOfServiceCode: '81' },
      ),
  },
  'specialty-drug': {
    outcome: 'Is for a specialty prescription.',
    // The amount is for the whole line. The total stays 2480 and is not multiplied by the 30
    // units.
    read: () =>
      bill(
        11,
        [['J0139', 2480]],
        { ...from('Lakeside Specialty Pharmacy', PRESCRIBER), extractDataFlags: { isSpecialtyRx: true } },
        { nationalDrugCode: '00074055402', placeOfServiceCode: '01', unitOfOccurance: '30' },
      ),
  },
  'test-kit': {
    outcome: 'Is a store receipt for at-home tests.',
    // A store receipt has no provider and no service lines, so printBill takes its title from the
    // store name. The total is the purchase plus the tax: 23.98 + 2.09 = 26.07.
    read: (): Reading => ({
      claimHeader: { dateOfService: dayFromNow(-5), totalAmount: 26.07 },
      covidNumberOfTests: 2,
      covidPurchaseAmount: 23.98,
      covidReceiptNumber: '4821-0093',
      covidSalesTaxAmount: 2.09,
      extractDataFlags: { covidClaim: true },
      purchasedCovidStoreName: 'Juniper Street Pharmacy',
      status: Status.MEMBER_SUBMISSION,
    }),
  },
  duplicate: {
    outcome: 'Matches a claim that was submitted before.',
    // The member's earlier submissions take their date, tax ID and total from this same reading. A
    // change here therefore changes both sides, and findDuplicate still sees a match.
    read: () => bill(45, [['97110', 175]], from('Trailhead Physical Therapy', { taxID: '947654321' })),
  },
  'out-of-date': { outcome: 'Is dated before the coverage, and refused when submitted.', read: () => bill(380, VISIT) },
  'two-years': {
    outcome: 'Has services in two plan years.',
    read(): Reading {
      const reading = bill(0, VISIT, warning(Warning.MULTIPLE_DATE_OF_SERVICE));
      // The last day of the year before the current one. On any day in 2031 this is 2030-12-31, so
      // the two dates fall in different calendar years whenever the sample is read.
      const lastYear = `${Number(dayFromNow(0).slice(0, 4)) - 1}-12-31`;
      const earlier = { fromDate: lastYear, toDate: lastYear };
      // Only the first line moves to last year. The other lines and the header keep today's date.
      return {
        ...reading,
        claimLine: reading.claimLine?.map((line, index) => (index ? line : { ...line, ...earlier })),
      };
    },
  },
  blank: {
    outcome: 'Is read without a service. The saved claim then asks for the date and the state.',
    read: (): Reading => ({ extractDataFlags: {}, status: Status.INITIAL_SUBMISSION }),
  },
  failed: { outcome: 'Cannot be read.', read: (): Reading => ({ status: Status.CLAIM_ERROR }) },
  slow: { outcome: 'Takes five minutes to read.', read: () => bill(9, VISIT) },
};

export type SampleName = keyof typeof SAMPLE_BILLS;

/**
 * Looks at the table's own keys, so that a word such as "constructor", which every object
 * inherits, does not pass as a sample.
 */
const isSampleName = (name: string | undefined): name is SampleName => !!name && Object.hasOwn(SAMPLE_BILLS, name);

/** Also finds a sample that the browser saved as "bill-clean (1).pdf". */
export function sampleNamed(fileName: string): SampleName | undefined {
  // The name must end in a letter, which leaves out a trailing hyphen, and it stops at the first
  // space, dot or digit. "bill-two-years (1).pdf" gives "two-years", while "bill-clean-copy.pdf"
  // gives "clean-copy", which is not a sample.
  const name = /bill-([a-z-]*[a-z])/.exec(fileName)?.[1];
  return isSampleName(name) ? name : undefined;
}

function printBill(name: SampleName) {
  // Several samples lack a header, lines or a provider, so each part has to be optional here.
  const { claimHeader, claimLine = [], providerData, purchasedCovidStoreName } = SAMPLE_BILLS[name].read();
  // Parts that are missing leave undefined or an empty text in this list, which is filtered out
  // below. Amounts get two decimals, so 45.5 prints as $45.50. The outcome loses its capital to
  // continue the sentence: "This sample names another patient."
  const lines = [
    [providerData?.streetAddress, providerData?.city, providerData?.stateCode].filter(Boolean).join(', '),
    providerData?.taxID && `Tax ID ${providerData.taxID}    NPI ${providerData.npi}`,
    claimHeader && `Date ${claimHeader.dateOfService}`,
    ...claimLine.map(({ billAmount = 0, procedureCode }) => `    ${procedureCode}    $${billAmount.toFixed(2)}`),
    claimHeader && `Total $${claimHeader.totalAmount?.toFixed(2)}`,
    `This sample ${SAMPLE_BILLS[name].outcome.replace(/^./, (letter) => letter.toLowerCase())}`,
  ];
  // The title falls back from the provider to the store and then to a plain word, since the blank
  // and failed samples have neither.
  return makePdf({
    title: providerData?.providerName ?? purchasedCovidStoreName ?? 'Bill',
    lines: lines.flatMap((line) => line || []),
  });
}

export function sampleBillRoutes(app: Hono): void {
  app.get('/files/sample-bills', (c) => {
    // The links are built from the table itself, so a new entry shows up on the page and can be
    // downloaded without a change to the routes.
    const links = Object.entries(SAMPLE_BILLS).map(
      ([name, { outcome }]) =>
        html`<a class="card" href="/files/sample-bills/bill-${name}.pdf" download
          >bill-${name}.pdf<span class="quiet">${outcome}</span></a
        >`,
    );
    const intro = html`<p>
      Download one and attach it to a claim. The sandbox goes by the file’s name, and reads any other file as a clean
      bill.
    </p>`;
    return c.html(page('Sample bills', html`${intro}${links}`));
  });
  app.get('/files/sample-bills/:file', async (c) => {
    // Uses the same lookup as an upload does, so a file name that works here is also recognized
    // when the file is attached. An unknown name gives a 404.
    const name = sampleNamed(c.req.param('file'));
    return name ? c.body(await printBill(name), 200, { 'content-type': 'application/pdf' }) : c.notFound();
  });
}
