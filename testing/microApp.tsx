import {
  createRpcBinding,
  createTenantAnalyticsMapping,
  useDownloadFile,
  useMetrics,
  useNavigationHandler,
  useSaveFile,
} from '@microapps/runtime';
import { createMicroApp, createMicroAppStack, createUseMicroappContextHook } from '@microapps/shell';
import { Button, Text } from '@microapps/ui';
import { MicroAppName } from '@models/lib/common';
import { IdCardPublicMicroappDataSchema } from '@models/lib/idcard';
import { idcardPublicProcedures, spendingAccountsProcedures } from '@models/lib/procedures';
import { Feature, SpendingAccountsMicroappDataSchema, TransactionDocumentType } from '@models/lib/spending-accounts';
import { useNavigation } from '@react-navigation/native';
import { useMutation, useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { inBothLanguages } from '@core/content';

// A micro app of two screens, which uses each thing that the runtime offers once.

const rpc = createRpcBinding(spendingAccountsProcedures);

const useTestContext = createUseMicroappContextHook({
  microapp: 'test',
  content: inBothLanguages((t) => ({
    home: { contactUs: t('Contact us', 'Contáctenos'), details: t('Details', 'Detalles'), title: t('Home', 'Inicio') },
    navigator: { Home: t('Accounts', 'Cuentas'), Details: t('Account', 'Cuenta') },
  })),
  features: Feature,
  styles: { home: ({ isMobile }) => ({ container: { padding: isMobile ? 8 : 16 } }) },
});

function Home() {
  const { analyticsId, content, features, logger, styles } = useTestContext('home');
  const { navigate } = useNavigationHandler();
  const navigation = useNavigation();
  const { trackAction } = useMetrics('home');
  const { data, isError } = useQuery(rpc.useProcedures().spendingAccounts.v1.accountsSummary.queryOptions());
  const { content: texts } = useDownloadFile();
  const saveFile = useSaveFile();
  const { mutate: download, error } = useMutation({
    ...rpc.useProcedures().spendingAccounts.v1.transactionDocument.mutationOptions(),
    onSuccess: (file) => saveFile(file),
  });

  return (
    <View style={styles.container}>
      <Text>{content.title}</Text>
      {features.size > 0 ? <Text>{[...features].join()}</Text> : null}
      <Text>{isError ? 'failed' : data ? 'loaded' : 'loading'}</Text>
      {error ? <Text>{texts.downloadFailed}</Text> : null}
      <Button label={content.details} onPress={() => navigation.navigate('Details' as never)} />
      <Button
        label={content.contactUs}
        onPress={() => {
          void trackAction(analyticsId`contact-us`);
          logger.info('Contact us');
          navigate('contact-us');
        }}
      />
      <Button
        label="Download"
        onPress={() => download({ documentId: '1', documentType: TransactionDocumentType.EOB })}
      />
    </View>
  );
}

function Details() {
  return <Text>Details of the account</Text>;
}

const TestNavigator = createMicroAppStack<{ Home: undefined; Details: undefined }>(
  {
    Home: { getComponent: () => Home, isLanding: true, maintenanceFlags: [Feature.MAINTENANCE] },
    Details: { getComponent: () => Details },
  },
  () => useTestContext('navigator').content,
);

const TestDetailsNavigator = createMicroAppStack<{ Details: undefined }>(
  { Details: { getComponent: () => Details } },
  () => useTestContext('navigator').content,
);

export const TestMicroApp = createMicroApp({
  name: MicroAppName.SPENDING_ACCOUNTS,
  dataSchema: SpendingAccountsMicroappDataSchema,
  rpc,
  getAnalyticsMapping: createTenantAnalyticsMapping({
    defaultMapping: { 'test.home.contact-us': 'host.contactUs' },
    tenants: { 'orlith-commercial': async () => ({ analyticsMapping: {} }) },
  }),
  getNavigator: () => TestNavigator,
  pathConfig: { Home: { path: 'home' }, Details: { path: 'details' } },
});

/** The same before login. */
export const PublicTestMicroApp = createMicroApp({
  name: MicroAppName.IDCARD,
  dataSchema: IdCardPublicMicroappDataSchema,
  rpc: createRpcBinding(idcardPublicProcedures, { isPublic: true }),
  getAnalyticsMapping: createTenantAnalyticsMapping({ defaultMapping: {}, tenants: {} }),
  getNavigator: () => TestDetailsNavigator,
  pathConfig: { Details: { path: 'details' } },
  isPublic: true,
});
