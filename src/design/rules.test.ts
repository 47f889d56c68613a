import { sliderValueAt } from './base/BaseSlider';
import { responsiveSize, responsiveTypeSize } from './fonts';
import { easedFade } from './gradient';
import { initialsOf } from './initials';
import { statusBarStyleFor } from './status-bar-style';
import { typography } from './typography';

test.each([
  ['#456A63', 'light'],
  ['#456a63', 'light'],
  ['#F67E2B', 'light'],
  ['#ADADAD', 'light'],
  ['#AEAEAE', 'dark'],
  ['#8FB3E0', 'dark'],
  ['#FFF', 'dark'],
  ['rgba(0,0,0,1)', 'dark'],
  [undefined, 'dark'],
])('behind %s the status bar is %s', (color, style) => expect(statusBarStyleFor(color)).toBe(style));

test('a faded gradient runs from its peak to clear, rounded at both steps', () => {
  const stops = easedFade('69,106,99', 0, 0.96).split(', ');
  expect(stops).toHaveLength(22);
  expect([stops[0], stops[1], stops[3], stops[11], stops[16], stops[21]]).toEqual([
    'linear-gradient(0deg',
    'rgba(69,106,99,0.96) 0%',
    'rgba(69,106,99,0.951) 10%',
    'rgba(69,106,99,0.48) 50%',
    'rgba(69,106,99,0.1) 75%',
    'rgba(69,106,99,0) 100%)',
  ]);
});

test('type sizes go to the nearest half, lengths to the nearest whole', () => {
  expect([14.5, 0.8, -0.21, -0.76, 1.26, -1.02].map(responsiveTypeSize)).toEqual([14.5, 1, 0, -1, 1.5, -1]);
  expect([22, 22.5, -22.5].map(responsiveSize)).toEqual([22, 23, -22]);
  expect([typography.displayLg.letterSpacing, typography.h3.letterSpacing]).toEqual([-1, 0]);
});

test.each([
  ['green-field farm supplies', 'GS'],
  ['  claudine ', 'C'],
  ['-umwali-', 'U'],
  ['   ', ''],
  [undefined, ''],
])('the initials of %j are %j', (name, initials) => expect(initialsOf(name)).toBe(initials));

test.each([
  [0.5, { min: 0, max: 100, step: 1 }, 50],
  [-0.1, { min: 1, max: 30, step: 1 }, 1],
  [1.4, { min: 0, max: 100, step: 1 }, 100],
  [0.3, { min: 0, max: 10, step: 2.5 }, 2.5],
  [1, { min: 0, max: 11, step: 3 }, 11],
  [0.7, { min: 4, max: 4, step: 1 }, 4],
])('a slider touched at %d of %j gives %d', (fraction, bounds, value) =>
  expect(sliderValueAt(fraction, bounds)).toBe(value),
);
