/*
 * Draws the editors' sections of a program in a fixed order: title, text, bullets, groups of
 * links, closing text and note. Parts that are missing are skipped. Links inside a group go to the
 * view model of the detail page along with the program they belong to.
 */
import { BodyCopy, BulletItem, FootNote, H3, H5, HorizontalRule, IconNames, NavigationLink } from '@components';
import { Fragment } from 'react';
import { View } from 'react-native';

import { isOfEnumType } from '@core/utils';

import { useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { ProgramDetailSection } from '../../documents/types/programs';
import type { ProgramUIModel } from '../data/types';
import { programAnalytics } from './analytics';

/**
 * Narrows an editor's free value to a known icon name; a link with any other value is drawn
 * without an icon name.
 */
const isIcon = isOfEnumType(IconNames);

function InfoGroup({
  group: { header, infoItems },
  program,
}: {
  group: NonNullable<ProgramDetailSection['infoList']>[number];
  program: ProgramUIModel;
}) {
  const [viewModel] = useViewModel('programDetail');
  return (
    <View>
      <H3 accessibilityLabel={header} testID={header}>
        {header}
      </H3>
      {infoItems.map(({ description, fileIcon, linkType, title, ...link }) => (
        <Fragment key={title}>
          <NavigationLink
            description={description}
            iconName={isIcon(fileIcon) ? fileIcon : undefined}
            onPress={() => {
              // Only PDF links are reported. The type and the title are taken out of the link
              // above, so the view model receives neither.
              if (linkType === 'pdf') programAnalytics(program).infoItemPDFLinkAnalytics(program.content?.title, title);
              viewModel.onPressSsoLink(link, program);
            }}
            title={title}
          />
          <HorizontalRule />
        </Fragment>
      ))}
    </View>
  );
}

/** What the editors say about a program. */
export function ProgramSections({ program }: { program: ProgramUIModel }) {
  const { sectionContainer } = useStyles().programs.programDetail;
  return program.detail?.map((section, index) => {
    // Missing lists become empty ones, so they can be mapped and measured without further checks.
    const { bulletList = [], description, infoList = [], note, postDescription, title } = section;
    // Each link of a list has a rule below it.
    const endsInRule = infoList.length > 0 && !postDescription && !note;
    // Only the first section is closed with a rule, and not if a link list has just drawn one. A
    // first section ending in links gets no second rule; the same section with a note below the
    // links does get one, after the note.
    return (
      <View key={index} style={sectionContainer}>
        {title ? (
          <H5 accessibilityLabel={title} testID={title}>
            {title}
          </H5>
        ) : null}
        {description ? <BodyCopy>{description}</BodyCopy> : null}
        {bulletList.map((text) => (
          <BulletItem key={text}>{text}</BulletItem>
        ))}
        {infoList.map((group) => (
          <InfoGroup group={group} key={group.header} program={program} />
        ))}
        {postDescription ? <BodyCopy>{postDescription}</BodyCopy> : null}
        {note ? <FootNote>{note}</FootNote> : null}
        {index === 0 && !endsInRule ? <HorizontalRule /> : null}
      </View>
    );
  });
}
