/*
 * Collects the style sheets of the documents screens into one object by calling each part's
 * factory with the same theme. The keys are the part names that components pass to the context
 * hook, so renaming one means changing its callers as well. `taxDocumentsLink` and
 * `taxDocumentsDetails` have no sheet here, and their callers take no styles from the context.
 */
import type { Theme } from '@core/host';

import { documentCardStyles, pageStyles } from './components/sharedStyles';
import { documentsLandingStyles } from './screens/DocumentsLanding/documentsLandingStyles';
import { formsStaticStyles } from './screens/FormsStatic/formsStaticStyles';
import { lettersStyles } from './screens/Letters/lettersStyles';
import { noticesCardStyles, noticesOfActionStyles } from './screens/NoticesOfAction/noticesOfActionStyles';
import { planDocumentsStyles } from './screens/PlanDocuments/planDocumentsStyles';
import { planDocumentsStaticStyles } from './screens/PlanDocumentsStatic/planDocumentsStaticStyles';
import {
  communicationPreferenceDrawerStyles,
  taxDocumentsHeaderStyles,
} from './screens/TaxDocuments/taxDocumentsStyles';

/** One sheet for each part. `useDocumentsContext(part)` gives a component the sheet and the texts of that name. */
export const defaultStyles = (theme: Theme) => ({
  documentCard: documentCardStyles(theme),
  documentsCommunicationPreferenceDrawer: communicationPreferenceDrawerStyles(theme),
  documentsLanding: documentsLandingStyles(theme),
  formsStatic: formsStaticStyles(theme),
  letters: lettersStyles(theme),
  noticesCard: noticesCardStyles(theme),
  noticesOfAction: noticesOfActionStyles(theme),
  page: pageStyles(theme),
  planDocuments: planDocumentsStyles(theme),
  planDocumentsStatic: planDocumentsStaticStyles(theme),
  taxDocumentsHeader: taxDocumentsHeaderStyles(theme),
});

/**
 * Derived from the function, so a new part shows up in the type without a second declaration.
 */
export type DocumentsStyles = ReturnType<typeof defaultStyles>;
