import {
  addProvider,
  choosePatient,
  chooseRadio,
  describeAccident,
  fillAccountHolder,
  fillBankAccount,
  finishReceipt,
  goOn,
  openCalendar,
  pickToday,
  readReceipt,
  startSupplemental,
} from '../support/claimForms';
import { attachBill, next, openSubmission } from '../support/claimSubmission';
import { choose, closeDrawer, UNLISTED_INSURANCE } from './claimSteps';
import { back, press, sees, type Step, stop } from './steps';
import type { TourWalk } from './types';

const radio =
  ([english, spanish]: [string, string], isYes: boolean): Step =>
  (app) =>
    chooseRadio(app, app.say(english, spanish), isYes ? app.say('Yes', 'Sí') : 'No');

const OTHER_INSURANCE: [string, string] = ['other insurance', 'otro seguro'];

export const claimForms: TourWalk[] = [
  {
    name: 'claim forms, accident',
    forms: ['MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS'],
    member: 'maria.alvarez',
    stops: [
      stop(
        'Sections',
        openSubmission,
        startSupplemental,
        choose('Accident', 'Accidente'),
        sees('About the accident', 'Datos del accidente'),
      ),
      stop('Accident', choosePatient),
      stop('Time of the accident', press('Choose a time', 'Elegir una hora')),
      stop('Accident, filled in', closeDrawer, describeAccident),
      stop('Add a provider', goOn, press('Add a care provider', 'Agregar un proveedor')),
      stop('Providers', addProvider),
      stop('Add a facility', goOn, press('Add a facility', 'Agregar un centro')),
      stop('Time', press('Choose a time', 'Elegir una hora')),
      stop('General questions', closeDrawer, goOn, radio(['employed', 'empleado'], true)),
      stop('Documents', radio(['employed', 'empleado'], false), goOn, (app) => attachBill(app, 'clean')),
      stop('Certification', goOn, press('I certify', 'Certifico')),
      stop('Confirmation', goOn, sees('We’ve received', 'Recibimos su reclamación')),
    ],
  },
  {
    name: 'claim forms, other benefits',
    forms: ['MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS'],
    member: 'maria.alvarez',
    stops: [
      stop(
        'Critical illness',
        openSubmission,
        startSupplemental,
        choose('Critical illness', 'Enfermedad grave'),
        choosePatient,
      ),
      stop('Conditions', press('Choose conditions', 'Elegir afecciones'), press('Stroke', 'Derrame')),
      stop(
        'Pregnancy',
        closeDrawer,
        back,
        press(/^Hospital stay/, /^Hospitalización/),
        choose('For pregnancy', 'Por embarazo'),
        choosePatient,
      ),
      stop('Hospital stay', back, choose('For another reason', 'Por otro motivo'), choosePatient),
      stop('Date', (app) => openCalendar(app, app.say('Date of the diagnosis', 'Fecha del diagnóstico'))),
      stop(
        'Health screening',
        pickToday,
        back,
        choose('Health screening', 'Examen preventivo'),
        sees('Type of test', 'Tipo de examen'),
      ),
      stop('Nothing chosen', (app) => app.pressId('claims.supplemetalHealthScreeningBenefitForm.submit')),
      stop('Type of test', press('Choose a test', 'Elegir un examen'), press(/^Other/, /^Otros/)),
      stop('Test chosen', press('Mammogram', 'Mamografía'), press(/^Save$/, /^Guardar$/)),
    ],
  },
  {
    name: 'claim forms, test kit and bank account',
    forms: ['MEMBER_SUBMITTED_CLAIMS_QUESTION_ANSWERS'],
    exceptions: [
      UNLISTED_INSURANCE,
      { finding: /lacks Account added \|/, pass: 'returns', reason: 'That an account was added is said once.' },
    ],
    member: 'maria.alvarez',
    stops: [
      stop('Receipt', readReceipt),
      stop('Brands', finishReceipt),
      stop('More questions', next, radio(['injury', 'lesión'], false), radio(OTHER_INSURANCE, true)),
      stop(
        'Insurance type',
        press('Add insurance', 'Agregar un seguro'),
        press('Another health plan', 'Otro plan de salud'),
      ),
      stop('Insurance details', next),
      stop('Reimbursement area', closeDrawer, next, sees('By check', 'Con un cheque')),
      stop('Add an account', press('Change how', 'Cambiar la forma'), press('Add a bank account', 'Agregar cuenta')),
      stop(
        'Accounts',
        fillAccountHolder,
        (app) => fillBankAccount(app, '123456780', '551234567321'),
        press('Save account', 'Guardar cuenta'),
        sees('Account added', 'Cuenta agregada'),
      ),
      stop('Delete an account', press('Delete the account', 'Eliminar la cuenta')),
    ],
  },
];
