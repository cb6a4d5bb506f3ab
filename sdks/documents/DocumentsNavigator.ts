import { createFeatureStack } from '@core/navigation';

import { DocumentsFeatures, type DocumentsParamList, Screen } from './contract';
import { type DocumentsContextValue, useDocumentsContextOnly } from './DocumentsContext';
import { Authorizations } from './screens/Authorizations/Authorizations';
import { DocumentsLanding } from './screens/DocumentsLanding/DocumentsLanding';
import { FormsStatic } from './screens/FormsStatic/FormsStatic';
import {
  BillingNotifications,
  ClaimsNotifications,
  GeneralNotifications,
  GrievanceAppeals,
} from './screens/Letters/Letters';
import { NoticesOfAction } from './screens/NoticesOfAction/NoticesOfAction';
import { NoticesOfActionWebview } from './screens/NoticesOfAction/NoticesOfActionWebview';
import { PlanDocuments } from './screens/PlanDocuments/PlanDocuments';
import { PlanDocumentsStatic } from './screens/PlanDocumentsStatic/PlanDocumentsStatic';
import { TaxDocuments } from './screens/TaxDocuments/TaxDocuments';

const title = ({ content }: DocumentsContextValue, { name }: { name: Screen }) => content.screenTitles[name];

export const DocumentsNavigator = createFeatureStack<DocumentsContextValue, DocumentsParamList>(
  useDocumentsContextOnly,
  {
    [Screen.DOCUMENTS_LANDING_SCREEN]: { getComponent: () => DocumentsLanding, title },
    [Screen.AUTHORIZATIONS]: { getComponent: () => Authorizations, title },
    [Screen.BILLING_NOTIFICATIONS]: { getComponent: () => BillingNotifications, title },
    [Screen.CLAIMS_NOTIFICATIONS]: { getComponent: () => ClaimsNotifications, title },
    [Screen.FORMS]: { getComponent: () => FormsStatic, title },
    [Screen.GENERAL_NOTIFICATIONS]: { getComponent: () => GeneralNotifications, title },
    [Screen.GRIEVANCE_APPEAL_DOCUMENTS]: { getComponent: () => GrievanceAppeals, title },
    [Screen.NOTICES_OF_ACTION]: {
      getComponent: ({ features }) =>
        features.isEnabled(DocumentsFeatures.NOTICES_OF_ACTION_WEBVIEW) ? NoticesOfActionWebview : NoticesOfAction,
      title,
    },
    [Screen.PLAN_DOCUMENTS]: {
      getComponent: ({ features }) =>
        features.isEnabled(DocumentsFeatures.PLAN_DOCUMENTS_STATIC) ? PlanDocumentsStatic : PlanDocuments,
      title,
    },
    [Screen.TAX_DOCUMENTS]: { getComponent: () => TaxDocuments, title },
  },
);
