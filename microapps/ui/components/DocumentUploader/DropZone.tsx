import { useIsDesktop } from '@microapps/runtime/device';
import { StyleSheet, View } from 'react-native';

import { useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';
import { Button } from '../Button/Button';
import { Icon } from '../Icon/Icon';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';

interface DropZoneProps {
  disabled?: boolean;
  onButtonPress?: () => void;
  testID?: string;
}

export function DropZone({ disabled = false, onButtonPress, testID = 'drop-zone' }: DropZoneProps) {
  const { colors } = useComponentsTheme();
  const content = useComponentsContent('dropZone');
  const isDesktop = useIsDesktop();
  return (
    <Surface
      backgroundColor="Schemes/Surface Container Lowest"
      style={[styles.zone, { borderColor: colors['Schemes/Primary'] }]}
      testID={testID}
    >
      <Surface backgroundColor="Schemes/Surface Container" style={styles.disc}>
        <Icon color="Schemes/On Surface Variant" name="drive-folder-upload" size={48} />
      </Surface>
      <View style={styles.texts}>
        <Text style={styles.text} testID={`${testID}-title`} variant="titleLarge">
          {content.title}
        </Text>
        {isDesktop && (
          <Text
            color="Schemes/On Surface Variant"
            style={styles.text}
            testID={`${testID}-subtitle`}
            variant="labelLarge"
          >
            {content.subtitle}
          </Text>
        )}
      </View>
      <Button
        disabled={disabled}
        label={content.button}
        onPress={onButtonPress}
        testID={`${testID}-select-button`}
        variant="outlined"
      />
    </Surface>
  );
}

const styles = StyleSheet.create({
  disc: { borderRadius: 40, padding: 16 },
  text: { textAlign: 'center' },
  texts: { gap: 4 },
  zone: {
    alignItems: 'center',
    borderRadius: 12,
    borderStyle: 'dashed',
    borderWidth: 1,
    gap: 16,
    justifyContent: 'center',
    minHeight: 200,
    padding: 24,
  },
});
