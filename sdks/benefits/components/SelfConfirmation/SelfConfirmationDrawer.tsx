/*
 * Renders the form in which a member confirms a condition, with explanatory text, a PDF link and a
 * checkbox. The submit button is disabled until the box is ticked and shows loading while the
 * request runs. A failed request puts an alert above the text and leaves the form in place for
 * another attempt.
 */
import { View } from 'react-native';

import { CheckBox, Drawer, Field, InlineAlert, PdfLink, Text } from '@ui';

import { BenefitContent } from '../BenefitContent';
import { type SelfConfirmationRequest, useSelfConfirmationDrawer } from './useSelfConfirmationDrawer';

/**
 * The tick and the submission state belong to this component and not to `visible`, so hiding the
 * drawer does not by itself reset them.
 */
export function SelfConfirmationDrawer({ visible, ...props }: SelfConfirmationRequest & { visible: boolean }) {
  const { content, hasFailed, isConfirmed, isSending, onPdfLinkPress, onSubmitPress, setConfirmed, styles } =
    useSelfConfirmationDrawer(props);
  const { intro, pdfLink, submit, submitError, title } = content.selfConfirmation;

  return (
    <Drawer
      buttons={[{ disabled: !isConfirmed, loading: isSending, onPress: onSubmitPress, title: submit }]}
      onRequestClose={props.onClose}
      title={title}
      visible={visible}
    >
      <View style={styles.parts.section}>
        {hasFailed && <InlineAlert type="error">{submitError}</InlineAlert>}
        <Text>{intro}</Text>
        <BenefitContent content={content.chronicConditionsContent} />
        <PdfLink small label={pdfLink} onPress={onPdfLinkPress} />
        <Field reverse label={content.essentialExtraBenefits.confirmCondition} type="checkbox">
          <CheckBox checked={isConfirmed} onPress={() => setConfirmed(!isConfirmed)} />
        </Field>
      </View>
    </Drawer>
  );
}
