import { Drawer, Field, Input, InputScroll, Radio } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { useOnlineClaimsSubmissionServiceLocationDrawer } from './useServiceLocationDrawer';

interface ServiceLocationDrawerProps {
  /** The line's present code. */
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
  const { styles } = useClaimsContextOnly();
  const {
    content,
    disableSaveButton,
    onHide,
    onOtherServiceLocationChange,
    onScrollViewContentSizeChange,
    onServiceLocationSavePress,
    onServiceLocationValueChange,
    otherServiceLocation,
    scrollRef,
    serviceValue,
  } = useOnlineClaimsSubmissionServiceLocationDrawer(code, onSave);

  const otherInput = (
    <Field testID="claims.onlineClaimsSubmissionServiceLocationDrawer.otherServiceLocation">
      <Input
        keyboardType="number-pad"
        maxLength={2}
        onChangeText={onOtherServiceLocationChange}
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
          disabled: disableSaveButton,
          onPress: onServiceLocationSavePress,
          testID: 'claims.onlineClaimsSubmissionServiceLocationDrawer.save',
          title: content.save,
        },
        {
          inverted: true,
          onPress: onCancelPress,
          testID: 'claims.onlineClaimsSubmissionServiceLocationDrawer.cancel',
          title: content.cancel,
        },
      ]}
      onHide={onHide}
      onRequestClose={onCancelPress}
      scrollViewEnabled={false}
      title={content.selectServiceLocation}
      visible={visible}
    >
      <InputScroll
        ref={scrollRef}
        contentContainerStyle={styles.submissionStep.flush}
        onContentSizeChange={onScrollViewContentSizeChange}
      >
        <Radio
          accessibilityLabel={content.selectServiceLocation}
          items={[...content.serviceLocationItemsList, { ...content.otherServiceLocation, children: otherInput }]}
          onValueChange={onServiceLocationValueChange}
          value={serviceValue}
        />
      </InputScroll>
    </Drawer>
  );
}
