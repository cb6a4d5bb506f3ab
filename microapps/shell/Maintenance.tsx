import { EmptyState, ScrollSurface, type Theme, useComponentsContent, useMicroappTheme } from '@microapps/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface MaintenanceProps {
  /** In place of the kit's own texts. */
  content?: { message?: string; title: string };
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const maintenanceStyles = ({ dimensions }: Theme): ViewStyle => ({
  alignItems: 'center',
  flexGrow: 1,
  justifyContent: 'center',
  paddingHorizontal: dimensions['Paddings/Page/Left-right/16'],
  paddingVertical: dimensions['Paddings/Page/24'],
});

/** Tells the member that a screen is under maintenance, and leaves the way back open. */
export function Maintenance({ containerStyle, content, testID }: MaintenanceProps) {
  const kitTexts = useComponentsContent('maintenance');
  const { theme } = useMicroappTheme();
  const { message, title } = content ?? kitTexts;
  return (
    <ScrollSurface
      backgroundColor="Schemes/Surface Container Lowest"
      contentContainerStyle={[maintenanceStyles(theme), containerStyle]}
      testID={testID}
    >
      <EmptyState
        announcePoliteness="polite"
        icon="information-outline"
        message={message}
        shape="ghost"
        style={styles.notice}
        title={title}
      />
    </ScrollSurface>
  );
}

const styles = StyleSheet.create({ notice: { alignSelf: 'stretch' } });
