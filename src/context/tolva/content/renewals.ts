import { actionGroup, bodySmall, callButton, h2, h5, spacing, type Translate, webButton } from '@core/content';
import type { ContentBlock } from '@core/models';
import { RENEWALS_TAGS } from '@sdks/renewals/contract';

const { ACTIONS } = RENEWALS_TAGS;

const RENEWAL_LINE = '800-555-0150';
const HELP_LINE = '800-555-0151';
const SOCIAL_SECURITY_LINE = '800-555-0152';

const callUs = (t: Translate, number: string, tty: string, tag = ACTIONS.RENEWALS_RENEW_CALL_BUTTON) =>
  actionGroup(
    h5(t('Call Us', 'Llámenos al')),
    bodySmall(`${number} (TTY ${tty})`),
    callButton(t('Call', 'Llamar'), number, tag),
  );

export const renewals = (t: Translate, renewalUrl: string, ...notes: string[]): ContentBlock[] => [
  bodySmall(
    t(
      'You need to renew your Medicaid coverage at least once a year. Watch your mail for a notice from the state, and answer by the date on it to keep your benefits.',
      'Debe renovar su cobertura de Medicaid al menos una vez al año. Esté pendiente del aviso que el estado le enviará por correo y responda antes de la fecha indicada para conservar sus beneficios.',
    ),
  ),
  ...notes.map((note) => bodySmall(note)),
  spacing(-10),
  h2(t('Ways to renew', 'Formas de renovar')),
  actionGroup(
    h5(t('Online', 'En línea')),
    bodySmall(
      t(
        'Check your details and send your renewal in a few minutes.',
        'Revise sus datos y envíe su renovación en pocos minutos.',
      ),
    ),
    webButton(t('Renew Online', 'Renovar en línea'), renewalUrl, ACTIONS.RENEWALS_RENEW_WEBSITE_BUTTON),
  ),
  callUs(t, RENEWAL_LINE, '711'),
  h2(t('Did you move?', '¿Se mudó?')),
  actionGroup(
    h5(t('Update your address', 'Actualice su dirección')),
    bodySmall(
      t(
        'Tell the state where you live now, so that your renewal notice reaches you.',
        'Informe al estado dónde vive ahora para que le llegue el aviso de renovación.',
      ),
    ),
    webButton(t('Update Online', 'Actualizar en línea'), renewalUrl, ACTIONS.RENEWALS_DID_YOU_MOVE_WEBSITE_BUTTON),
  ),
  callUs(t, RENEWAL_LINE, '711', ACTIONS.RENEWALS_DID_YOU_MOVE_CALL_BUTTON),
  h2(t('Have questions?', '¿Tiene alguna pregunta?')),
  callUs(t, HELP_LINE, '711', ACTIONS.RENEWALS_HAVE_QUESTIONS_CALL_BUTTON),
];

export const indianaRenewals = (t: Translate, renewalUrl: string) =>
  renewals(
    t,
    renewalUrl,
    t(
      'In Indiana you can also renew in person at the family resources office of your county.',
      'En Indiana también puede renovar en persona en la oficina de recursos para familias de su condado.',
    ),
  );

export const wiSsiRenewals = (t: Translate): ContentBlock[] => [
  bodySmall(
    t(
      'If your coverage comes with SSI, you do not need to renew each year: you stay enrolled automatically. Your medical condition is reviewed from time to time, and you will get a letter when a review is due.',
      'Si su cobertura proviene del SSI, no necesita renovarla cada año: su inscripción continúa automáticamente. Su condición médica se revisa de vez en cuando y recibirá una carta cuando corresponda una revisión.',
    ),
  ),
  spacing(-10),
  h2(t('Have questions?', '¿Tiene alguna pregunta?')),
  callUs(t, SOCIAL_SECURITY_LINE, '800-555-0153'),
];
