import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { LoadingIndicator, Text, Touchable } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getPageNumbers } from './pageNumbers';

interface PaginationProps {
  isLoading: boolean;
  onPageChange: (pageNumber: number) => void;
  pageCount: number;
  pageNumber: number;
}

export function Pagination({ isLoading, onPageChange, pageCount, pageNumber }: PaginationProps) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('listView');
  if (pageCount < 2) return null;
  if (isLoading) return <LoadingIndicator size="large" />;

  const arrow = (target: number, label: string, isBack: boolean) => (
    <Touchable
      aria-label={label}
      disabled={target < 1 || target > pageCount}
      onPress={() => onPageChange(target)}
      style={[styles.pageTarget, (target < 1 || target > pageCount) && styles.hidden]}
      testID={testId(isBack ? 'previousPage' : 'nextPage')}
    >
      {getIcon(Icon.ANGLE_RIGHT, { style: [styles.angleRightIcon, isBack && styles.flip] })}
    </Touchable>
  );

  return (
    <View aria-label={content.pages} role="navigation" style={styles.paginationContainer}>
      {arrow(pageNumber - 1, content.previousPage, true)}
      {getPageNumbers(pageNumber, pageCount).map((page) => {
        const isCurrent = page === pageNumber;
        return (
          <Touchable
            aria-label={formatLabel(content.page, { page })}
            aria-selected={isCurrent}
            disabled={isCurrent}
            key={page}
            onPress={() => onPageChange(page)}
            style={styles.pageTarget}
            testID={testId(`page${page}`)}
          >
            <View style={isCurrent ? styles.circleSelected : styles.circle}>
              <Text
                bodySmall
                maxFontSizeMultiplier={1.3}
                style={isCurrent ? styles.pageButtonSelected : styles.pageButton}
              >
                {page}
              </Text>
            </View>
          </Touchable>
        );
      })}
      {arrow(pageNumber + 1, content.nextPage, false)}
    </View>
  );
}
