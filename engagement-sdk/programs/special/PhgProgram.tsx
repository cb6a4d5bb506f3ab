/*
 * Shows the preventive checkups that fit a chosen gender and age range, followed by the patient
 * safety tips. WhoIsItFor sends the choices to the phgProgram view model, and PhgProgram reads
 * them back from its state and filters the guidelines again on each render. The guidelines are
 * part of the app's content, while the loaded CMS content decides whether the page is drawn.
 */
import { BodyCopy, BulletItem, FootNote, H3, H5, RadioButton, SelectList } from '@components';
import { useCallback } from 'react';
import { View } from 'react-native';

import { ScrollView } from '@ui';

import { LoadedPage } from '../../components/LoadedPage';
import type { PreventiveGuideline } from '../../content/preventiveGuidelines';
import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { PageTitle } from '../components/PageTitle';
import { PhgPatientSafety } from './PhgPatientSafety';
import { useLoadOnOpen } from './useLoadOnOpen';

/**
 * Bullets and the footnote are optional, and without them their containers are left out too. The
 * bullet text is its own key, so one guideline must not repeat a bullet.
 */
function Guideline({ item: { bulletList = [], description, footnote, title } }: { item: PreventiveGuideline }) {
  const styles = useStyles().programs.phgProgramStyles;
  return (
    <View style={styles.guidelineSubsectionContainer}>
      <H5 style={styles.psTitle}>{title}</H5>
      <BodyCopy styleOverrides={{ bodyCopy: styles.psDescription }}>{description}</BodyCopy>
      {bulletList.length > 0 ? (
        <View style={styles.psBulletList}>
          {bulletList.map((text) => (
            <BulletItem key={text}>{text}</BulletItem>
          ))}
        </View>
      ) : null}
      {footnote ? <FootNote styleOverrides={{ footNote: styles.psFootnote }}>{footnote}</FootNote> : null}
    </View>
  );
}

function WhoIsItFor() {
  const [viewModel, { ageRanges, selectedAgeRange, selectedGender }] = useViewModel('phgProgram');
  const { phgProgram: texts } = useContent().programs;
  const styles = useStyles().programs.phgProgramStyles;
  // "Female" and "Male" are fixed values that go to the view model and are compared with the
  // gender of each guideline. Only the labels beside them come from the texts, so a translation
  // cannot break the filter.
  return (
    <>
      <View aria-label={texts.gender} role="radiogroup" style={styles.genderContainer}>
        {[
          ['Female', texts.female],
          ['Male', texts.male],
        ].map(([gender = '', label]) => (
          <RadioButton
            key={gender}
            label={label}
            onPress={() => viewModel.onPressGender(gender)}
            selected={gender === selectedGender}
            showHorizontally
          />
        ))}
      </View>
      <View style={styles.ageRangeContainer}>
        <SelectList
          fieldLabel={texts.age}
          items={ageRanges}
          onSelectItem={(range) => viewModel.onPressAge(range)}
          selectedItem={selectedAgeRange}
        />
      </View>
    </>
  );
}

/** The ages of a range in the editors' words, such as "18 to 29 years" or "65 years and older". */
function agesOf(range = ''): [from: number, to: number] {
  // Reads the numbers in the text, whatever the words around them: "18 to 29 years" gives 18 and
  // 29, and "65 years and older" gives 65 and no upper end. With no range chosen the result is 0
  // to Infinity, which fits every age.
  const [from = 0, to = Infinity] = (range.match(/\d+/g) ?? []).map(Number);
  return [from, to];
}

/** Which checkups are advised at the member's age, and what keeps patients safe. */
export function PhgProgram() {
  const [viewModel, state] = useViewModel('phgProgram');
  const { cmsContent, error, loading, selectedAgeRange, selectedGender } = state;
  const { ajaxPendingText, phgProgram: texts } = useContent().programs;
  const styles = useStyles().programs.phgProgramStyles;
  const load = useCallback(() => void viewModel.load(), [viewModel]);
  useLoadOnOpen(load);

  const [youngest, oldest] = agesOf(selectedAgeRange?.value);
  // A guideline fits when its ages overlap the chosen range, both ends included. For 18 to 29,
  // ages of 21 to 65 pass, since 21 <= 29 and 18 <= 65, but 30 to 39 fail, since 30 is above 29.
  // One without ages starts at 0 and has no end, and one without a gender takes the chosen gender
  // and so suits both.
  const isForChoice = ({ ages: [from, to = Infinity] = [0], gender = selectedGender }: PreventiveGuideline) =>
    gender === selectedGender && from <= oldest && youngest <= to;
  // A section whose items are all filtered out goes as well, so no heading stands alone. The
  // filter builds new objects and leaves the shared texts as they are.
  const sections = texts.guidelines
    .map(({ items, title }) => ({ items: items.filter(isForChoice), title }))
    .filter(({ items }) => items.length > 0);

  return (
    <LoadedPage
      error={error}
      hasContent={cmsContent !== undefined}
      loading={loading}
      loadingText={ajaxPendingText}
      onRetry={load}
    >
      {cmsContent ? (
        <>
          <PageTitle look={styles.title}>{texts.title}</PageTitle>
          <BodyCopy styleOverrides={{ bodyCopy: styles.summary }}>{texts.summary}</BodyCopy>
          <WhoIsItFor />
          <View style={styles.guidelineContainer}>
            {sections.map(({ items, title }) => (
              <View key={title} style={styles.guidelineSectionContainer}>
                <H3>{title}</H3>
                {items.map((item) => (
                  <Guideline item={item} key={item.title} />
                ))}
              </View>
            ))}
            {isForChoice(texts.pregnant) ? (
              <View style={styles.pregnant}>
                <Guideline item={texts.pregnant} />
              </View>
            ) : null}
          </View>
          <PhgPatientSafety {...texts} />
        </>
      ) : null}
    </LoadedPage>
  );
}

/**
 * Adds the scrolling around the page, which PhgProgram itself does not bring.
 */
export function PhgProgramScreen() {
  const { rootContainer } = useStyles().programs.phgProgramStyles;
  return (
    <ScrollView styles={{ contentContainer: rootContainer }}>
      <PhgProgram />
    </ScrollView>
  );
}
