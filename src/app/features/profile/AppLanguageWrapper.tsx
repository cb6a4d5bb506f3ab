/*
 * Feeds the language screen from the app's context: the current language, its labels and a feature
 * flag for the Babel sheet. The URL provider goes in as a function, so it is fetched when asked
 * for and not at render.
 */
import { CoreFeatures } from '@core/features';
import { AppHotStateLanguage } from '@sdks/profile';

import { ONE_TAVRIN_ANALYTICS } from '../../analytics/tags';
import { useTavrinContext } from '../../state';

export function AppLanguageWrapper() {
  const { appState, businessContext, content } = useTavrinContext();
  return (
    <AppHotStateLanguage
      getWebviewUrlProvider={() => businessContext.getWebviewUrlProvider()}
      hasBabelSheet={businessContext.enabledFeatures.has(CoreFeatures.APP_LANGAUGE_BABEL_SHEET_PDF)}
      labels={content.appLanguage}
      language={appState.appLanguage}
      tags={ONE_TAVRIN_ANALYTICS}
    />
  );
}
