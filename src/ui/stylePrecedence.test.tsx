import { render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecondaryButton as OutlinedButton } from './buttons/PrimaryButton';
import { SecondaryButton } from './buttons/SecondaryButton';
import { ThemeButton } from './buttons/ThemeButton';
import { BaseCard } from './cards/BaseCard';
import { TextComponent } from './TextComponent';

const styleOf = (element: ReactElement, find: () => { props: { style?: object } }) => {
  render(element);
  return StyleSheet.flatten(find().props.style);
};
const text = () => screen.getByText('Pay');
const button = () => screen.getByRole('button');

test('a text variant wins over the caller, key by key', () => {
  const style = { letterSpacing: -0.2, fontSize: 40, color: 'red' };
  const draw = (variant: string) => {
    const Loose = TextComponent as ComponentType<object>;
    return styleOf(<Loose {...{ variant, style, children: 'Pay' }} />, text);
  };
  expect(draw('DMSansSemiBold14')).toMatchObject({ letterSpacing: -0.42, fontSize: 14, color: 'red' });
  expect(draw('DMSansMedium14')).toMatchObject({ letterSpacing: -0.2, fontFamily: 'DMSans-Medium' });
  expect(draw('DMSansMedum14')).toEqual(style);
});

test('the title of a theme button takes either a variant or the caller style', () => {
  const style = { fontSize: 20 };
  expect(styleOf(<ThemeButton title="Pay" btnTitleStyle={style} />, text)).toMatchObject({ fontSize: 20 });
  const own = <ThemeButton title="Pay" btnTitleStyle={style} textVariant="DMSansSemiBold14" />;
  expect(styleOf(own, text)).toEqual({
    flexShrink: 1,
    color: '#FFF',
    fontFamily: 'DMSans-SemiBold',
    fontSize: 14,
    lineHeight: 18,
    letterSpacing: -0.42,
  });
});

test('named sizes win over the style of the outlined button, the style over the look of the pill', () => {
  expect(styleOf(<OutlinedButton title="Pay" style={{ height: 60 }} />, button)).toMatchObject({ height: 40 });
  const pill = <SecondaryButton title="Pay" variant="filled" disabled style={{ backgroundColor: 'gold' }} />;
  expect(styleOf(pill, button)).toMatchObject({ backgroundColor: 'gold' });
});

test('a card takes everything but its size from the style', () => {
  const card = (
    <BaseCard variant="FEATURE_CARD" style={{ width: 20, borderRadius: 4 }} onPress={() => undefined}>
      <View />
    </BaseCard>
  );
  expect(styleOf(card, button)).toMatchObject({ width: '100%', borderRadius: 4 });
});
