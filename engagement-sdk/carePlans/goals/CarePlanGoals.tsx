/*
 * Renders the steps of one care plan, or an error popup, a loading indicator or an empty state
 * when there is no plan to show. usePlan loads the plan and picks it by the type in the navigation
 * params, and stepsOf turns it into the list that Goals draws. The summary above that list takes
 * its texts from the loaded documents and falls back to the built-in content.
 */
import { BodyCopy, H3, ModalLoadingIndicator } from '@components';
import { useEffect } from 'react';
import { Image, View } from 'react-native';

import { capitalize } from '@core/format';
import { EmptyState, ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useImages, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { stepsOf } from '../goalStatus';
import { CarePlanAnalytics } from '../tags';
import { usePlan } from '../usePlan';
import { CarePlanErrorModal } from './CarePlanErrorModal';
import { Goals } from './Goals';

function PageSummary({ carePlanName }: { carePlanName: string }) {
  const [, { wcsContent }] = useViewModel('carePlanDashboard');
  const { carePlanDashboardContent, carePlanGoalsContent } = useContent().carePlan;
  const texts = wcsContent?.content.goals;
  // usePlan puts planText before the name, and this takes its first occurrence off again: with
  // "Plan: " as planText, "Plan: heart care" becomes "heart care" before capitalize.
  const heading = capitalize(carePlanName.replace(carePlanDashboardContent.planText, ''));
  return (
    <View style={useStyles().carePlan.carePlanGoals.descriptionContainer}>
      <H3 accessibilityLabel={heading} testID={texts?.title ?? carePlanGoalsContent.title}>
        {heading}
      </H3>
      <BodyCopy>{texts?.description?.text ?? carePlanGoalsContent.description}</BodyCopy>
    </View>
  );
}

/** The steps of a care plan. */
export function CarePlanGoals(props: Parameters<typeof usePlan>[0]) {
  const { carePlanName, plan, state, viewModel } = usePlan(props);
  const { noPlan, noPlanText } = useContent().carePlan.carePlanDashboardContent;
  const { carePlanGoal } = useImages().png;
  const { carePlanCustomImage, carePlanGoals: styles } = useStyles().carePlan;
  const { track } = viewModel;
  // A boolean for the effect below to depend on: a reload that yields a new plan object under the
  // same name is not tracked again.
  const hasPlan = plan !== undefined;

  useEffect(() => {
    if (!hasPlan) return;
    track(EngagementRoutes.CAREPLAN_GOALS, CarePlanAnalytics.CAREPLAN_OVERVIEW, { title: carePlanName }, 'trackState');
  }, [carePlanName, hasPlan, track]);

  // Comes before the plan, so a failed reload shows the popup even if older data is still held.
  if (state.apiError) return <CarePlanErrorModal />;
  // The empty state waits for data and for the end of loading, or it would flash up before the
  // first answer. As planOf falls back to the first plan, it means that the list is empty, not
  // that the type is unknown.
  return (
    <>
      <ModalLoadingIndicator isVisible={state.apiLoading} />
      {plan && (
        <ScrollView styles={{ contentContainer: styles.rootContainer }}>
          <Image aria-hidden source={carePlanGoal} style={carePlanCustomImage.imageBackgroundImageStyle} />
          <View style={styles.goalsContainer}>
            <PageSummary carePlanName={carePlanName} />
            <Goals carePlanType={plan.programCode} interventions={stepsOf(plan)} />
          </View>
        </ScrollView>
      )}
      {!plan && state.data && !state.apiLoading && <EmptyState body={noPlanText} title={noPlan} />}
    </>
  );
}
