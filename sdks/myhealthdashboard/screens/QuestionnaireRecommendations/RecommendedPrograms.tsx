/*
 * Shows the recommended programs as tiles and links to the details of the one that is pressed. The
 * questionnaire supplies only ids, so both program lists are loaded, merged and then narrowed to
 * those ids. The tiles follow the order of the merged lists, not that of the ids.
 */
import { AppUrl } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';
import { removeDuplicates } from '@core/utils';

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
  // Without recommended programs neither list is needed, and the row stays empty.
  const isNeeded = programIds.length > 0;
  const [readNewer] = useAsyncResourceWhen(isNeeded, programsService.getProgramsV2);
  // Only the older list has the plan's own programs, such as the nurse line.
  const [readOlder] = useAsyncResourceWhen(isNeeded, programsService.getProgramsV1);
  const track = useTileTracking(
    MY_HEALTH_DASHBOARD_TAGS.ACTIONS.QUESTIONNAIRE_COMPLETED_PROGRAMS_TILE,
    questionnaireId,
  );
  const all = [...(readNewer()?.programs ?? []), ...(readOlder()?.programs ?? [])];
  // A program that is in both lists would otherwise show twice, under the same React key. An id
  // found in neither list is left out without notice.
  const programs = removeDuplicates(all, ({ id }) => id).filter(({ id }) => programIds.includes(id));

  // A program without a title gets an empty label, and one without an image falls to the tile's
  // illustration.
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
