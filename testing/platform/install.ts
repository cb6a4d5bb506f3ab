/**
 * Mocks platform modules for whatever is required after the call.
 */
export function installFakes(fakes: Record<string, () => object>) {
  for (const [path, factory] of Object.entries(fakes)) jest.doMock(`@platform/${path}`, factory);
}
