/*
 * Shows the first programs with a link to all of them, for members who may open the programs page.
 * `FeaturedPrograms` checks that right and mounts the card only then, so without it the card loads
 * nothing. The card loads through the `programsDashboard` view model when the screen gains focus,
 * and hands the same `load` to `LoadedPage` for a retry.
 */
import { BodyLink, H3 } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { AppUrl } from '@core/models';

import { LoadedPage } from '../../components/LoadedPage';
import { EngagementRoutes } from '../../contract';
import { useContent, useNavFocusEffect, useNavigate, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useEngagementContextOnly } from '../../EngagementContext';
import { ProgramColumns } from './ProgramColumns';
import { ProgramTile } from './ProgramTile';

/**
 * With five programs the first two get a tile; the rest are reached through the link in the head.
 */
const MAX_PROGRAMS = 2;

function FeaturedProgramsCard() {
  const [viewModel, { error, loading, programs }] = useViewModel('programsDashboard');
  const { ajaxPendingText, featuredPrograms: texts } = useContent().programs;
  const styles = useStyles().programs.featuredPrograms;
  const navigate = useNavigate();
  // Kept the same between renders, since it is handed to the focus hook below.
  const load = useCallback(() => viewModel.load(), [viewModel]);
  useNavFocusEffect(load);
  // The section goes away only when loading ended without an error and found nothing; after an
  // error it stays, so that a retry can be offered. This return has to follow the hooks, which
  // must run on every render.
  if (!loading && !error && programs.length === 0) return null;

  return (
    <View style={styles.rootContainer}>
      <View style={styles.headContainer}>
        <View style={styles.head}>
          <H3>{texts.title}</H3>
          <BodyLink
            accessibilityLabel={`${texts.viewAllButton}: ${texts.title}`}
            onPress={() => navigate(EngagementRoutes.PROGRAMS_DASHBOARD)}
            style={styles.viewAllButton}
          >
            {texts.viewAllButton}
          </BodyLink>
        </View>
      </View>
      <LoadedPage
        error={error}
        hasContent={programs.length > 0}
        loading={loading}
        loadingText={ajaxPendingText}
        onRetry={load}
      >
        <ProgramColumns>
          {programs.slice(0, MAX_PROGRAMS).map((program) => (
            <ProgramTile
              image={program.images.small}
              key={program.id}
              onPress={() => viewModel.onPressProgram(program)}
              title={program.title}
            />
          ))}
        </ProgramColumns>
      </LoadedPage>
    </View>
  );
}

/** The first programs, for members who have any. */
export function FeaturedPrograms() {
  const { navigationHandler } = useEngagementContextOnly();
  return navigationHandler.canLinkTo(AppUrl.ENGAGEMENT_PROGRAMS_LANDING) ? <FeaturedProgramsCard /> : null;
}
