import type { Translate } from '@core/content';

/** For words that find nothing, which may be a cry for help. */
export const emergency = (t: Translate) =>
  t(
    'In an emergency, call 911. In a crisis, call or text 988.',
    'En una emergencia, llame al 911. En una crisis, llame o envíe un mensaje de texto al 988.',
  );
