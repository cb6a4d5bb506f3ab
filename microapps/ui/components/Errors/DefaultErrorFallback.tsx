/*
 * Fills the space with a centred card that names the failure and offers a button to try again. The
 * same title and message are shown and handed to the announcement hook, whose result is spread on
 * the card. It holds no state: pressing the button calls the reset it was given, and the boundary
 * decides what follows.
 */
import { StyleSheet } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';

import { useComponentsContent } from '../../content';
import { useComponentsTheme } from '../../theme';
import { Button } from '../Button/Button';
import { CardComponent } from '../Card/CardComponent';
import { Surface } from '../Surface/Surface';
import { Text } from '../Text/Text';

interface DefaultErrorFallbackProps {
  error: Error;
  resetErrorBoundary: () => void;
}

export function DefaultErrorFallback({ error, resetErrorBoundary }: DefaultErrorFallbackProps) {
  const { dimensions } = useComponentsTheme();
  const { defaultMessage, retryButton, title } = useComponentsContent('errorBoundary');
  // An error with an empty message falls back to the default text. This needs || and not ??, since
  // an empty string is not nullish.
  const message = error.message || defaultMessage;
  // Built from the final message, so what is spoken matches what is shown.
  const liveRegion = useAnnouncement(`${title}. ${message}`);
  return (
    <Surface
      backgroundColor="Schemes/Surface Container Lowest"
      style={[styles.container, { padding: dimensions['Spacings/3'] }]}
    >
      <CardComponent
        {...liveRegion}
        backgroundColor="Schemes/Surface Container Low"
        padding="Spacings/3"
        role="alert"
        style={[styles.card, { gap: dimensions['Spacings/2'] }]}
      >
        <Text color="Schemes/On Surface" style={styles.text} variant="titleMedium">
          {title}
        </Text>
        <Text color="Schemes/On Surface Variant" style={[styles.text, { marginBottom: dimensions['Spacings/2'] }]}>
          {message}
        </Text>
        <Button label={retryButton} onPress={resetErrorBoundary} />
      </CardComponent>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center' },
  container: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  text: { textAlign: 'center' },
});
