import { defaultSdkColors, defaultStyles, getSdkColors } from '.';

test('the secondary color of the host theme reaches the header and nothing else', () => {
  const [own, branded] = [defaultSdkColors, getSdkColors('#D1202F')].map(defaultStyles);
  expect(branded?.header.wrapper).toEqual({ backgroundColor: '#D1202F' });
  expect({ ...branded, header: { ...branded?.header, wrapper: own?.header.wrapper } }).toEqual({ ...own });
  expect(getSdkColors()).toEqual(defaultSdkColors);
});

test('a date range reads on a light and on a dark ground', () => {
  const { dark, light } = defaultStyles(defaultSdkColors).dateRangeSelector;
  const colors = [dark, light].map(({ dateLabel, disabledCaret, enabledCaret }) =>
    [dateLabel, enabledCaret, disabledCaret].map(({ color }) => color),
  );
  expect(colors).toEqual([
    ['white', 'white', '#999999'],
    ['black', defaultSdkColors.dateRangeSelectorMode.enabledCaret.color, '#666666'],
  ]);
});
