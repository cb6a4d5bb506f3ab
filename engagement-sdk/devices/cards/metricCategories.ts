/*
 * Describes each metric category in one table: its name, unit, metric types and the words that
 * explain its values. The functions at the end look a category up there, so callers need no cases
 * of their own. The nutritionOn flag affects Nutrition alone, which grows from calories to four
 * metrics and changes its name and unit.
 */
import { type DeviceLabels, MetricType } from '../data/metrics';

/**
 * The values also end up in the tracker rows' test IDs and navigation parameters, so changing one
 * changes those too.
 */
export enum MetricCategory {
  Dental = 'dental',
  Nutrition = 'nutrition',
  Sleep = 'sleep',
  Steps = 'steps',
  Weight = 'weight',
}

/** The dental one follows for those who have it. */
export const metricCategories = [
  MetricCategory.Steps,
  MetricCategory.Weight,
  MetricCategory.Nutrition,
  MetricCategory.Sleep,
];

interface CategoryTraits {
  measurement?: (labels: DeviceLabels) => string;
  name: (labels: DeviceLabels, nutritionOn: boolean) => string;
  /**
   * Order matters: HealthTrackingCard takes the icon and format from the first type and shows the
   * values in this order.
   */
  types: (nutritionOn: boolean) => MetricType[];
  unit?: (labels: DeviceLabels, nutritionOn: boolean) => string;
}

/**
 * The Record type makes the compiler ask for an entry whenever a category is added.
 */
const traits: Record<MetricCategory, CategoryTraits> = {
  [MetricCategory.Dental]: {
    // Names the values in the order of the types below. Labels 'brushed' and 'flossed' give
    // '(brushed & flossed)', which lines up with two values joined by '&'.
    measurement: ({ brushed, flossed }) => `(${brushed} & ${flossed})`,
    name: ({ dental }) => dental,
    types: () => [MetricType.Brush, MetricType.Floss],
  },
  [MetricCategory.Nutrition]: {
    name: ({ calories, nutrition }, nutritionOn) => (nutritionOn ? nutrition : calories),
    types: (nutritionOn) =>
      nutritionOn ? [MetricType.Calories, MetricType.Carbs, MetricType.Protein, MetricType.Fat] : [MetricType.Calories],
    // Empty while the name is itself the calories label; the row then shows no unit.
    unit: ({ caloriesUnit }, nutritionOn) => (nutritionOn ? caloriesUnit : ''),
  },
  [MetricCategory.Sleep]: {
    name: ({ sleep }) => sleep,
    types: () => [MetricType.Sleep],
    unit: ({ sleepUnit }) => sleepUnit,
  },
  [MetricCategory.Steps]: { name: ({ steps }) => steps, types: () => [MetricType.Steps] },
  [MetricCategory.Weight]: {
    name: ({ weight }) => weight,
    types: () => [MetricType.Weight],
    unit: ({ weightUnit }) => weightUnit,
  },
};

export const metricTypesInCategory = (category: MetricCategory, nutritionOn: boolean): MetricType[] =>
  traits[category].types(nutritionOn);

export const metricCategoryToName = (labels: DeviceLabels, category: MetricCategory, nutritionOn: boolean): string =>
  traits[category].name(labels, nutritionOn);

/**
 * A category without a unit gives an empty string, which the row leaves out.
 */
export const metricCategoryDefaultUnit = (
  labels: DeviceLabels,
  category: MetricCategory,
  nutritionOn: boolean,
): string => traits[category].unit?.(labels, nutritionOn) ?? '';

export const measurementForMetricCategory = (labels: DeviceLabels, category: MetricCategory): string | undefined =>
  traits[category].measurement?.(labels);
