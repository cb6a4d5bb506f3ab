import { ScrollView } from '@ui';

import { BiometricsSetup } from './BiometricsSetup';
import { DeleteDigitalAccount } from './DeleteDigitalAccount';
import { manageAccountStyles } from './manageAccountStyles';
import type { DeleteDigitalAccountProps } from './useDeleteDigitalAccount';

/** Without `deletion` the account cannot be deleted here. */
export function ManageAccount({ deletion }: { deletion?: DeleteDigitalAccountProps }) {
  return (
    <ScrollView styles={{ contentContainer: manageAccountStyles.page }}>
      <BiometricsSetup />
      {deletion && <DeleteDigitalAccount {...deletion} />}
    </ScrollView>
  );
}
