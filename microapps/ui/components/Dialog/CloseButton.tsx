import { useComponentsContent } from '../../content';
import { IconButton } from '../Button/IconButton';

/** For a window that has no other button to leave it by. */
export function CloseButton({ onPress, testID }: { onPress: () => void; testID?: string }) {
  const { close } = useComponentsContent('alert');
  return <IconButton accessibilityLabel={close} icon="close" onPress={onPress} testID={testID} variant="text" />;
}
