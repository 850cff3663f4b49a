import { View } from 'react-native';
import { BriefDisabledPressable } from '@/ui/buttons/BriefDisabledPressable';
import { Button } from '@/ui/buttons/Button';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import {
  type ThemeButtonNewVariantName,
  type ThemeButtonVariantName,
  themeButtonNewVariants,
  themeButtonVariants,
} from '@/ui/buttons/themeButtonVariants';
import { drawing } from '@/ui/drawing';
import { chevronRight, pencil, upload } from '@/ui/icons/kit';
import { TextComponent } from '@/ui/TextComponent';
import { Sample } from './Sample';

const Pencil = drawing(pencil('#FFF'));
const Upload = drawing(upload('#FFF'));
const Chevron = drawing(chevronRight('#FFF'));

const names = Object.keys(themeButtonVariants) as ThemeButtonVariantName[];
const newNames = Object.keys(themeButtonNewVariants) as ThemeButtonNewVariantName[];

export const ThemeButtons = () => (
  <>
    {names.map((variant) => (
      <Sample key={variant} of={`${variant}: normal, disabled, loading, inactive`}>
        <ThemeButton title="Save" variant={variant} size="m" />
        <ThemeButton title="Save" variant={variant} size="m" disabled />
        <ThemeButton title="Save" variant={variant} size="m" loading />
        <ThemeButton title="Save" variant={variant} size="m" inactive />
      </Sample>
    ))}
  </>
);

export const ThemeButtonOptions = () => (
  <>
    <Sample of="size l, m, s; m with a width">
      <ThemeButton title="Continue" />
      <ThemeButton title="Continue" size="m" />
      <ThemeButton title="Continue" size="s" />
      <ThemeButton title="Continue" size="m" width="100%" />
    </Sample>
    <Sample of="shimmer">
      <ThemeButton title="Pay now" shimmer />
    </Sample>
    <Sample of="SvgIcon, SvgIconAfter, hasChevron, reverseAlign">
      <ThemeButton title="Edit" size="m" SvgIcon={Pencil} />
      <ThemeButton title="Upload" size="m" SvgIconAfter={Upload} />
      <ThemeButton title="More" size="m" hasChevron />
      <ThemeButton title="Next" size="m" SvgIcon={Chevron} reverseAlign />
      <ThemeButton title="" size="m" SvgIcon={Pencil} />
    </Sample>
    <Sample of="a title that is too long">
      <ThemeButton title="Add this policy and every other one that was found to the portfolio" SvgIcon={Pencil} />
    </Sample>
    <Sample of="textVariant, btnTitleStyle, btnStyleProps">
      <ThemeButton title="DMSansSemiBold14" size="m" textVariant="DMSansSemiBold14" />
      <ThemeButton title="Own title" size="m" btnTitleStyle={{ fontSize: 16 }} btnStyleProps={{ borderRadius: 4 }} />
    </Sample>
    <Sample of="buttonColorOverride">
      <ThemeButton
        title="Own colours"
        size="m"
        buttonColorOverride={{ singleColor: { text: '#5B2400', back: ['#FFD9A8', '#FFB25C'] } }}
      />
    </Sample>
    <Sample of="ThemeButtonNew, showArrow">
      {newNames.map((variant) => (
        <ThemeButtonNew key={variant} title={variant} variant={variant} size="m" showArrow />
      ))}
    </Sample>
    <Sample of="Button">
      <Button text="Add manually" onPress={() => undefined} />
      <Button text="Upload document" onPress={() => undefined} />
    </Sample>
    <Sample of="BriefDisabledPressable">
      <BriefDisabledPressable style={({ pressed }) => ({ opacity: pressed ? 0.5 : 1 })}>
        <View style={{ padding: 12, borderRadius: 8, backgroundColor: '#E4EBFF' }}>
          <TextComponent variant="DMSansMedium12">Press me</TextComponent>
        </View>
      </BriefDisabledPressable>
    </Sample>
  </>
);
