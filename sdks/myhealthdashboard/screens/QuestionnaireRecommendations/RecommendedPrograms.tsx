import { AppUrl } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { MY_HEALTH_DASHBOARD_TAGS } from '../../tags';
import { RecommendationRow } from './RecommendationRow';
import { RecommendationTile } from './RecommendationTile';
import { useTileTracking } from './useTileTracking';

interface RecommendedProgramsProps {
  programIds: string[];
  questionnaireId: string;
}

export function RecommendedPrograms({ programIds, questionnaireId }: RecommendedProgramsProps) {
  const { content, navigationHandler, programsService, styles, testId } =
    useMyHealthDashboardContext('recommendedPrograms');
  const [readPrograms] = useAsyncResourceWhen(programIds.length > 0, programsService.getProgramsV2);
  const track = useTileTracking(
    MY_HEALTH_DASHBOARD_TAGS.ACTIONS.QUESTIONNAIRE_COMPLETED_PROGRAMS_TILE,
    questionnaireId,
  );
  const programs = readPrograms()?.programs.filter(({ id }) => programIds.includes(id)) ?? [];

  return (
    <RecommendationRow header={content.header} style={styles.container}>
      {programs.map(({ id: programId, image, title = '' }) => (
        <RecommendationTile
          image={image ? { uri: image } : undefined}
          key={programId}
          label={title}
          onPress={() => {
            track(title);
            navigationHandler.linkTo({ action: AppUrl.PROGRAMS_DETAILS, params: { programId } });
          }}
          testID={testId`${programId}`}
        />
      ))}
    </RecommendationRow>
  );
}
