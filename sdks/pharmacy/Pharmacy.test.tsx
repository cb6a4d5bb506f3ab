import { screen, userEvent } from '@testing-library/react-native';

import { AppUrl } from '@core/models';
import { renderScreen } from '@testing/render';
import { type CannedAnswers, httpError } from '@testing/service';

import { Screen } from './contract';
import { PharmacyNavigator } from './PharmacyNavigator';

const press = async (testId: string) => userEvent.press(await screen.findByTestId(testId));

test('the landing’s menu leads to the order list, which counts, sorts and searches the orders', async () => {
  await renderScreen(<PharmacyNavigator />, { hosted: true });
  await press('pharmacy.landing.pharmacyMenu');
  await press('pharmacy.menu.ORDER_STATUS');

  expect(await screen.findByText('Orders placed: 3')).toBeVisible();
  expect(screen.getAllByTestId('pharmacy.orders.order')[0]).toHaveTextContent(
    /48266035.*Payment Hold.*problem with your payment/,
  );

  await userEvent.type(screen.getByPlaceholderText('Medicine or order number'), 'amox');
  expect(screen.getByTestId('pharmacy.orders.order')).toHaveTextContent(/Amoxicillin 12\.5MG\/5ML/);
});

test('express checkout takes the chosen prescriptions to the order review', async () => {
  const { navigationHandler } = await renderScreen(<PharmacyNavigator />, { hosted: true, language: 'ES' });
  expect(await screen.findByRole('button', { name: 'Revisar pedido' })).toBeDisabled();
  await userEvent.press(screen.getByRole('checkbox', { name: /^Atorvastatin/ }));
  await userEvent.press(screen.getByRole('button', { name: 'Revisar pedido' }));
  expect(navigationHandler.linkTo).toHaveBeenCalledWith(
    expect.objectContaining({ action: AppUrl.REVIEW_ORDER, params: { drugs: 'Atorvastatin 20MG' } }),
  );
});

test('orders that failed to load are asked for again', async () => {
  const answers: CannedAnswers = { GET_PHARMACY_ORDERS: httpError(503) };
  await renderScreen(<PharmacyNavigator />, { hosted: true, answers, params: { screen: Screen.ORDER_STATUS } });
  const retry = await screen.findByRole('button', { name: /try again/i });
  answers.GET_PHARMACY_ORDERS = { orders: [] };
  await userEvent.press(retry);
  expect(await screen.findByText('You have no orders yet')).toBeVisible();
});
