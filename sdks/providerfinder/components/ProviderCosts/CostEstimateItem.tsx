import { View } from 'react-native';

import { formatCurrency } from '@core/format';
import { Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

type Price = number | string | undefined;

/** An amount that is not known gives nothing. One that comes as a text stays as it is. */
export function getFormattedPrice(price: Price, payPeriod?: string): string | undefined {
  if (price === undefined || price === '' || Number.isNaN(price)) return undefined;
  const amount = typeof price === 'number' ? formatCurrency(price) : price;
  return payPeriod ? `${amount} ${payPeriod}` : amount;
}

export interface CostEstimateItemProps {
  /** Sets the row apart from the others. */
  additionalInfo?: boolean;
  description?: string;
  hideSeparator?: boolean;
  payPeriod?: string;
  price: Price;
  title: string;
}

/** One cost. Without a price there is no row. */
export function CostEstimateItem(props: CostEstimateItemProps) {
  const { additionalInfo, description, hideSeparator, payPeriod, price, title } = props;
  const { styles } = useProviderFinderContext('costEstimateItem');
  const amount = getFormattedPrice(price, payPeriod);
  if (!amount) return null;

  return (
    <View
      accessible
      style={[styles.container, additionalInfo && styles.grayBackground, !hideSeparator && styles.separator]}
    >
      <View style={styles.title}>
        <Text h5 style={styles.name}>
          {title}
        </Text>
        <Text h5>{amount}</Text>
      </View>
      {description ? (
        <Text bodySmall style={styles.description}>
          {description}
        </Text>
      ) : null}
    </View>
  );
}
