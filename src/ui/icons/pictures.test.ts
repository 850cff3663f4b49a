/*
 * Gathers the pictures of several modules and checks that each parses and that colours arrive
 * unchanged. The scenes of `creditHabits` come in through `./pictures`, which exports them again.
 */
import { parse } from 'react-native-svg';
import * as mark from '@/assets/app/mark';
import * as app from '@/assets/app/pictures';
import * as spares from '@/assets/common/spares';
import * as explore from '@/assets/home/explore';
import * as home from '@/assets/home/pictures';
import * as tabs from '@/assets/home/tabs';
import * as onboarding from '@/assets/onboarding/pictures';
import { svgOfData } from '../svg/markup';
import * as lines from './line';
import * as icons from './pictures';

const modules = { spares, mark, app, explore, home, tabs, onboarding, lines, icons };
/**
 * Functions are called without arguments, so each needs defaults that give a whole picture.
 */
const pictures = Object.entries(modules).flatMap(([module, all]) =>
  Object.entries(all).map(([name, picture]): [string, string] => [
    `${module}.${name}`,
    typeof picture === 'function' ? picture() : picture,
  ]),
);

test('every picture can be drawn on a phone, which is stricter than a browser', () => {
  // Collects names instead of stopping at the first failure, so one run lists all broken pictures.
  const broken = pictures.flatMap(([name, picture]) => {
    try {
      // A missing number or colour ends up as a word in the text, which the parser alone need not
      // reject.
      const isWhole = parse(svgOfData(picture))?.children.length && !/NaN|undefined/.test(picture);
      return isWhole ? [] : [name];
    } catch (error) {
      return [`${name}: ${error}`];
    }
  });
  expect(broken).toEqual([]);
});

test('a colour reaches every line that takes one, unchanged', () => {
  const color = 'rgba(110, 130, 170, 1)';
  const { BackArrow, CheckIconXml, rightArrow, rightPointedArrow, rightRoundedArrowXml } = icons;
  for (const icon of [BackArrow, CheckIconXml, rightArrow, rightPointedArrow]) {
    // The name stands on both sides only to show which icon failed.
    expect([icon.name, icon(color).match(/stroke="([^"]*)"/g)]).toEqual([icon.name, [`stroke="${color}"`]]);
  }
  // Three pieces mean two uses: the ring and the arrow.
  expect(rightRoundedArrowXml(color).split(color)).toHaveLength(3);
});
