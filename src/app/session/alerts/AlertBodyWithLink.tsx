import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useTavrinContext } from '../../state';

interface AlertBodyWithLinkProps {
  label: string;
  onPress: () => void;
  testID: string;
  text: string;
}

export function AlertBodyWithLink({ text, ...link }: AlertBodyWithLinkProps) {
  const { getIcon } = useTavrinContext().businessContext;
  return (
    <>
      <Text bodySmall>{text}</Text>
      <Link
        {...link}
        icon={getIcon(Icon.CHEVRON_RIGHT_ROUND)}
        iconEnd
        styles={{ container: { alignSelf: 'flex-start' } }}
      />
    </>
  );
}
