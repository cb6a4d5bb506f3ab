/*
 * Checks the claim request made from a set of answers, and the files gathered for it, against
 * small forms built here. All tests but the one for files go through send, which also holds the
 * request against the schema, so they check its shape along with their own expectations.
 */
import { SubmissionType, SupplementalClaimRequestSchema } from '@models/lib/claims';
import { Gender, type Patient, PatientIdentifierType, QuestionnaireItemType } from '@models/lib/common';

import type { Answers } from '../../questionnaire/answers/visibility';
import { normalizeQuestionnaire } from '../../questionnaire/model/normalizeQuestionnaire';
import { getQuestionnaireFromSubmissionType } from '../../submission/formTypes';
import { collectFiles } from './collectFiles';
import { transformFormToApiRequest } from './transformFormToApiRequest';

const patient: Patient = {
  birthDate: '1980-02-03',
  gender: Gender.Female,
  identifier: [{ type: PatientIdentifierType.EncryptedMemberId, value: 'm1' }],
  name: { family: 'Rivera', given: ['Ana'] },
};
const option = (code: string, display: string) => ({ valueCoding: { code, display } });
/**
 * Holds just the fields these tests need the transform to find: isFirstClaim brings in
 * additionalInfo, and illnesses supplies the groups for the conditions. The other answers are read
 * by id straight from the values, so they need no field here.
 */
const normalizedQuestionnaire = normalizeQuestionnaire({
  questionnaire: [
    {
      item: [
        { linkId: 'isFirstClaim', type: QuestionnaireItemType.RadioButton },
        {
          linkId: 'illnesses',
          optionGroups: [
            { answerOption: [option('a', 'Stroke'), option('b', 'Infarct')], groupLabel: 'Heart' },
            { answerOption: [option('c', 'Burn')], groupLabel: 'Skin' },
          ],
          type: QuestionnaireItemType.CheckboxGroup,
        },
      ],
    },
  ],
});

/**
 * Builds the request for a submission type and fails the calling test if the schema rejects it.
 * Comparing the error itself, not a success flag, puts the schema's complaint into the test
 * output.
 */
function send(values: Answers, submissionType = SubmissionType.SupplementalClaimsCriticalIllness) {
  const kind = getQuestionnaireFromSubmissionType(submissionType);
  if (!kind) throw new Error(`${submissionType} has no form`);
  const request = transformFormToApiRequest({ normalizedQuestionnaire, values }, patient, kind);
  expect(SupplementalClaimRequestSchema.safeParse(request).error).toBeUndefined();
  return request;
}

test('each answer has its place in the request', () => {
  const request = send({
    careProviderInfo: [{ providerName: 'Dr. Ito', providerPhone: '212-555-0100', treatmentDate: '03/09/2026' }],
    facilityInfo: [
      { dateAdmitted: '03/08/2026', dateDischarged: '03/09/2026', facilityName: 'Mercy', timeAdmitted: '9:05 PM' },
    ],
    firstDateTreated: '03/08/2026',
    hoursWorked: 20,
    illnesses: ['c', 'b', 'a'],
    isCurrentlyEmployed: 'YES',
    isFirstClaim: 'NO',
    natureOfIllness: 'A stroke',
    primaryPhone: '212-555-0101',
  });
  // The answer came as c, b, a, but the result follows the groups and options of the form.
  expect(request.condition).toEqual([
    { category: 'Heart', subCategory: { coding: [{ display: 'Stroke' }, { display: 'Infarct' }] } },
    { category: 'Skin', subCategory: { coding: [{ display: 'Burn' }] } },
  ]);
  // The single answer NO to isFirstClaim sets both hasPreviousSimilarCondition and instanceType.
  expect(request.encounter).toMatchObject({
    actualPeriod: { start: '2026-03-08' },
    additionalInfo: { hasPreviousSimilarCondition: true, instanceType: 'Follow Up' },
    reason: [{ use: 'A stroke' }],
    serviceType: { text: 'Critical Illness' },
  });
  // 9:05 PM is 21:05 in the zone of the machine that runs the test, so the offset is matched by
  // its form and not by its value.
  expect(request.facility[0]?.servicedPeriod?.start).toMatch(/^2026-03-08T21:05:00(Z|[+-]\d\d:\d\d)$/);
  // No time of discharge was given, so the end falls on midnight.
  expect(request.facility[0]?.servicedPeriod?.end).toMatch(/^2026-03-09T00:00:00/);
  // The first address line is sent even when empty, and the phone number loses its dashes.
  expect(request.serviceProvider[0]).toMatchObject({
    contact: { address: { line: [''] }, telephone: [[{ value: '2125550100' }]] },
    serviceDate: '2026-03-09',
  });
  // Without an email telecom is an empty list, and the unanswered isMarried is sent as false.
  expect(request.patient).toMatchObject({
    contact: { telecom: [], telephone: [[{ identifier: [{ value: '101' }], rank: 1, value: '2125550101' }]] },
    identifier: [{ value: 'm1' }],
    supportingInfo: { contactType: ['PHONE'], employed: true, married: false, workHours: 20 },
  });
});

test('a question for hours may take them as a text', () => {
  const hoursOf = (hoursWorked: unknown) => send({ hoursWorked }).patient.supportingInfo.workHours;
  // A blank must not turn into 0, nor a word into NaN: both count as no answer.
  expect(['40', ' ', 'many', undefined].map(hoursOf)).toEqual([40, undefined, undefined, undefined]);
});

test('every attached file is sent, also those of a list’s entries', () => {
  const attachment = (linkId: string) => ({ linkId, type: QuestionnaireItemType.Attachment });
  const list = { item: [attachment('report')], linkId: 'visits', type: QuestionnaireItemType.RepeatableGroup };
  // The first question stands in two places.
  const form = normalizeQuestionnaire({ questionnaire: [{ item: [attachment('bill'), list, attachment('bill')] }] });
  const file = (name: string) => [{ name, size: 1, type: 'application/pdf', uri: `file:///${name}` }];
  const values = { bill: file('1.pdf'), visits: [{ report: file('2.pdf') }, { report: file('3.pdf') }] };
  const files = collectFiles({ normalizedQuestionnaire: form, values });
  // 1.pdf is expected once although two fields share the id bill. The files of the list follow in
  // the order of its entries.
  expect(files.map(({ name }) => name)).toEqual(['1.pdf', '2.pdf', '3.pdf']);
});

test('what was not answered is left out', () => {
  const request = send({ alternatePhone: '212-555-0102', illnesses: [] });
  // The key itself has to be missing when nothing is ticked; an empty list would not do.
  expect(request).not.toHaveProperty('condition');
  expect(request.patient.contact.address).toBeUndefined();
  // The alternate phone keeps rank 2 even when it is the only one.
  expect(request.patient.contact.telephone).toMatchObject([[{ identifier: [{ value: '202' }], rank: 2 }]]);
  // Only the primary phone counts as a way of contact, so an alternate one alone adds nothing.
  expect(request.patient.supportingInfo.contactType).toEqual([]);
});

// Each row pairs a submission type with the service type expected for it. Two submission types may
// share one: health screening goes out as Critical Illness, like the default type of send.
test.each([
  [SubmissionType.SupplementalClaimsAccident, 'Accidental'],
  [SubmissionType.SupplementalClaimsHospitalCare, 'Pregnancy'],
  [SubmissionType.SupplementalClaimsHospitalIndemnity, 'Other Hospital'],
  [SubmissionType.HealthScreening, 'Critical Illness'],
])('a claim of the type %s goes out as one', (type, serviceType) => {
  const request = send({ illnesses: ['c'] }, type);
  expect(request.encounter.serviceType.text).toBe(serviceType);
  expect(request.patient.supportingInfo.submissionType).toBe(type);
  // Only Skin has a ticked option, so the Heart group is dropped.
  expect(request.condition).toHaveLength(1);
});
