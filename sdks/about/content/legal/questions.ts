/*
 * Builds the help pages of questions and answers as lists of content blocks under their page keys,
 * in the language that `t` picks. Each question becomes a heading block followed by an answer
 * block, and a page is an `h1` with such pairs spread after it. Pairs that name a feature carry an
 * access rule, which is only data at this point: whoever shows the page has to apply it. Two
 * account questions are built once and placed in two of the pages.
 */
import { body, h1, h5, type Translate } from '@core/content';
import { ContentBlockKey as Key } from '@core/models';
import { ChatbotFeatures } from '@sdks/chatbot/contract';
import { IDCardFeatures } from '@sdks/idcard/contract';
import { PharmacyFeatures } from '@sdks/pharmacy/contract';

import type { LegalBlock, LegalContent } from '../../contract';

/** With a `feature`, only the members who have it see the entry. */
function entry(question: string, answer: string, feature?: string): LegalBlock[] {
  // The rule goes on the heading and on the answer, because a page is a flat list that is filtered
  // block by block. With it on one of them only, a member without the feature would see a question
  // without its answer, or the reverse. For the feature `CLAIMS`, both blocks carry a rule of the
  // form `[['and', feature]]`; without a feature the blocks stay as `h5` and `body` made them.
  return [h5(question), body(answer)].map((block) =>
    feature ? { ...block, authorizationRule: [['and', feature]] } : block,
  );
}

/**
 * `t` takes the English text first and the Spanish second. The wording is settled during this
 * call, so another language needs another call with its own `t`.
 */
export function questionSections(t: Translate): LegalContent {
  // Four blocks in a flat array, two for each question. Both pages below spread the same block
  // objects, so a change made in place to one of them would show in both.
  const aboutTheAccount = [
    ...entry(
      t('Can I use my website username and password?', '¿Puedo usar mi usuario y contraseña del sitio web?'),
      t(
        'Yes. One account works for both the app and the website.',
        'Sí. La misma cuenta sirve para la aplicación y para el sitio web.',
      ),
    ),
    ...entry(
      t('Why was I logged out?', '¿Por qué se cerró mi sesión?'),
      t(
        'To protect your privacy, we log you out after 15 minutes without activity.',
        'Para proteger su privacidad, cerramos su sesión tras 15 minutos sin actividad.',
      ),
    ),
  ];

  // The order within an array is the order on the page. The Tavrin page has 13 blocks: the title,
  // four shared ones and four pairs of its own. Three of those pairs have a rule, so 7 blocks
  // remain for a member with none of the three features.
  return {
    frequentQuestions: [
      h1(t('Frequently asked questions', 'Preguntas frecuentes')),
      ...entry(
        t('How do I get an account?', '¿Cómo obtengo una cuenta?'),
        t(
          'Have your ID card ready and register from the login screen. It takes a few minutes.',
          'Tenga a mano su tarjeta de identificación y regístrese desde la pantalla de inicio de sesión. Solo toma unos minutos.',
        ),
      ),
      ...entry(
        t('What if I forget my username or password?', '¿Y si olvido mi usuario o contraseña?'),
        t(
          'Recover your account from the login screen. We will send you a code to confirm that it is you.',
          'Recupere su cuenta desde la pantalla de inicio de sesión. Le enviaremos un código para confirmar su identidad.',
        ),
      ),
      ...aboutTheAccount,
    ],
    [Key.TAVRIN_FREQUENT_QUESTIONS]: [
      h1(t('Tavrin Health FAQs', 'Preguntas sobre Tavrin Health')),
      ...aboutTheAccount,
      ...entry(
        t('Can I show my ID card from the app?', '¿Puedo mostrar mi tarjeta desde la aplicación?'),
        t(
          'Yes. It is as valid as your printed card, and you can save it to use without a connection.',
          'Sí. Es tan válida como la impresa y puede guardarla para usarla sin conexión.',
        ),
        IDCardFeatures.IDCARD,
      ),
      ...entry(
        t('When will I see a new claim?', '¿Cuándo veré una reclamación nueva?'),
        t(
          'A few days after your provider sends it to us. Most claims are processed within 30 days.',
          'Unos días después de que su proveedor nos la envíe. La mayoría se procesa en un plazo de 30 días.',
        ),
        ChatbotFeatures.CLAIMS,
      ),
      ...entry(
        t('How do I refill a prescription?', '¿Cómo vuelvo a surtir una receta?'),
        t(
          'Open Pharmacy, choose the prescription and order a refill.',
          'Abra Farmacia, elija la receta y pida el resurtido.',
        ),
        PharmacyFeatures.PHARMACY,
      ),
      ...entry(
        t('How do I change the language?', '¿Cómo cambio el idioma?'),
        t(
          'Open the More menu, press App Language and choose English or Spanish.',
          'Abra el menú Más, presione Idioma de la aplicación y elija inglés o español.',
        ),
      ),
    ],
    [Key.VIDEO_CHAT_FREQUENT_QUESTIONS]: [
      h1(t('Video Chat FAQs', 'Preguntas sobre las videoconsultas')),
      ...entry(
        t('What is a video visit good for?', '¿Para qué sirve una videoconsulta?'),
        t(
          'For common problems such as a cold, a rash or allergies. In an emergency, call 911.',
          'Para problemas comunes, como un resfriado, un sarpullido o alergias. En una emergencia, llame al 911.',
        ),
      ),
      ...entry(
        t('What do I need?', '¿Qué necesito?'),
        t(
          'A phone with a camera, a steady connection and a quiet place.',
          'Un teléfono con cámara, una conexión estable y un lugar tranquilo.',
        ),
      ),
      ...entry(
        t('What does it cost?', '¿Cuánto cuesta?'),
        t(
          'That depends on your plan. You see the cost before the visit starts.',
          'Depende de su plan. Verá el costo antes de que empiece la consulta.',
        ),
      ),
    ],
  };
}
