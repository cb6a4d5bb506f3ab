/*
 * Puts a screen's records into a common frame: an optional banner, the member switch, the member's
 * header, the records with a disclaimer, and the floating download button with its drawer. The
 * hook supplies the drawer's state and whether the switch is enabled; the selected member comes
 * from the shared context. Button and drawer stand beside the scroll view and outside the error
 * boundary, so they remain when the records fail to render.
 */
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';

import { ScrollView, Text } from '@ui';

import { getUserId, useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import { DownloadRecords } from '../DownloadRecords/DownloadRecords';
import { FloatingActionButtonContainer } from '../DownloadRecords/FloatingActionButtonContainer';
import { UserInfoHeader } from './UserInfoHeader';
import { UserToggle } from './UserToggle';
import { useSubCategoryTemplate } from './useSubCategoryTemplate';

interface SubcategoryTemplateProps {
  banner?: ReactNode;
  children: ReactNode;
}

/** The frame of every screen with records: whose they are, the records, and the way to download them. */
export function SubcategoryTemplate({ banner, children }: SubcategoryTemplateProps) {
  const {
    content,
    state,
    styles: { subcategoryTemplate: styles },
    theme,
  } = useMyHealthRecordsContextOnly();
  const { onDownloadRecordsPress, onDrawerClose, renderUserToggle, showDownloadRecords } = useSubCategoryTemplate();

  // The banner keeps its wrapping view even when absent, so that index 1 remains the switch, or
  // the header where there is no switch. A new user id as the key remounts the records and their
  // error boundary, which clears a failure along with the old member's state.
  return (
    <View style={styles.screen}>
      {/* The second child stays in view. */}
      <ScrollView stickyHeaderIndices={[1]} styles={{ contentContainer: styles.rootContainer }}>
        <View>{banner}</View>
        {renderUserToggle ? <UserToggle /> : <UserInfoHeader />}
        {renderUserToggle && <UserInfoHeader />}
        {/* By member, so that nothing of one person's is left under the name of the next. */}
        <View key={getUserId(state)} style={styles.errorBoundaryOuter}>
          <theme.errorBoundary.inline expectedHeight={200 * theme.scale} includePaddingHorizontal>
            <View style={styles.errorBoundaryInner}>
              {children}
              <Text caption style={styles.disclaimerText}>
                {content.shared.bottomDisclaimer}
              </Text>
            </View>
          </theme.errorBoundary.inline>
        </View>
      </ScrollView>
      <FloatingActionButtonContainer onDownloadRecordsPress={onDownloadRecordsPress} />
      <DownloadRecords onDrawerClose={onDrawerClose} visible={showDownloadRecords} />
    </View>
  );
}

/**
 * Call it once outside of rendering: each call makes a new component type, and React would remount
 * the whole screen if that happened on each render. The wrapped screen receives no props and gets
 * no banner.
 */
export function withSubcategoryTemplate(Screen: ComponentType): ComponentType {
  return function WithSubcategoryTemplate() {
    return (
      <SubcategoryTemplate>
        <Screen />
      </SubcategoryTemplate>
    );
  };
}
