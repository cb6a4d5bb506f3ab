/*
 * Draws the page on cancer care from the state of the cancerProgram view model and from the app's
 * own texts. CancerProgram starts the load and places the parts, KindOfCancer lets the member pick
 * a kind and open its page, and MoreTips leads on to the patient safety tips. All three use the
 * view model under the same name, and presses go to it rather than being handled here.
 */
import { BodyCopy, Button, ButtonType, H3, H5, HorizontalRule, NavigationLink, SelectList } from '@components';
import { Fragment, useCallback } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { LoadedPage } from '../../components/LoadedPage';
import { EngagementRoutes } from '../../contract';
import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { DocumentLink } from '../../documents/types/programs';
import { PageTitle } from '../components/PageTitle';
import { ProgramContact } from '../detail/ProgramContact';
import { toPayload } from '../ssoPayloads';
import { useLoadOnOpen } from './useLoadOnOpen';

/**
 * The choice lives in the view model and not in this component. The list reports a pick, the new
 * state comes back as the selected option, and the button then takes its active look if that
 * option has a value. The links travel along with the press so that the view model can match them
 * to the option.
 */
function KindOfCancer({ links }: { links: DocumentLink[] }) {
  const [viewModel, { cancerOptions, selectedCancerOption: option }] = useViewModel('cancerProgram');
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
        onPress={() => viewModel.onPressViewCancerOption(option, links)}
        styleOverrides={styles.cancerOptionButton}
        type={option?.value ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
      />
    </View>
  );
}

/** What helps every patient to understand their care, and to be understood. */
function MoreTips() {
  // The tips are those of the preventive guidelines page, so a change to them shows in both
  // places. The code of a tip serves as its key and as the param that PatientSafetyScreen looks
  // up.
  const [viewModel] = useViewModel('cancerProgram');
  const { cancerProgram: texts, phgProgram } = useContent().programs;
  const styles = useStyles().programs.cancerProgramStyles;
  return (
    <View style={styles.comprehensionDetailLinksContainer}>
      <H3 styleOverrides={{ h3: styles.moreTipTitle }}>{texts.moreTips}</H3>
      {phgProgram.patientSafetyTips.map(({ code, title }) => (
        <Fragment key={code}>
          <NavigationLink
            onPress={() => viewModel.navigate(EngagementRoutes.PHG_PATIENT_SAFETY, { params: { code } })}
            styleOverrides={{ title: styles.comprehensionDetailLink }}
            title={title}
          />
          <HorizontalRule />
        </Fragment>
      ))}
    </View>
  );
}

/** Help for each kind of cancer, and how to reach the nurses. */
export function CancerProgram() {
  const [viewModel, { cancerOptions, cmsContent, error, loading, program }] = useViewModel('cancerProgram');
  const { ajaxPendingText, cancerProgram: texts } = useContent().programs;
  const styles = useStyles().programs.cancerProgramStyles;
  // The callback has to stay the same between renders, since useLoadOnOpen lists it as a
  // dependency and a new one would load again. The void matters too: an effect may return only a
  // cleanup function, not a promise.
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useLoadOnOpen(load);
  // The editors' title comes first. An empty one still wins over the program's own title, and then
  // no title is drawn.
  const title = program?.content?.title ?? program?.title;

  // Each part below waits for its own data, so the page can show with some of them absent. The
  // headings of the info list are keys and must differ from one another.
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
      {cmsContent?.links ? <KindOfCancer links={cmsContent.links} /> : null}
      {texts.infoList.map(({ description, link, subTitle, title: heading }) => (
        <View key={heading} style={styles.subSectionsContainer}>
          <H3 styleOverrides={{ h3: styles.infoListTitle }}>{heading}</H3>
          {subTitle ? <H5 style={styles.infoListSubTitle}>{subTitle}</H5> : null}
          <BodyCopy styleOverrides={{ bodyCopy: styles.infoListDescription }}>{description}</BodyCopy>
          {link ? (
            <View>
              <NavigationLink
                onPress={() => viewModel.handleSsoLinks(toPayload(link))}
                styleOverrides={{ title: styles.infoListLink }}
                title={link.lnkText}
              />
              <HorizontalRule />
            </View>
          ) : null}
        </View>
      ))}
      <MoreTips />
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
