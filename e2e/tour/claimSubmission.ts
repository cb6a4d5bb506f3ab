import { chooseRadio } from '../support/claimForms';
import {
  attachBill,
  backToAttachStep,
  chooseFile,
  finishForm,
  next,
  openSubmission,
  pickDateOfService,
  readBill,
  startClaim,
  submitClaim,
  toAttachStep,
} from '../support/claimSubmission';
import { choose, closeDrawer, UNLISTED_INSURANCE } from './claimSteps';
import { back, press, sees, type Step, stop } from './steps';
import type { Exception, TourWalk } from './types';

const attach =
  (sample: string): Step =>
  (app) =>
    attachBill(app, sample);
const read =
  (sample: string): Step =>
  (app) =>
    readBill(app, sample);
const backToAttach =
  (screens: number): Step =>
  (app) =>
    backToAttachStep(app, screens);
const start: Step = (app) => app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
const scrollTo =
  (suffix: string): Step =>
  (app) =>
    app
      .byId(`claims.onlineClaimsSubmissionMedicalClaimForm.${suffix}`)
      .first()
      .evaluate((field) => field.scrollIntoView({ block: 'center' }));

const reveal =
  (english: string, spanish: string): Step =>
  (app) =>
    app.text(app.say(english, spanish)).evaluate((text) => text.scrollIntoView({ block: 'center' }));

const FIRST_QUESTION = 'MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS';
const FIRST_STEP = 'ONLINE_CLAIM_SUBMISSION_LANDING';

const UNCHECKED_CODE: Exception = {
  finding: /VALIDATE_(DIAGNOSIS|PROCEDURE)_CODE failed: after "Next" no failure is shown/,
  reason: 'A code that could not be checked holds no claim back.',
};

export const claimSubmission: TourWalk[] = [
  {
    name: 'claim submission, first steps',
    forms: [FIRST_QUESTION],
    member: 'maria.alvarez',
    stops: [
      stop('Submission center', openSubmission, sees('Start a new claim', 'Iniciar una reclamación nueva')),
      stop('Question', start, press('A prescription', 'Un medicamento recetado')),
      stop('Vendor', choose('Vision care', 'Atención de la vista')),
      stop('Leave drawer', press('Cancel', 'Cancelar')),
      stop(
        'Before the claim',
        press(/^Leave$/, /^Salir$/),
        start,
        choose('Medical care', 'Atención médica'),
        choose('Lab work', 'Análisis'),
      ),
      stop('Date of service', next, pickDateOfService),
      stop('Documents needed', next),
      stop('Example bill', press('See an example', 'Ver un ejemplo')),
      stop('Email the list', closeDrawer, press('Email me this list', 'Enviarme esta lista')),
      stop('Patient', back, next),
      stop('Attach', next, attach('clean')),
      stop('Documents drawer', press('What documents', 'Qué documentos')),
      stop('Attachment', closeDrawer, press(/^bill-clean/, /^bill-clean/)),
      stop('Bill read', back, next, sees('We’ve read', 'Ya leímos')),
    ],
  },
  {
    name: 'claim submission, readings',
    forms: [FIRST_QUESTION],
    member: 'maria.alvarez',
    stops: [
      stop('Missing details', openSubmission, startClaim, read('missing-fields')),
      stop('Two plan years', backToAttach(2), read('two-years')),
      stop(
        'One plan year',
        (app) => app.page.getByRole('radio').filter({ visible: true }).last().click(),
        next,
        scrollTo('totalAmountInput'),
      ),
      stop('Care abroad', backToAttach(3), read('international')),
      stop('Name mismatch', backToAttach(2), read('name-mismatch')),

      stop('Unreadable bill', backToAttach(2), attach('failed'), next, sees('We couldn’t read', 'No pudimos leer')),
    ],
  },
  {
    name: 'claim submission, equipment and drugs',
    forms: [FIRST_QUESTION],
    expectedError: 'Failed on purpose.',
    exceptions: [
      UNCHECKED_CODE,
      UNLISTED_INSURANCE,
      { finding: /^Upload failed: SUBMIT_CLAIM_FILES went through/, reason: 'The next upload fails on purpose.' },
    ],
    flags: { EFT_DEPENDENT: true },
    member: 'maria.alvarez',
    stops: [
      stop(
        'Attach drawer',
        openSubmission,
        start,
        choose('Medical care', 'Atención médica'),
        choose('Medical equipment', 'Equipo médico'),
        choose('In a store', 'En una tienda'),
        toAttachStep,
        (app) => app.pressId('claims.attachFile.attachButton'),
      ),
      stop(
        'Photo',
        async (app) => chooseFile(app, 'bill-photo.png', 'image/png', await app.page.screenshot()),
        press(/^bill-photo/, /^bill-photo/),
        (app) => app.pressId('claims.viewAttachment.zoomIn'),
      ),
      stop(
        'Upload failed',
        back,
        (app) => app.sandbox.fail({ kind: 'status', operation: 'SUBMIT_CLAIM_FILES', status: 503, times: 1 }),
        next,
        sees('We couldn’t upload', 'No pudimos subir'),
      ),
      stop('Store address', press('Try again', 'Intentar de nuevo'), backToAttach(0), read('equipment'), (app) =>
        app
          .byId('claims.onlineClaimsSubmissionMedicalClaimForm.address2Input')
          .nth(1)
          .evaluate((field) => field.scrollIntoView({ block: 'center' })),
      ),
      stop('Equipment line', scrollTo('numberOfSessionInput')),
      stop('Specialty drug', backToAttach(2), read('specialty-drug'), scrollTo('nationalDrugCode')),
      stop(
        'Insurance on file',
        (app) =>
          app.sandbox.answer('GET_COORDINATION_OF_BENEFITS_DETAILS', {
            ohiCases: [{ carrierNm: 'Harbor Mutual', caseStatus: 'Open-ReviewIntake', policyId: 'HM-204118' }],
          }),
        next,
        (app) => chooseRadio(app, app.say('injury', 'lesión'), 'No'),
        (app) => chooseRadio(app, app.say('other insurance', 'otro seguro'), app.say('Yes', 'Sí')),
        (app) => app.text('Harbor Mutual').scrollIntoViewIfNeeded(),
      ),
      stop('A dependant’s reimbursement', next, (app) =>
        app.byId('claim.onlineClaimSubmissionContactAndReimbursement.dependentNotice').scrollIntoViewIfNeeded(),
      ),
    ],
  },
  {
    name: 'claim submission, refusals',
    forms: [FIRST_QUESTION],
    expectedError: 'error in submit claim draft',
    exceptions: [
      UNCHECKED_CODE,
      {
        finding: /^Duplicate: SUBMIT_CLAIM_DRAFT failed: .*ONLINE_CLAIM_DUPLICATE_SUBMISSION/,
        reason: 'It fails together with the duplicate check, whose second try has led on to the warning by then.',
      },
      {
        finding: /^Sent: SUBMIT_CLAIM_DRAFT: is sent 2 times/,
        pass: 'returns',
        reason: 'A claim that was refused can be sent again.',
      },
    ],
    member: 'maria.alvarez',
    stops: [
      stop(
        'Duplicate',
        openSubmission,
        startClaim,
        read('duplicate'),
        finishForm,
        submitClaim,
        sees('We may already', 'Puede que ya'),
      ),
      stop(
        'Out of date',
        backToAttach(5),
        read('out-of-date'),
        finishForm,
        submitClaim,
        sees('outside your coverage', 'fuera de su cobertura'),
      ),
    ],
  },
  {
    name: 'claim submission, saved draft',
    forms: ['ONLINE_CLAIM_SUBMISSION_DRAFT'],
    exceptions: [UNCHECKED_CODE],
    member: 'devon.pike',
    stops: [
      stop('Draft', openSubmission, press('Finish your saved claim', 'Terminar su reclamación')),
      stop('Delete the draft', press(/^Delete/, /^Eliminar/)),
      stop('Claim form', press(/^Keep/, /^Conservar/), press('Continue', 'Continuar')),
      stop('Provider', scrollTo('addressInput')),
      stop('Service line', scrollTo('amountInput')),
      stop('Place of service', press('Edit the place', 'Editar el lugar')),
      stop('Contact and reimbursement', closeDrawer, finishForm),
      stop('Confirmation', submitClaim, sees('Your claim was submitted', 'Su reclamación fue presentada')),
      stop(
        'Submitted claims',
        press('View submitted claims', 'Ver reclamaciones presentadas'),
        sees('S7300024', 'S7300024'),
      ),
    ],
  },
  {
    name: 'claim submission, without the center',
    forms: [FIRST_STEP],
    member: 'walter.brandt',
    stops: [
      stop('Claim type', openSubmission, press('Medical care', 'Atención médica'), pickDateOfService),
      stop('Documents needed', next, sees('Before you start', 'Antes de comenzar')),
      stop(
        'Future date',
        next,
        sees('Who is the patient?', '¿Quién es el paciente?'),
        next,
        read('misread'),
        reveal('This date is in the future', 'Esta fecha es futura'),
      ),
      stop('Bought or rented', reveal('Tell us whether you bought', 'Indique si lo compró')),
      stop('Claim form for care abroad', backToAttach(2), read('international')),
    ],
  },
  {
    name: 'claim submission, older wizard',
    forms: [FIRST_STEP],
    exceptions: [
      {
        finding: /^Result: GET_CLAIMS_SUMMARY_FED failed: offers no retry/,
        reason: 'The home screen beneath lists the latest claims anew, and offers the retry itself.',
      },
    ],
    member: 'ruth.okafor',
    stops: [
      stop('Claim type', openSubmission, press('An at-home', 'Un kit de prueba'), press(/^Yes/, /^Sí/)),
      stop('Paid by the pharmacy benefit', next),
      stop(
        'Where',
        back,
        press('Medical care', 'Atención médica'),
        pickDateOfService,
        next,
        press('United States', 'Estados Unidos'),
      ),
      stop('Service', next, press(/^No\b/, /^No\b/)),
      stop('Bill', next, press('I have an itemized', 'Tengo una factura'), async (app) => {
        await app.fill(app.say('Provider’s name', 'Nombre del proveedor'), 'Riverbend Urgent Care');
        await app.fill(app.say('tax ID', 'ID fiscal'), '941234567');
      }),
      stop('Upload', next, attach('clean')),
      stop('New patient', next, sees('Who is the patient?', '¿Quién es el paciente?')),
      stop('Date of birth', press('Open the calendar', 'Abrir el calendario')),
      stop(
        'Contact',
        closeDrawer,
        press(/^Patient/, /^Paciente/),
        press('Ruth', 'Ruth'),
        (app) => app.pressId('select.done'),
        next,
      ),
      stop('Reimbursement', next, sees('6789', '6789')),
      stop('Result', submitClaim, sees('Your claim was submitted', 'Su reclamación fue presentada')),
    ],
  },
];
