import type { ReactNode, Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { Claims } from '@core/models';
import { useSpokenTitle } from '@core/navigation';
import { Button, type ButtonProps, InputScroll, Link, PageAlert, Text } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useIsTestKitFlow } from '../../hooks/useTestKitCheck';
import { OnlineClaimSubmissionHeader, type StepHeaderContent } from './OnlineClaimSubmissionHeader';
import { UnsavedClaim } from './UnsavedClaim';

const Steps = Claims.OnlineClaimsSubmissionFormSteps;

interface StepHeaderProps {
  description?: string;
  /** Replaces the claim's kind and the step counter. */
  header?: Partial<StepHeaderContent>;
  /** Of a step that is read from a bill. */
  headerRef?: Ref<HostInstance>;
  headerTestID?: string;
  /** The position among the steps of a claim that is read from a bill. Without it there is only the title. */
  step?: number;
  subtitle?: string;
  title?: string;
}

export interface SubmissionStepProps extends StepHeaderProps {
  buttons?: (ButtonProps | false | undefined)[];
  cancel?: { disabled?: boolean; label?: string; onPress: () => void };
  children?: ReactNode;
  /** Shown above the page, so that it is seen from any scroll position. Its button takes the place of the others. */
  error?: { body: string; button?: ButtonProps; onDismiss: () => void; title: string } | false;
}

function StepHeader({ description, header, headerRef, headerTestID, step, subtitle, title }: StepHeaderProps) {
  const { content, styles } = useClaimsContextOnly();
  const isTestKitFlow = useIsTestKitFlow();
  useSpokenTitle(header?.formTitle ?? title);
  const { medicalClaim, stepLabel, testKitClaim } = content.onlineClaimsSubmission;

  if (step !== undefined) {
    const headerTitle = isTestKitFlow ? testKitClaim : medicalClaim;
    return (
      <OnlineClaimSubmissionHeader
        content={{ formDescription: description, formTitle: title, headerTitle, stepLabel, ...header }}
        headerRef={headerRef}
        headerTestID={headerTestID}
        limit={isTestKitFlow ? Steps.TESTKIT : Steps.MEDICAL}
        step={step}
        subtitle={subtitle}
      />
    );
  }
  if (!title) return null;

  const sheet = styles.onlineClaimSubmissionHeader;
  return (
    <View style={sheet.container}>
      <Text h2 maxFontSizeMultiplier={1.5} role="heading" style={sheet.headerTitle} testID={headerTestID}>
        {title}
      </Text>
      {subtitle ? <Text style={sheet.headerSubtitle}>{subtitle}</Text> : null}
      {description ? <Text bodySmall>{description}</Text> : null}
    </View>
  );
}

/** The frame of every submission screen: a heading, the body, and buttons that sink to the foot of a short page. */
export function SubmissionStep({ buttons = [], cancel, children, error, ...header }: SubmissionStepProps) {
  const { content, styles } = useClaimsContextOnly();
  const sheet = styles.submissionStep;
  const { button: wayOut, ...alert } = error || {};
  return (
    <View style={sheet.container}>
      <UnsavedClaim />
      <InputScroll
        contentContainerStyle={sheet.content}
        pinned={error && <PageAlert {...alert} type="error" />}
        tabIndex={0}
      >
        <StepHeader {...header} />
        {children}
        <View style={sheet.buttonContainer}>
          {(wayOut ? [wayOut] : buttons).map((button) => button && <Button key={button.title} {...button} />)}
          {cancel && (
            <View style={sheet.cancelLink}>
              <Link {...cancel} label={cancel.label ?? content.claimForm.cancel} />
            </View>
          )}
        </View>
      </InputScroll>
    </View>
  );
}
