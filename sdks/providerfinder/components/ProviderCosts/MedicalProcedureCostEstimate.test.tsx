/*
 * Renders the procedure estimate with prepared answers for the procedure list and the cost, then
 * looks at the cost request that was sent.
 */
import { screen } from '@testing-library/react-native';

import { renderScreen } from '@testing/render';

import { mockProviderDetail } from '../../mocks/provider';
import { transformProviderDetails } from '../../services/adapters/provider';
import { ProviderDetailsContextProvider } from '../ProviderDetails/ProviderDetailsContext';
import { MedicalProcedureCostEstimate } from './MedicalProcedureCostEstimate';

/**
 * This price key must turn up again in the request body.
 */
const provider = transformProviderDetails({ ...mockProviderDetail, pdtStrKey: 'price-1' }, 'https://care.example/');

test('the cost of a procedure is asked for with its codes as they were listed', async () => {
  // The billing type arrives as billingType, is read by the component as type, and leaves as
  // billingType again, so a slip in either step shows here.
  const procedure = { billingType: 'HCPCS', code: 'G0101', name: 'Screening' };
  const { calls } = await renderScreen(
    <ProviderDetailsContextProvider providerDetails={provider}>
      <MedicalProcedureCostEstimate provider={provider} />
    </ProviderDetailsContextProvider>,
    {
      answers: {
        GET_CARE_COST_DETAIL: { costInfo: { estimatedBill: 80 } },
        GET_CARE_MEDICAL_PROCEDURES: { procedureCodes: [procedure] },
      },
      hosted: true,
    },
  );
  // Waiting for the formatted 80 ensures that the cost request has been made before the calls are
  // compared.
  expect(await screen.findByText('$80.00')).toBeVisible();
  expect(calls('GET_CARE_COST_DETAIL')).toMatchObject([
    { body: { pdtStrKey: 'price-1', procedureCodeCriteria: { billingType: 'HCPCS', code: 'G0101' } } },
  ]);
});
