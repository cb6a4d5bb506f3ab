/*
 * Picks between the form and the care plan, then opens the choice in a web view. The decision may
 * need a service call, so it is made in an effect, and a loading indicator stays up until page is
 * set.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { useEffectAsync } from '@core/hooks';
import { Engagement, VendorURLConfig } from '@core/models';
import { LoadingIndicator } from '@ui';

import {
  MyHealthDashboardFeatures as Flag,
  type MyHealthDashboardParamList,
  MyHealthDashboardURLConfig,
  type Screen,
} from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';

const { STATES } = MY_HEALTH_DASHBOARD_TAGS;

/** The health risk assessment's form, or the pages of the care plan. */
export function HRASsoWebview() {
  const {
    features,
    logger,
    metrics,
    questionnaireService,
    styles,
    webview: Webview,
  } = useMyHealthDashboardContext('hraSsoWebview');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.CARE_EVOLUTION_SSO>>();
  // The displayed program wins: with YCP as displayProgId and HRAFORM as programId, the care plan
  // opens.
  const programId = params?.displayProgId ?? params?.programId;
  const [page, setPage] = useState<string>();

  useEffectAsync(
    useCallback(
      async (signal) => {
        // The order saves a request. The service is asked only if both questionnaire flags are off
        // and the Care Compass flag is on.
        const canUseForm = async () =>
          features.isEnabled(Flag.CLINICALQUESTIONNAIRE_MEDICARE_HRA) ||
          features.isEnabled(Flag.CLINICALQUESTIONNAIRE_NON_SNP_HRA) ||
          (features.isEnabled(Flag.CARE_COMPASS_MEDICARE_HRA) && (await questionnaireService.getHRAEligibility()));
        try {
          const isForm = (await canUseForm()) && programId === Engagement.ProgramID.HRA_FORM;
          // The effect may have been cancelled during the wait. Without this check an outdated run
          // would still track a state and set a page.
          if (signal.aborted) return;
          metrics.trackState(isForm ? STATES.PROGRAMS_HRAFORM : STATES.PROGRAMS_CAREPLAN);
          setPage(isForm ? MyHealthDashboardURLConfig.HRA_FORM : VendorURLConfig.CAREEVOLUTION);
        } catch (error) {
          logger.error('HRA eligibility service failure', { error, remote: true });
          // A failed check ends in the care plan, so the member isn't left with the loading
          // indicator. No state is tracked on this path.
          if (!signal.aborted) setPage(VendorURLConfig.CAREEVOLUTION);
        }
      },
      [features, logger, metrics, programId, questionnaireService],
    ),
  );

  if (page) return <Webview uri={page} />;
  return (
    <View style={styles.container}>
      <LoadingIndicator size="large" />
    </View>
  );
}
