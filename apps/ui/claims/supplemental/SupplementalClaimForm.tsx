import { AttachmentActionSheet, formatDate, ScrollSurface, type SourceHandler, Text } from '@microapps/ui';
import type { Questionnaire } from '@models/lib/common';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { type ComponentRef, useCallback, useRef, useState } from 'react';
import { type HostInstance, type ScrollView, View } from 'react-native';

import { inPlaceOf } from '@core/navigation/inPlaceOf';

import { useClaimsNavigation } from '../navigation';
import type { ClaimsParamList, ClaimsScreen } from '../paths';
import { QuestionnaireForm } from '../questionnaire/QuestionnaireForm';
import type { QuestionnaireResult, UnsentAnswers } from '../questionnaire/useQuestionnaireForm';
import type { SupplementalClaimKind } from '../submission/formTypes';
import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useSubmitSupplementalClaim } from './useSubmitSupplementalClaim';

const STEPS: ClaimsScreen[] = ['ClaimSubmission', 'ClaimSubmissionFormTypeSelection', 'ClaimQuestionnaire'];

interface SupplementalClaimFormProps {
  kind: SupplementalClaimKind;
  questionnaire: Questionnaire;
}

export function SupplementalClaimForm({ kind, questionnaire }: SupplementalClaimFormProps) {
  const { content, styles, testId } = useClaimsMicroappContext('supplementalClaimForm');
  const navigation = useClaimsNavigation();
  const { key, params } = useRoute<RouteProp<ClaimsParamList, 'ClaimQuestionnaire'>>();
  const { selectedPatient, submitClaim } = useSubmitSupplementalClaim(kind);
  const [source, setSource] = useState<{ run: SourceHandler }>();

  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const anchor = useRef<HostInstance>(null);
  const patientHeight = useRef(0);
  const scrollTo = useCallback((y: number) => scrollView.current?.scrollTo({ animated: true, y }), []);
  const scrollToStep = useCallback((offset: number) => scrollTo(patientHeight.current + offset), [scrollTo]);
  const openSources = useCallback((run: SourceHandler) => setSource({ run }), []);

  async function submit(result: QuestionnaireResult): Promise<void> {
    await submitClaim(result);
    // Below may be another claim: one that was left half-filled, or what the member had gone on to before this came back.
    const forms = navigation.getState().routes.filter(({ name }) => name === 'ClaimQuestionnaire');
    const steps = forms.length > 1 ? [] : STEPS;
    navigation.dispatch(inPlaceOf<ClaimsScreen>(steps, { name: 'ClaimSubmissionConfirmation' }, key));
  }

  /** Whoever has left the form meanwhile would take the claim for sent. */
  function comeBack(unsent: UnsentAnswers) {
    const hasLeft = navigation.getState().routes.every((route) => route.key !== key);
    if (hasLeft) navigation.push('ClaimQuestionnaire', { ...params, unsent });
  }

  const { birthDate, name } = selectedPatient;
  const displayName = [...name.given, name.family].join(' ');
  return (
    <>
      <ScrollSurface backgroundColor="Schemes/Surface Container Lowest" ref={scrollView}>
        <View ref={anchor}>
          <View
            onLayout={({ nativeEvent }) => {
              patientHeight.current = nativeEvent.layout.height;
            }}
            style={styles.patient}
          >
            <Text color="Schemes/On Surface" heading={1} testID={testId`title`} variant="headlineSmall">
              {content.titles[kind.formType]}
            </Text>
            <Text color="Schemes/On Surface" testID={testId`patient-label`} variant="bodyLarge">
              {content.patient}
            </Text>
            <Text color="Schemes/On Surface Variant" testID={testId`patient-name`}>
              {birthDate ? `${displayName} (${formatDate(birthDate, 'SHORT_WITH_LEADING_ZEROS')})` : displayName}
            </Text>
          </View>
          <QuestionnaireForm
            onActionsheetOpen={openSources}
            onFailure={comeBack}
            onFieldScroll={scrollTo}
            onStepChange={scrollToStep}
            onSubmit={submit}
            questionnaireData={questionnaire}
            scrollAnchorRef={anchor}
            testId={testId`form`}
            unsent={params.unsent}
          />
        </View>
      </ScrollSurface>
      <AttachmentActionSheet
        onActionSelect={(action) => source?.run(action)}
        onClose={() => setSource(undefined)}
        snapPoints={['75%', '100%']}
        testID={testId`attachmentActionSheet`}
        visible={source !== undefined}
      />
    </>
  );
}
