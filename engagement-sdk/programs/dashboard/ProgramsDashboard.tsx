/*
 * Loads the member's programs when the screen gains focus and lays them out as tiles in two
 * groups. Featured programs come first with their large picture; the others share the lower group
 * with the vendors' programs. A press on a plan program goes straight to the view model, while a
 * vendor's takes one of two handlers, depending on its detail screen and the editors' content. The
 * drawer sits outside the loaded page, so it does not depend on what that page shows.
 */
import { BodyCopy, H2 } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { LoadedPage } from '../../components/LoadedPage';
import { useContent, useNavFocusEffect, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ProgramBottomDrawer } from './ProgramBottomDrawer';
import { ProgramColumns } from './ProgramColumns';
import { ProgramTile } from './ProgramTile';

/** The member's programs, the featured ones first, and those of outside vendors. */
export function ProgramsDashboard() {
  const [viewModel, { cmsContent, error, loading, programs, vendorPrograms }] = useViewModel('programsDashboard');
  const { ajaxPendingText, programsDashboard: texts } = useContent().programs;
  const styles = useStyles().programs.programDashboard;
  // Memoized so that the focus effect and the retry button share one function, which changes only
  // with the view model and not on each render.
  const load = useCallback(() => viewModel.load(), [viewModel]);
  useNavFocusEffect(load);

  // The two filters are exact opposites, so a program lands in one group and never in both, and
  // each group keeps the order of the list.
  const featured = programs.filter(({ isFeatured }) => isFeatured);
  const others = programs.filter(({ isFeatured }) => !isFeatured);
  // Vendors count too: no plan programs and two vendor programs give 2 > 0, so the empty text
  // stays away.
  const hasPrograms = programs.length + vendorPrograms.length > 0;

  // An empty list counts as content only once loading has ended without an error, and the empty
  // text is then that content. While the first load runs, hasContent is false || (false && true),
  // so the member is not told too early that there are no programs.
  return (
    <View style={styles.rootContainer}>
      <LoadedPage
        error={error}
        hasContent={hasPrograms || (!loading && !error)}
        loading={loading}
        loadingText={ajaxPendingText}
        onRetry={load}
      >
        {hasPrograms ? null : <BodyCopy styleOverrides={noPrograms}>{texts.empty}</BodyCopy>}
        {featured.length > 0 ? (
          <View style={styles.topContainer}>
            <H2 styleOverrides={{ h2: styles.topContainerTitle }}>
              {featured.length > 1 ? texts.topContainerTitleV2 : texts.topContainerTitle}
            </H2>
            <View style={styles.primaryProgramContainer}>
              {featured.map((program) => (
                <ProgramTile
                  description={program.description}
                  image={program.images.large}
                  key={program.id}
                  onPress={() => viewModel.onPressProgram(program)}
                  title={program.title}
                />
              ))}
            </View>
          </View>
        ) : null}
        {others.length + vendorPrograms.length > 0 ? (
          <View style={styles.bottomContainer}>
            <H2 styleOverrides={{ h2: styles.bottomContainerTitle }}>{texts.bottomContainerTitle}</H2>
            <ProgramColumns>
              {others.map((program) => (
                <ProgramTile
                  description={program.description}
                  image={program.images.small}
                  key={program.id}
                  onPress={() => viewModel.onPressProgram(program)}
                  title={program.title}
                />
              ))}
              {vendorPrograms.map((program) => (
                <ProgramTile
                  description={program.description}
                  image={program.imageUrl}
                  key={program.title}
                  onPress={() => {
                    // The drawer opens only where the editors have said how vendors are signed on to.
                    if (program.hasDetailScreen || !cmsContent?.vendorProgramSso)
                      viewModel.onClickVendorProgram(program);
                    else viewModel.onPressVendorProgram(program, cmsContent);
                  }}
                  title={program.title}
                />
              ))}
            </ProgramColumns>
          </View>
        ) : null}
      </LoadedPage>
      <ProgramBottomDrawer />
    </View>
  );
}

const noPrograms = { bodyCopy: { padding: 20 } };
