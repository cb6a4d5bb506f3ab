/*
 * Lists the patient safety tips as links, each of which navigates with the code of its tip. The
 * tips and the title come from the caller, which may spread its whole set of texts into the props.
 */
import { HorizontalRule, NavigationLink } from '@components';
import { Fragment } from 'react';
import { View } from 'react-native';

import type { EngagementContent } from '../../content';
import { EngagementRoutes } from '../../contract';
import { useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { PageTitle } from '../components/PageTitle';

/** The tips that keep patients safe. */
export function PhgPatientSafety({
  patientSafetyTips,
  patientSafetyTitle: title,
}: Pick<EngagementContent['programs']['phgProgram'], 'patientSafetyTips' | 'patientSafetyTitle'>) {
  // This is the view model of the guidelines page, used here only to navigate.
  const [viewModel] = useViewModel('phgProgram');
  const styles = useStyles().programs.phgPatientSafetyStyles;
  // The param has to be called code, the name PatientSafetyScreen reads. It is also the key of the
  // row, so two tips must not share one.
  return (
    <View style={styles.rootContainer}>
      <PageTitle look={styles.title}>{title}</PageTitle>
      <View>
        {patientSafetyTips.map((tip) => (
          <Fragment key={tip.code}>
            <NavigationLink
              description={tip.description}
              onPress={() => viewModel.navigateTo(EngagementRoutes.PHG_PATIENT_SAFETY, { code: tip.code })}
              styleOverrides={{ title: styles.navigationLinkTitle }}
              title={tip.title}
            />
            <HorizontalRule />
          </Fragment>
        ))}
      </View>
    </View>
  );
}
