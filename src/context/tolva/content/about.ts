import { appLink, body, bullets, h1, h3, lineBreak, type Translate } from '@core/content';
import { AppUrl, type ContentBlock, ContentBlockKey } from '@core/models';

function frequentQuestionsTolva(t: Translate): ContentBlock[] {
  return [
    h1(t('Frequently asked questions', 'Preguntas frecuentes')),
    h3(t('Q: How do I get a username and password?', 'P: ¿Cómo obtengo un nombre de usuario y una contraseña?')),
    body(
      t(
        'A: Have your ID card ready and ${registerHere}. If you signed up before and forgot your details, you can ${forgetUserNameOrPassword}.',
        'R: Tenga a mano su tarjeta de identificación para ${registerHere}. Si ya se registró y olvidó sus datos, puede ${forgetUserNameOrPassword}.',
      ),
      {
        registerHere: appLink(t('register here', 'registrarse aquí'), AppUrl.REGISTER),
        forgetUserNameOrPassword: appLink(t('recover your account', 'recuperar su cuenta'), AppUrl.ACCOUNT_RECOVERY),
      },
    ),
    lineBreak,
    h3(
      t(
        'Q: Can I use my website username and password here?',
        'P: ¿Puedo usar aquí mi usuario y contraseña del sitio web?',
      ),
    ),
    body(
      t(
        'A: Yes. One account works for both the app and the full website.',
        'R: Sí. La misma cuenta sirve para la aplicación y para el sitio web.',
      ),
    ),
    lineBreak,
    h3(t("Q: Why isn't my doctor in the search results?", 'P: ¿Por qué mi médico no aparece en los resultados?')),
    body(
      t(
        'A: The search lists only providers in your plan near the place you chose. Check the spelling or try a wider area.',
        'R: La búsqueda solo muestra proveedores de su plan cerca del lugar que eligió. Revise la ortografía o amplíe el área.',
      ),
    ),
    lineBreak,
    h3(
      t(
        'Q: Who do I call about the app or my benefits?',
        'P: ¿A quién llamo si tengo preguntas sobre la aplicación o mis beneficios?',
      ),
    ),
    body(
      t(
        'A: Call Member Services at the number on your ID card (TTY 711).',
        'R: Llame a Servicios para Miembros al número que figura en su tarjeta de identificación (TTY 711).',
      ),
    ),
  ];
}

export const tolvaAbout = (t: Translate): Record<string, ContentBlock[]> => ({
  frequentQuestions: frequentQuestionsTolva(t),
  [ContentBlockKey.ACCESSIBILITY_MOBILE]: [
    h1(t('Mobile Accessibility', 'Accesibilidad móvil')),
    body(
      t(
        "This app works with your phone's screen reader and follows its text size. You can turn both on in your phone's accessibility settings.",
        'Esta aplicación funciona con el lector de pantalla de su teléfono y respeta el tamaño del texto. Puede activar ambas opciones en la configuración de accesibilidad.',
      ),
    ),
    body(
      t(
        'If something is hard to use, call Member Services at the number on your ID card (TTY 711).',
        'Si algo le resulta difícil de usar, llame a Servicios para Miembros al número que figura en su tarjeta de identificación (TTY 711).',
      ),
    ),
  ],
});

export const californiaAbout = (t: Translate): Record<string, ContentBlock[]> => ({
  [ContentBlockKey.ALTERNATIVE_FORMATS]: [
    h1(t('Alternative Formats', 'Formatos alternativos')),
    body(
      t(
        'Call Member Services to get any plan document at no cost in one of these formats:',
        'Llame a Servicios para Miembros para recibir sin costo cualquier documento del plan en uno de estos formatos:',
      ),
    ),
    bullets(
      body(t('Large print', 'Letra grande')),
      body('Braille'),
      body('Audio'),
      body(t('Accessible electronic file', 'Archivo electrónico accesible')),
    ),
  ],
  [ContentBlockKey.PDF_ACCESSIBILITY]: [
    h1(t('PDF Accessibility', 'Accesibilidad de los PDF')),
    body(
      t(
        'We prepare our PDF documents for screen readers. If you cannot read one, call Member Services and we will send it in a format that works for you.',
        'Preparamos nuestros documentos PDF para los lectores de pantalla. Si no puede leer alguno, llame a Servicios para Miembros y se lo enviaremos en un formato adecuado para usted.',
      ),
    ),
  ],
});
