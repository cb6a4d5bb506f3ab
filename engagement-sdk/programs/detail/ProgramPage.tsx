/*
 * Lays out a plan program from top to bottom: picture, title, description, the editors' sections,
 * the way onward, and contacts. The way onward is either the program's links or, for a program
 * without detail, one button handled by the dashboard's view model.
 */
import { BodyCopy, Button, ButtonType } from '@components';
import { Image } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { PageTitle } from '../components/PageTitle';
import type { ProgramUIModel } from '../data/types';
import { ProgramContact } from './ProgramContact';
import { ProgramLinks } from './ProgramLinks';
import { ProgramSections } from './ProgramSections';

/** One of the plan's own programs, or of the partners who sign the member on. */
export function ProgramPage({ program, programId }: { program: ProgramUIModel; programId?: string }) {
  const [dashboard] = useViewModel('programsDashboard');
  const { headerImage } = useStyles().programs.programDetail;
  const { learnMore } = useContent().programs.programDetail;
  // An empty title from the editors also falls back to the program's own.
  const title = program.content?.title || program.title;
  // The description is left out if a section repeats it word for word. With no sections the list
  // is empty, every() is true for it, and the description is shown.
  const { description, detail = [], hasProgramDetail, images, link } = program;
  return (
    <>
      {images.large ? <Image aria-hidden source={{ uri: images.large }} style={headerImage} /> : null}
      <PageTitle>{title}</PageTitle>
      {description && detail.every((section) => section.description !== description) ? (
        <BodyCopy>{description}</BodyCopy>
      ) : null}
      <ProgramSections program={program} />
      {hasProgramDetail ? (
        <ProgramLinks program={program} programId={programId} />
      ) : (
        <Button
          buttonText={link?.text || learnMore}
          onPress={() => dashboard.onPressProgram(program)}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
      )}
      <ProgramContact program={program} />
    </>
  );
}
