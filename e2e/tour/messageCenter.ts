/*
 * Walks the message center: reading, answering, writing, filing a grievance, attaching files, and
 * a member without an e-mail address. Small builders take the English and the Spanish wording and
 * return a step that picks one when it gets the app, so one walk serves both languages. `stop`
 * joins a name with the steps that lead there, and each stop continues from the screen the one
 * before left. Hence many begin with `close` or `back`.
 */
import type { App } from '../support/App';
import { attachPdf, choose, messageRows, openMessage, showBy } from '../support/messages';
import { MAILBOX_REFUSED } from './exceptions';
import { back, press, sees, stop } from './steps';
import type { Exception, TourWalk } from './types';

const SUBJECT = 'messageCenter.compose.subject';
/**
 * Prefix of the test ids on the contact page, as in `${CONTACT}.phoneNumber`.
 */
const CONTACT = 'messagecenter.grievances.contactInfo';

const inbox = (app: App) => app.menu(app.say('Messages', 'Mensajes'));
const compose = (app: App) => app.press(app.say('New message', 'Nuevo mensaje'));
/**
 * Anchored only at the start, so a longer label that begins with the word matches too.
 */
const close = (app: App) => app.press(app.say(/^Close/, /^Cerrar/));
/**
 * Used once for each page of the grievance form, so the fields a page needs have to be filled in
 * before it.
 */
const proceed = (app: App) => app.press(app.say('Continue', 'Continuar'));
/**
 * Wording is chosen when the step runs, since the language belongs to the app and is not known
 * while the list is built.
 */
const open = (english: string, spanish: string) => (app: App) => openMessage(app, app.say(english, spanish));
const pick = (id: string, english: string, spanish: string) => (app: App) => choose(app, id, app.say(english, spanish));
/**
 * Only the label is translated. The value is typed as it stands in both languages, so it has to
 * suit both, as `sema` does for finding Semaglutide.
 */
const write = (english: string, spanish: string, value: string) => (app: App) =>
  app.fill(app.say(english, spanish), value);

/**
 * Matches findings such as `Inbox: cut off: "Delete" in TRASH`. Both ends are anchored, so text
 * cut off elsewhere, or at a stop with another name, is still reported. Renaming the stops "Inbox"
 * or "Archived" would make it miss.
 */
const SWIPE_ACTIONS: Exception = {
  finding: /^(Inbox|Archived): cut off: "[^"]+" in (ARCHIVED|(FILLED_)?STAR|TRASH)$/,
  reason: 'These buttons lie beyond the edge of their row until a swipe brings them in.',
};

/**
 * Several stops undo the one before on purpose. "Delete a message" only opens the question, and
 * "Empty folder" cancels it, so nothing has been moved to the deleted messages when that folder is
 * shown. In the grievance, "Discard" is answered with "Keep writing", which keeps the form for
 * "Submitted". The prescriber search has to follow the drug price, because the drug chosen there
 * leads to it. Reading and answering use the same member, but each walk starts on a reset back
 * end, so a reply sent in one does not show in the other.
 */
export const messageCenter: TourWalk[] = [
  {
    name: 'messages, reading',
    member: 'maria.alvarez',
    exceptions: [
      SWIPE_ACTIONS,
      {
        finding: /a second press .* sends UPDATE_MESSAGE_STATUS$/,
        reason: 'It opens the message that lies there, which is then no longer new.',
      },
    ],
    stops: [
      stop('Inbox', inbox),
      stop('Folders and sorting', press('Folders and sorting', 'Carpetas y orden')),
      stop('Message actions', close, press('Actions for', 'Acciones para')),
      stop('Conversation', close, open('about a claim', 'sobre una reclamación')),
      stop('Reply', press('Reply', 'Responder')),
      stop('Notice letter', back, open('A decision', 'Una decisión')),
      stop('Care opportunity', back, open('Time for your flu', 'Es hora de vacunarse')),
      stop('Chat hours', press('Start a live chat', 'Iniciar un chat')),
      stop('Several attachments', close, back, open('Forms for', 'Formularios para'), press('View 2', 'Ver 2')),
      stop('Closed conversation', close, back, open('Premium payment', 'pago de su prima')),
      stop('Delete a message', press('Delete', 'Eliminar')),
      stop('Empty folder', press('Cancel', 'Cancelar'), back, (app) => showBy(app, app.say('Deleted', 'Eliminados'))),
    ],
  },
  {
    name: 'messages, answering',
    member: 'maria.alvarez',
    exceptions: [SWIPE_ACTIONS],
    stops: [
      stop(
        'Reply sent',
        inbox,
        open('about a claim', 'sobre una reclamación'),
        press('Reply', 'Responder'),
        write('Your reply', 'Su respuesta', 'OK'),
        press('Send', 'Enviar'),
        sees('was sent', 'se envió'),
      ),
      stop(
        'Feedback given',
        back,
        open('Time for your flu', 'Es hora de vacunarse'),
        press('I will do this', 'Lo haré'),
        sees('Thank you', 'Gracias'),
      ),
      stop('Archived', press('Archive', 'Archivar'), (app) => messageRows(app).first().waitFor()),
    ],
  },
  {
    name: 'messages, writing',
    member: 'maria.alvarez',
    exceptions: [SWIPE_ACTIONS],
    stops: [
      stop('Inbox', inbox),
      stop('New message', compose),
      stop('Redirection', pick(SUBJECT, 'My benefits', 'Mis beneficios')),
      stop(
        'Drug price',
        press('Choose another', 'Elegir otro'),
        pick(SUBJECT, 'Pharmacy', 'Farmacia'),
        write('Prescription', 'Medicamento', 'sema'),
        press('Semaglutide', 'Semaglutide'),
      ),
      stop('Prescriber search', press('Find your prescriber', 'Buscar a quien')),
      stop(
        'Prescribers',
        write('First name', 'Nombre', 'Priya'),
        write('Last name', 'Apellido', 'Ra'),
        write('ZIP', 'Código postal', '95814'),
        (app) => app.press(app.say(/^Search$/, /^Buscar$/)),
        (app) => app.sees('Priya Raman'),
      ),
      stop('Prior authorization', press('Select Priya Raman', 'Elegir a Priya Raman')),
      stop(
        'Authorization requested',
        press('Request authorization', 'Solicitar autorización'),
        sees('We have sent', 'Enviamos la solicitud'),
      ),
      stop(
        'Reinstatement',
        pick(SUBJECT, 'Cancel or reinstate a policy', 'Cancelar o restablecer una póliza'),
        pick('messageCenter.compose.subcategory', 'Reinstate my policy', 'Restablecer mi póliza'),
        write('Message', 'Mensaje', 'I00412'),
        press('Send', 'Enviar'),
        (app) => app.sees('1-888-466-2219'),
      ),
    ],
  },
  {
    name: 'messages, grievance',
    forms: ['GRIEVANCE_APPEAL_OVERVIEW'],
    member: 'maria.alvarez',
    stops: [
      stop('Grievance or appeal', inbox, press('File a grievance', 'Presentar una queja')),
      stop(
        'Contact details',
        pick('messagecenter.grievances.overview.topic', 'Pharmacy', 'Farmacia'),
        write('title', 'título', 'Metformin'),
        proceed,
        (app) => app.byId(`${CONTACT}.phoneNumber`).waitFor(),
      ),
      stop('Reference number', press('find the reference', 'encontrar el número')),
      stop('Prescription name', close, press('find the prescription', 'encontrar el nombre')),
      stop(
        'More details',
        close,
        pick(`${CONTACT}.selectContactType`, 'Phone', 'Teléfono'),
        pick(`${CONTACT}.personSelect`, 'Myself', 'Para mí'),
        proceed,
        write('Describe', 'Describa', 'Metformin 500 mg'),
      ),
      stop('Review', proceed),
      stop('Discard', press('Cancel', 'Cancelar')),
      stop('Submitted', press('Keep writing', 'Seguir escribiendo'), press('Submit', 'Enviar'), (app) =>
        app.byId('messageCenter.summary.successDrawer.contactUs').waitFor(),
      ),
    ],
  },
  {
    name: 'messages, Tolva',
    member: 'tanya.brooks',
    exceptions: [SWIPE_ACTIONS],
    stops: [
      stop('Inbox', inbox),
      stop('Formatted message', open('Welcome', 'bienvenida')),
      stop(
        'Attachments',
        back,
        compose,
        press('Attachments', 'Archivos adjuntos'),
        (app) => attachPdf(app, 'bill.pdf', 48_000),
        (app) => attachPdf(app, 'scan.pdf', 6_000_000),
      ),
      stop('New message with files', press('Done', 'Listo')),
      stop('Leaving it unsent', back),
    ],
  },
  {
    name: 'messages, no e-mail address',
    member: 'felix.duarte',
    exceptions: [MAILBOX_REFUSED],
    stops: [stop('No e-mail address', inbox)],
  },
];
