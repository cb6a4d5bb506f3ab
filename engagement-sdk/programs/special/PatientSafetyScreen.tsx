/*
 * Shows the patient safety tip whose code came with the navigation, or the whole list of tips when
 * no tip has that code. The tips are part of the app's content, so nothing is loaded here.
 */
import { BodyCopy } from '@components';

import { ScrollView } from '@ui';

import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { PageTitle } from '../components/PageTitle';
import { PhgPatientSafety } from './PhgPatientSafety';

/** One tip. A link to a tip that is gone shows the others. */
export function PatientSafetyScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const { code } = useNavigationParams(props);
  const { phgProgram: texts } = useContent().programs;
  const { rootContainer } = useStyles().programs.phgProgramStyles;
  const tip = texts.patientSafetyTips.find((candidate) => candidate.code === code);

  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      {tip ? (
        <>
          <PageTitle>{tip.title}</PageTitle>
          <BodyCopy>{tip.text}</BodyCopy>
        </>
      ) : (
        <PhgPatientSafety {...texts} />
      )}
    </ScrollView>
  );
}
