import { tabPadding } from './tabPadding';

test('tabs that fit share the bar', () => {
  expect(tabPadding([60, 60, 60, 60], 360)).toBe(15);
});

test.each([
  ['four tabs that would just fill the bar', [62, 62, 62, 62, 70, 70], 360],
  ['three long tabs', [92, 92, 92, 60, 60], 360],
  ['uneven tabs', [48, 88, 60, 78, 110, 40], 390],
])('the edge clips a label: %s', (_name, widths, barWidth) => {
  const padding = tabPadding(widths, barWidth);
  const visibleShares = widths.map((width, index) => {
    const start = widths.slice(0, index).reduce((sum, one) => sum + one + 2 * padding, padding);
    return (barWidth - start) / width;
  });
  expect(visibleShares.some((share) => share > 0.15 && share < 0.85)).toBe(true);
});
