/*
 * Builds the main navigation stack of the health records: a table that gives each screen name its
 * component and title. The stack takes its context from the hook passed first, and titles are
 * worked out from that context's content. It therefore has to be rendered inside the health
 * records provider.
 */
import { createFeatureStack } from '@core/navigation';

import { type MyHealthRecordsParamList, Screen } from './contract';
import { type MyHealthRecordsContextValue, useMyHealthRecordsContextOnly } from './MyHealthRecordsContext';
import { HealthConditions } from './screens/HealthConditions/HealthConditions';
import { Immunizations } from './screens/Immunizations/Immunizations';
import { ImportRecords } from './screens/ImportRecords/ImportRecords';
import { LabResultsLanding } from './screens/LabResults/LabResultsLanding';
import { Medications } from './screens/Medications/Medications';
import { MyHealthRecordsLanding } from './screens/MyHealthRecordsLanding/MyHealthRecordsLanding';

/**
 * The second type parameter ties the table to the screens' parameter list, so a new screen has to
 * be added there and in `Screen` as well.
 */
export const MyHealthRecordsNavigator = createFeatureStack<MyHealthRecordsContextValue, MyHealthRecordsParamList>(
  useMyHealthRecordsContextOnly,
  {
    [Screen.LANDING]: { getComponent: () => MyHealthRecordsLanding, title: ({ content }) => content.landing.title },
    [Screen.HEALTH_CONDITIONS]: {
      // A function, so the component is looked up when the stack asks for it and not while this
      // module loads.
      getComponent: () => HealthConditions,
      // Takes the context value as its argument, so the text follows the content in use instead of
      // being fixed here.
      title: ({ content }) => content.healthConditions.title,
    },
    [Screen.IMMUNIZATIONS_VACCINES]: {
      getComponent: () => Immunizations,
      title: ({ content }) => content.immunizations.title,
    },
    [Screen.IMPORT_RECORDS]: { getComponent: () => ImportRecords, title: ({ content }) => content.importRecords.title },
    [Screen.LAB_RESULTS_LANDING]: {
      getComponent: () => LabResultsLanding,
      title: ({ content }) => content.labResults.title,
    },
    [Screen.MEDICATIONS]: { getComponent: () => Medications, title: ({ content }) => content.medications.title },
  },
);
