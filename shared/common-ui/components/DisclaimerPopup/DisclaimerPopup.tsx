import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { openOutside } from '@core/device';
import { formatLabelJsx } from '@core/format';

import { useStyles } from '../../theming/ComponentsContext';
import { spacing } from '../../theming/metrics';
import { typography } from '../../theming/typography';
import { CheckBox } from '../CheckBox/CheckBox';
import { Field } from '../Field/Field';
import { Link } from '../Link/Link';
import { Popup } from '../Popup/Popup';
import { Text } from '../Text/Text';
import { useDisclaimerPopup, type Disclaimer, type DisclaimerOptions } from './useDisclaimerPopup';

type DisclaimerStyles = Partial<
  Record<'body' | 'consentBody' | 'consentStatement' | 'privacyLink' | 'privacyNoteContainer', TextStyle>
> & { consent?: ViewStyle };

function PrivacyNote({ disclaimer, styles }: { disclaimer: Disclaimer; styles: DisclaimerStyles }) {
  const { privacyNote, privacyPolicyLink, privacyPolicyLinkLabel } = disclaimer;
  const { color } = useStyles('link').label;
  if (!privacyPolicyLink) return null;

  const open = () => openOutside(privacyPolicyLink);
  if (!privacyNote || !privacyPolicyLinkLabel) return <Link label={privacyPolicyLink} onPress={open} small />;

  const link = (
    <Text onPress={open} style={[layout.link, { color }, styles.privacyLink]}>
      {privacyPolicyLinkLabel}
    </Text>
  );
  return (
    <Text bodySmall style={styles.privacyNoteContainer}>
      {formatLabelJsx(privacyNote, { privacyPolicyLink: link })}
    </Text>
  );
}

/** Asks for consent before the member goes on to an outside service. */
export function DisclaimerPopup({ styles = {}, ...options }: DisclaimerOptions & { styles?: DisclaimerStyles }) {
  const { buttons, consentChecked, handleCancelPress, setConsentChecked } = useDisclaimerPopup(options);
  const entry = options.disclaimerId ? options.content[options.disclaimerId] : undefined;
  const disclaimer = typeof entry === 'object' ? entry : undefined;

  const message = disclaimer && (
    <View style={layout.message}>
      {disclaimer.subTitle ? <Text h5>{disclaimer.subTitle}</Text> : null}
      <Text bodySmall style={styles.body}>
        {disclaimer.body}
      </Text>
      <PrivacyNote disclaimer={disclaimer} styles={styles} />
      {disclaimer.consentStatement ? (
        <Text bodySmall style={styles.consentStatement}>
          {disclaimer.consentStatement}
        </Text>
      ) : null}
      <Field
        label={disclaimer.consentBody}
        reverse
        styles={{
          container: { marginBottom: 0, ...styles.consent },
          checkbox: { label: { ...typography.bodySmall, ...styles.consentBody } },
        }}
        type="checkbox"
      >
        <CheckBox checked={consentChecked} onPress={() => setConsentChecked(!consentChecked)} />
      </Field>
    </View>
  );

  return (
    <Popup
      buttons={buttons}
      message={message}
      onRequestClose={handleCancelPress}
      title={disclaimer?.title}
      visible={Boolean(disclaimer)}
    />
  );
}

const layout = StyleSheet.create({ link: { textDecorationLine: 'underline' }, message: { rowGap: spacing.u10 } });
