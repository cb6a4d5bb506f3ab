import { appLink, bodySmall, h5, type Translate } from '@core/content';
import { AppUrl } from '@core/models';
import { outsideUrl, ownUrl } from '@platform/settings';

const form = (title: string, file: string) => ({
  title,
  link: outsideUrl(ownUrl(`/forms/${file}.pdf`)),
});

export const planDocumentTexts = (t: Translate) => ({
  planDocuments: {
    plan: t('Plan', 'Plan'),
    planPeriod: t('Coverage period: ${start} – ${end}', 'Período de cobertura: ${start} – ${end}'),
    downloadCompleteNotification: t('Your document was downloaded.', 'Su documento se descargó.'),
    downloadDocumentHeader: t('Choose a document to view or save it.', 'Elija un documento para verlo o guardarlo.'),
    noPlanDocuments: t('There are no documents for this plan', 'No hay documentos para este plan'),
    errorMessage: t(
      'Documents for a new plan can take a few weeks to appear.',
      'Los documentos de un plan nuevo pueden tardar unas semanas en aparecer.',
    ),
  },
  // A state lays its own handbook over the details.
  planDocumentsStatic: {
    planDocumentsStaticDescription: t(
      'These documents explain how your plan works.',
      'Estos documentos explican cómo funciona su plan.',
    ),
    planDocumentsStaticDetails: [
      h5(t('Member Handbook', 'Manual del miembro')),
      bodySmall(t('We will mail you a copy at no cost.', 'Le enviaremos una copia por correo sin costo.')),
      appLink(t('Ask for a copy', 'Pedir una copia'), AppUrl.CONTACT_US),
    ],
  },
  formsStatic: {
    chooseForm: t(
      'Choose a form to open it. Each one says where to send it.',
      'Elija un formulario para abrirlo. Cada uno indica adónde enviarlo.',
    ),
    formsContent: [
      form(t('Grievance form', 'Formulario de queja'), t('grievance', 'queja')),
      form(t('Appeal request', 'Solicitud de apelación'), t('appeal', 'apelacion')),
      form(
        t('Appointment of a representative', 'Nombramiento de un representante'),
        t('representative', 'representante'),
      ),
      form(
        t('Confirmation of a chronic condition', 'Confirmación de una afección crónica'),
        t('chronic-condition', 'afeccion-cronica'),
      ),
    ],
    contactUs: {
      title: t('Need help with a form?', '¿Necesita ayuda con un formulario?'),
      description: t(
        'Member Services can fill it in with you or mail you a copy.',
        'Servicios para Miembros puede llenarlo con usted o enviarle una copia.',
      ),
    },
  },
});
