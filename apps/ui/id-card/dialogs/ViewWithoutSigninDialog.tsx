/*
 * Explains in a tall sheet what saved cards are and reports whether the member wants this card or
 * all of them. The buttons close the sheet through its handle and don't call onDismiss themselves.
 * It is passed to the sheet as onClose, so that the buttons and other ways of closing share one
 * path.
 */
import { type BottomSheetHandle, Button, Text, TextList } from '@microapps/ui';
import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { OfflineCardIllustration } from './OfflineCardIllustration';
import { ResponsiveModal } from './ResponsiveModal';

/**
 * Share of the window's height that the picture takes: a window of 800 gives a picture of 160.
 */
const IMAGE_HEIGHT = 0.2;
/**
 * Replaces the default snap points of ResponsiveModal, which spreads its props after its own. Kept
 * outside the component so that each render passes the same array.
 */
const SNAP_POINTS = ['95%'];

interface ViewWithoutSigninDialogProps {
  onActionPress: (which: 'all' | 'single') => void;
  onDismiss: () => void;
}

/** Explains saved cards, and offers to save this one or all. */
export function ViewWithoutSigninDialog({ onActionPress, onDismiss }: ViewWithoutSigninDialogProps) {
  const { content, styles, testId } = useIdCardComponentContext('viewWithoutSigninDialog');
  const { height } = useWindowDimensions();
  const sheet = useRef<BottomSheetHandle>(null);
  // Builds the press handler for one choice. The choice is reported before the sheet starts to
  // close, so the parent knows it by the time onDismiss runs.
  const choose = (which: 'all' | 'single') => () => {
    onActionPress(which);
    sheet.current?.close();
  };
  return (
    <ResponsiveModal
      actions={[
        {
          label: content.cancel,
          onPress: () => sheet.current?.close(),
          testID: testId`cancel-button`,
          variant: 'text',
        },
        { label: content.viewAll, onPress: choose('all'), testID: testId`secondary-button`, variant: 'text' },
      ]}
      onClose={onDismiss}
      ref={sheet}
      snapPoints={SNAP_POINTS}
      testID={testId`container`}
      title={content.title}
    >
      <View style={styles.container}>
        <Text testID={testId`supporting-text`}>{content.supporting}</Text>
        <View style={styles.image}>
          <OfflineCardIllustration height={Math.round(height * IMAGE_HEIGHT)} testID={testId`image`} />
        </View>
        <Text heading={3} variant="titleMedium">
          {content.pointsToRememberTitle}
        </Text>
        <TextList styleType="disc" testID={testId`points-list`}>
          {content.pointsToRemember.map((point) => (
            <Text key={point}>{point}</Text>
          ))}
        </TextList>
        <Button
          expand
          icon="arrow-right"
          label={content.primaryButton}
          onPress={choose('single')}
          testID={testId`primary-button`}
        />
      </View>
    </ResponsiveModal>
  );
}
