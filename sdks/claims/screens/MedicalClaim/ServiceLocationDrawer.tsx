import { useRef, useState } from 'react';

import { Drawer, Field, Input, InputScroll, Radio, type ScrollViewHandle } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { onlineClaimsSubmissionOtherServiceLocationValidationSchema } from './medicalClaimSchema';

const TEST_ID = 'claims.onlineClaimsSubmissionServiceLocationDrawer';

interface ServiceLocationDrawerProps {
  /** The line's present code. One that is not in the list shows as another place. */
  code: string;
  onCancelPress: () => void;
  onSave: (code: string) => void;
  visible: boolean;
}

export function OnlineClaimsSubmissionServiceLocationDrawer({
  code,
  onCancelPress,
  onSave,
  visible,
}: ServiceLocationDrawerProps) {
  const { content: texts, styles } = useClaimsContextOnly();
  const content = texts.onlineClaimsSubmissionMedicalClaimInfo;
  const { otherServiceLocation: other, serviceLocationItemsList: places } = content;
  const scrollRef = useRef<ScrollViewHandle>(null);
  const [edits, setEdits] = useState<{ otherServiceLocation?: string; serviceValue?: string }>({});

  const isOtherCode = code !== '' && !places.some(({ value }) => value === code);
  const { otherServiceLocation = isOtherCode ? code : '', serviceValue = isOtherCode ? other.value : code } = edits;
  const isOther = serviceValue === other.value;
  const canSave = isOther
    ? onlineClaimsSubmissionOtherServiceLocationValidationSchema().safeParse({ otherServiceLocation }).success
    : serviceValue !== '';

  const otherInput = (
    <Field testID={`${TEST_ID}.otherServiceLocation`}>
      <Input
        keyboardType="number-pad"
        maxLength={2}
        onChangeText={(text) => setEdits({ ...edits, otherServiceLocation: text })}
        placeholder={content.otherServiceLocationCode}
        returnKeyType="done"
        value={otherServiceLocation}
      />
    </Field>
  );

  return (
    <Drawer
      buttons={[
        {
          disabled: !canSave,
          onPress: () => onSave(isOther ? otherServiceLocation.padStart(2, '0') : serviceValue),
          testID: `${TEST_ID}.save`,
          title: content.save,
        },
        { inverted: true, onPress: onCancelPress, testID: `${TEST_ID}.cancel`, title: content.cancel },
      ]}
      onHide={() => setEdits({})}
      onRequestClose={onCancelPress}
      scrollViewEnabled={false}
      title={content.selectServiceLocation}
      visible={visible}
    >
      <InputScroll
        ref={scrollRef}
        contentContainerStyle={styles.submissionStep.flush}
        onContentSizeChange={() => isOther && scrollRef.current?.scrollToEnd()}
      >
        <Radio
          accessibilityLabel={content.selectServiceLocation}
          items={[...places, { ...other, children: otherInput }]}
          onValueChange={(value) => setEdits({ ...edits, serviceValue: value })}
          value={serviceValue}
        />
      </InputScroll>
    </Drawer>
  );
}
