/*
 * Draws a badge with its picture, title, status and description, and below these an optional
 * progress bar. `useBadge` turns the id and the level into the name of the picture and supplies
 * the styles. With large text the picture and the texts stand below each other.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { ProgressBar, Text, useHasLargeText } from '@ui';

import { useBadge } from './useBadge';

interface BadgeProps {
  description: string;
  id: string;
  /** From 0 to 1. */
  progress?: number;
  /**
   * Shown below everything else, and independent of `progress`: it can appear without a bar.
   */
  progressLabel?: string;
  progressLevel: string;
  /**
   * Stands beside the title, whereas `statusLabel` stands under the bar and is dropped when
   * `progress` is undefined. A progress of 0 still draws the bar.
   */
  status?: string;
  statusLabel?: string;
  statusStyle?: StyleProp<TextStyle>;
  title: string;
}

/** One badge, or one level of a badge. */
export function Badge({
  description,
  id,
  progress,
  progressLabel,
  progressLevel,
  status,
  statusLabel,
  statusStyle,
  title,
}: BadgeProps) {
  const { getIllustration, illustration, styles } = useBadge({ id, progressLevel });
  const isStacked = useHasLargeText();

  return (
    <>
      <View style={[styles.container, isStacked && layout.stacked]}>
        <View style={styles.illustrationContainer}>
          {getIllustration(illustration, { style: styles.illustration })}
        </View>
        <View style={!isStacked && styles.subContainer}>
          <View style={styles.textContainer}>
            <Text h3 style={styles.title}>
              {title}
            </Text>
            <Text caption style={[styles.badgeLabel, statusStyle]}>
              {status}
            </Text>
          </View>
          <Text>{description}</Text>
        </View>
      </View>
      {progress === undefined ? null : (
        <View style={styles.progressBarContainer}>
          <ProgressBar progress={progress} size="small" styles={styles.progressBar} />
          <View style={styles.labelContainer}>
            <Text caption style={styles.badgeLabel}>
              {statusLabel}
            </Text>
          </View>
        </View>
      )}
      {progressLabel ? <Text h5>{progressLabel}</Text> : null}
    </>
  );
}

/**
 * Comes after the container's own style in the list, so its direction and alignment win. It does
 * not depend on the theme and can be created once.
 */
const layout = StyleSheet.create({ stacked: { alignItems: 'stretch', flexDirection: 'column' } });
