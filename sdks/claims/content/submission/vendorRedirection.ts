/*
 * Tells a member where a chosen type of claim is submitted: here in the app, on a vendor’s website
 * or with a signed form. Two tables, one of explanations and one of titles, are keyed by the same
 * submission type, so one choice looks up both. Small helpers turn a sentence and an optional link
 * into content blocks, which leaves one short row for each vendor.
 */
import { body, type Translate, webLink } from '@core/content';
import { Claims, type ContentBlock } from '@core/models';
import { ownUrl } from '@platform/settings';

import { CLAIMS_TAGS } from '../../tags';

/**
 * Partial because a table need not cover every type: SPENDING_ACCOUNT has an entry in titles but
 * none in coverages, so a lookup there gives undefined and readers must handle it.
 */
type BySubmissionType<T> = Partial<Record<Claims.SubmissionType, T>>;

const Type = Claims.SubmissionType;
const TAGS = CLAIMS_TAGS.ACTIONS.ONLINE_CLAIMS;
/**
 * Worked out once, when the module loads, unlike the texts, which are built on each call.
 */
const OPTIVANE_FORM = ownUrl('/docs/inline/PDF-1806-RM-646.pdf');

function coverages(t: Translate): BySubmissionType<{ content: ContentBlock[] }> {
  // Without a link, body gets undefined as its second argument, so use that form only for
  // sentences that have no ${link}.
  const text = (sentence: string, link?: ContentBlock) => ({ content: [body(sentence, link && { link })] });
  // Takes the sentence first and returns a function for the vendors that share it. Pass a bare
  // host: the scheme and the /claims path are added here and would otherwise appear twice. The tag
  // may be left out, and webLink then receives undefined.
  const vendor = (sentence: string) => (name: string, host: string, tag?: string) =>
    text(sentence, webLink(name, `https://${host}/claims`, tag));

  const vision = vendor(
    t('Please go to ${link} to submit your vision claim.', 'Visite ${link} para presentar su reclamación de visión.'),
  );
  const dental = vendor(
    t('Please go to ${link} to submit your dental claim.', 'Visite ${link} para presentar su reclamación dental.'),
  );
  const pharmacy = vendor(
    t(
      'Please go to ${link} to submit your prescription drug claim.',
      'Visite ${link} para presentar su reclamación de medicamentos recetados.',
    ),
  );
  // One object shared by three submission types, so changing it in place for one would change the
  // others.
  const withBill = text(
    t(
      'You can submit this claim here in the app. Have your itemized bill ready: we’ll read it and fill in the form for you.',
      'Puede presentar esta reclamación aquí en la aplicación. Tenga a mano su factura detallada: la leeremos y completaremos el formulario por usted.',
    ),
  );

  // Optivane doesn’t use the vision helper because its link opens a form to sign and send, not a
  // claims site. Its link text is translated, while vendor names stay the same in both languages.
  return {
    [Type.COVID19_CLAIMS]: text(
      t(
        'You can claim for at-home test kits here in the app. Have your store receipt ready.',
        'Puede reclamar los kits de prueba en casa aquí en la aplicación. Tenga a mano el recibo de la tienda.',
      ),
    ),
    [Type.DENTAL_DDS]: dental('Larchmere Dental', 'members.larchmere.example'),
    [Type.DENTAL_DQ]: dental('Dunwick Dental', 'members.dunwick.example'),
    [Type.DENTAL_LDS]: dental('Lorrimer Dental', 'members.lorrimer.example'),
    [Type.DENTAL_WDS]: dental('Westharrow Dental', 'members.westharrow.example'),
    [Type.KESTROVA_RX]: pharmacy('KestrovaRx', 'members.kestrova.example'),
    [Type.LAB]: withBill,
    [Type.MEDICAL_CLAIMS]: withBill,
    [Type.SPECIALTY_RX]: withBill,
    [Type.VISION_EYEMED]: vision('Veskor Vision', 'members.veskor.example'),
    [Type.VISION_EYEQ]: vision('Ocuvane', 'members.ocuvane.example'),
    [Type.VISION_ICR]: vision('Irisdale Vision', 'members.irisdale.example', TAGS.VISION_ICR_LINK),
    [Type.VISION_OPTIVANE]: text(
      t(
        'To request reimbursement, please complete and sign the ${link} and send it to the mailing address or fax number shown on the form.',
        'Para solicitar un reembolso, complete y firme el ${link} y envíelo a la dirección postal o al número de fax que aparece en el formulario.',
      ),
      webLink(
        t('Optivane Vision Out-of-Network Claim form', 'formulario de reclamación fuera de la red de Optivane Vision'),
        OPTIVANE_FORM,
        TAGS.OPTIVANE_VISION_CLAIM_FORM_LINK,
      ),
    ),
    [Type.VISION_PEC]: vision('Pellmore Eye Care', 'members.pellmore.example', TAGS.VISION_PEC_LINK),
    [Type.VISION_SUPERVISION]: vision('Sunmarrow Vision', 'members.sunmarrow.example', TAGS.VISION_SUPERVISION_LINK),
    [Type.VISION_VSP]: vision('Vantry Sight Plan', 'members.vantry.example', TAGS.VISION_VSP_LINK),
  };
}

/**
 * Titles are grouped differently from the explanations: SPECIALTY_RX shares its explanation with
 * LAB and MEDICAL_CLAIMS but has a separate title.
 */
function titles(t: Translate): BySubmissionType<string> {
  const dental = t('Submit a Dental Claim', 'Presentar una reclamación dental');
  const memberSubmitted = t('Member Submitted Claims', 'Reclamaciones enviadas por miembros');
  const vision = t('Submit a Vision Claim', 'Presentar una reclamación de visión');
  return {
    [Type.COVID19_CLAIMS]: memberSubmitted,
    [Type.DENTAL_DDS]: dental,
    [Type.DENTAL_DQ]: dental,
    [Type.DENTAL_LDS]: dental,
    [Type.DENTAL_WDS]: dental,
    [Type.KESTROVA_RX]: t('Submit a Prescription Drug Claim', 'Presentar una reclamación de medicamentos recetados'),
    [Type.LAB]: memberSubmitted,
    [Type.MEDICAL_CLAIMS]: memberSubmitted,
    [Type.SPECIALTY_RX]: t('Submit a Specialty Prescription Drug Claim', ''),
    [Type.SPENDING_ACCOUNT]: '',
    [Type.VISION_EYEMED]: vision,
    [Type.VISION_EYEQ]: vision,
    [Type.VISION_ICR]: vision,
    [Type.VISION_OPTIVANE]: vision,
    [Type.VISION_PEC]: vision,
    [Type.VISION_SUPERVISION]: vision,
    [Type.VISION_VSP]: vision,
  };
}

/**
 * chatUsLink starts in lower case and ends with a full stop because it completes dentalChat:
 * “please chat with us.”
 */
export const vendorRedirection = (t: Translate) => ({
  cancel: t('Cancel', 'Cancelar'),
  chatUsLink: t('chat with us.', 'chatee con nosotros.'),
  coverages: coverages(t),
  dentalChat: t(
    'If you have questions about submitting your dental claim form, please ${link}',
    'Si tiene preguntas sobre cómo presentar su formulario de reclamación dental, ${link}',
  ),
  next: t('Next', 'Siguiente'),
  vendorSubmitClaims: titles(t),
});
