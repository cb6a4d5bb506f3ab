/*
 * Lets the user choose under which of the doctor's ids the change is made. The hook supplies the
 * ids from the route, the choice kept in the context and the state of the check that Next starts.
 * While the check runs, the buttons show it as loading; when it fails with a message, that message
 * appears on top and Next is disabled.
 */
import { View } from 'react-native';

import { ContentRenderer, InlineAlert, Radio, ScrollView, Text } from '@ui';

import { NewPcp } from './NewPcp';
import { PcpIdInfo } from './PcpIdInfo';
import { StepButtons } from './StepButtons';
import { StepTitle } from './StepTitle';
import { usePcpSelectPcpId } from './usePcpSelectPcpId';

export function PcpSelectPcpId() {
  const step = usePcpSelectPcpId();
  // `validationMessage` is a single block, while the renderer takes a list, hence the wrapping
  // below. A link inside it starts a new doctor search.
  const { content, pcpIds, provider, styles, validationMessage } = step;

  return (
    <ScrollView>
      {validationMessage && (
        <InlineAlert testID={step.testId`message`} type="error">
          <ContentRenderer content={[validationMessage]} linkAction={step.onSearchPress} noScrollView />
        </InlineAlert>
      )}
      <StepTitle>{content.title}</StepTitle>
      <Text>{content.subTitle}</Text>
      <View style={styles.subContainer}>
        <Text h4 role="heading">
          {content.newPcp}
        </Text>
        <NewPcp {...provider} />
      </View>
      <View style={styles.subContainer}>
        <Text h4 role="heading">
          {content.selectPcpId}
        </Text>
        {pcpIds.length > 1 && <Text>{content.moreThanOnePcpInfo}</Text>}
        <Radio
          accessibilityLabel={content.selectPcpId}
          items={pcpIds.map((entry) => ({
            accessibilityLabel: entry.pcpId,
            label: <PcpIdInfo {...entry} />,
            value: entry.pcpId,
          }))}
          onValueChange={step.onPcpIdChange}
          value={step.selectedPcpId?.pcpId}
        />
      </View>
      <StepButtons
        disabled={step.isNextDisabled}
        loading={step.validatingPcpInfo}
        next={content.next}
        onNext={step.onNext}
        onPrevious={step.onPrevious}
        previous={content.previous}
      />
    </ScrollView>
  );
}
