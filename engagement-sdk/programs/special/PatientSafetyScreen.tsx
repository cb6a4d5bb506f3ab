import { BodyCopy } from '@components';
import { useCallback } from 'react';

import { useApi, useBehaviorSubject } from '@core/hooks';
import { ScrollView } from '@ui';

import { LoadedPage } from '../../components/LoadedPage';
import { useContent, useEngagementSdk, useNavigationParams, useStyles } from '../../core/hooks';
import { PageTitle } from '../components/PageTitle';
import { PhgPatientSafety } from './PhgPatientSafety';

/** One tip. A link to a tip that is gone shows the others. */
export function PatientSafetyScreen(props: Parameters<typeof useNavigationParams>[0]) {
  const { code } = useNavigationParams(props);
  const [{ phgContentService }] = useBehaviorSubject(useEngagementSdk().services);
  const readDocument = useCallback(() => phgContentService.getContent(), [phgContentService]);
  const { data: cmsContent, error, updater } = useApi(readDocument, []);
  const { ajaxPendingText } = useContent().programs;
  const { rootContainer } = useStyles().programs.phgProgramStyles;
  const tip = cmsContent?.patientSafetyTips.find((candidate) => candidate.code === code);

  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <LoadedPage
        error={error}
        hasContent={cmsContent !== undefined}
        loading={!error}
        loadingText={ajaxPendingText}
        onRetry={() => void updater()}
      >
        {tip ? (
          <>
            <PageTitle>{tip.title}</PageTitle>
            <BodyCopy>{tip.text}</BodyCopy>
          </>
        ) : cmsContent ? (
          <PhgPatientSafety {...cmsContent} />
        ) : null}
      </LoadedPage>
    </ScrollView>
  );
}
