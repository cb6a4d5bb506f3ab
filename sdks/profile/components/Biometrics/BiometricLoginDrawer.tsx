import { StyleSheet } from 'react-native';

import { Drawer, Text, ModalPriority } from '@ui';

import { useBiometricLoginContext } from './BiometricLoginContext';
import { useBiometricInvitation } from './useBiometricInvitation';

/** The reminder for a member who passed on the first invitation. Mount it only while it is due. */
export function BiometricLoginDrawer() {
  const { setBiometricLoginDrawerVisible } = useBiometricLoginContext();
  const close = () => setBiometricLoginDrawerVisible(false);
  const { enableButton, notNowButton, paragraphs, title } = useBiometricInvitation(close);

  return (
    <Drawer
      buttons={[enableButton, notNowButton]}
      onRequestClose={close}
      priority={ModalPriority.LOW}
      testID="biometricLoginDrawer"
      title={title}
      visible
    >
      {paragraphs.map((paragraph) => (
        <Text key={paragraph} style={styles.paragraph}>
          {paragraph}
        </Text>
      ))}
    </Drawer>
  );
}

const styles = StyleSheet.create({ paragraph: { marginBottom: 12 } });
