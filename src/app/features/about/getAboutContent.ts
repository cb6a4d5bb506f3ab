import { overlay } from '@core/utils';
import { legalContent } from '@sdks/about/content';
import type { LegalContent } from '@sdks/about/contract';

import type { TavrinContextValue } from '../../state';

/** The legal sections, with the brand's and the state's own laid over them. */
export const getAboutContent = ({ appState, content }: TavrinContextValue): LegalContent =>
  overlay(legalContent[appState.appLanguage], content.aboutUs);
