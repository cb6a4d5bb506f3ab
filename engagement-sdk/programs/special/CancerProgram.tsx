import { BodyCopy, Button, ButtonType, H3, H5, HorizontalRule, NavigationLink, SelectList } from '@components';
import { Fragment, useCallback } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { LoadedPage } from '../../components/LoadedPage';
import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { DocumentLink } from '../../documents/types/programs';
import { PageTitle } from '../components/PageTitle';
import { ProgramContact } from '../detail/ProgramContact';
import { toPayload } from '../ssoPayloads';
import { useLoadOnOpen } from './useLoadOnOpen';

function LinkList({ links, title }: { links: DocumentLink[]; title: object }) {
  const [viewModel] = useViewModel('cancerProgram');
  return links.map((link) => (
    <Fragment key={link.lnkText}>
      <NavigationLink
        onPress={() => viewModel.handleSsoLinks(toPayload(link))}
        styleOverrides={{ title }}
        title={link.lnkText ?? ''}
      />
      <HorizontalRule />
    </Fragment>
  ));
}

function KindOfCancer() {
  const [viewModel, { cancerOptions, cmsContent, selectedCancerOption: option }] = useViewModel('cancerProgram');
  const { cancerProgram: texts } = useContent().programs;
  const styles = useStyles().programs.cancerProgramStyles;
  return (
    <View style={styles.cancerOptionContainer}>
      <SelectList
        fieldLabel={texts.fieldLabel}
        items={cancerOptions}
        onSelectItem={(item) => viewModel.onPressCancerOption(item)}
        selectedItem={option}
        styleOverrides={styles.cancerOptionSelectList}
      />
      <Button
        buttonText={texts.view}
        onPress={() => viewModel.onPressViewCancerOption(option, cmsContent?.links ?? [])}
        styleOverrides={styles.cancerOptionButton}
        type={option?.value ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
      />
    </View>
  );
}

/** Help for each kind of cancer, and how to reach the nurses. */
export function CancerProgram() {
  const [viewModel, { cancerOptions, cmsContent, error, loading, program }] = useViewModel('cancerProgram');
  const { ajaxPendingText } = useContent().programs;
  const styles = useStyles().programs.cancerProgramStyles;
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useLoadOnOpen(load);
  const title = program?.content?.title ?? program?.title;

  return (
    <LoadedPage
      error={error}
      hasContent={cancerOptions.length > 0}
      loading={loading}
      loadingText={ajaxPendingText}
      onRetry={load}
    >
      {title ? <PageTitle look={styles.title}>{title}</PageTitle> : null}
      {program?.description ? <BodyCopy>{program.description}</BodyCopy> : null}
      <KindOfCancer />
      {cmsContent?.infoList.map((info) => (
        <View key={info.title} style={styles.subSectionsContainer}>
          <H3 styleOverrides={{ h3: styles.infoListTitle }}>{info.title}</H3>
          {info.subTitle ? <H5 style={styles.infoListSubTitle}>{info.subTitle}</H5> : null}
          <BodyCopy styleOverrides={{ bodyCopy: styles.infoListDescription }}>{info.description}</BodyCopy>
          {info.links ? (
            <View>
              <LinkList links={info.links} title={styles.infoListLink} />
            </View>
          ) : null}
        </View>
      ))}
      {cmsContent ? (
        <View style={styles.comprehensionDetailLinksContainer}>
          <H3 styleOverrides={{ h3: styles.moreTipTitle }}>{cmsContent.moreTips.title}</H3>
          <LinkList links={cmsContent.moreTips.links} title={styles.comprehensionDetailLink} />
        </View>
      ) : null}
      {program ? <ProgramContact program={program} /> : null}
    </LoadedPage>
  );
}

export function CancerProgramscreen() {
  const { rootContainer } = useStyles().programs.cancerProgramStyles;
  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <CancerProgram />
    </ScrollView>
  );
}
