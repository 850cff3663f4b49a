/*
 * Shows the tabs, carousels, staggered list and two-height sheets that react to a finger or a
 * timer. The page holds the state that the samples report, so a choice made in them is seen at
 * once.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DotCarousel } from '@/ui/DotCarousel';
import { Stagger } from '@/ui/Stagger';
import { Tabs } from '@/ui/Tabs';
import { TextComponent } from '@/ui/TextComponent';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { Sample } from './Sample';

/**
 * The label is also the key, so labels must be unique. The state below holds such a key.
 */
const three = ['Active', 'Inactive', 'Renewals'].map((label) => ({ key: label, label }));
/**
 * Enough tabs, of unequal length, to show a row without isEqual.
 */
const many = ['Hospital', 'Before and after', 'Maternity', 'Ayurveda', 'Not covered'].map((label) => ({
  key: label,
  label,
}));
const navy = { selected: '#1136A6', other: '#DDE8FF', otherLabel: '#1136A6' };

/**
 * Twenty lines, to give the sheets content that scrolls. The index starts at 0, hence the 1 added
 * to it.
 */
const Lines = () => (
  <ScrollView contentContainerStyle={{ gap: 16, padding: 16 }}>
    {Array.from({ length: 20 }, (_, at) => (
      <TextComponent key={at} variant="DMSansMedium14">
        Line {at + 1} of 20
      </TextComponent>
    ))}
  </ScrollView>
);

/** What is moved by a finger. */
export function Moving() {
  // Shared by the first Tabs and those in the Stagger sample, so a choice in one moves both.
  // Stagger gets the labels that aren't chosen: with 'Inactive' it holds 'Active' and 'Renewals'.
  const [state, setState] = useState('Active');
  const [section, setSection] = useState('Hospital');
  // The sheet is mounted only while this is true, so it starts anew at each opening.
  const [isOpen, setIsOpen] = useState(false);
  // Set by the sheet that is part of the page, through onMove, and shown as the darker ground
  // behind it.
  const [isHigh, setIsHigh] = useState(false);
  const close = () => setIsOpen(false);
  // The carousel cards are narrower than their slides. On a width of 360, the first carousel has
  // slides of 340 with cards of 336, the second slides of 360 with cards of 328. The sheet within
  // the page needs its parent's fixed height of 320, which leaves 40 free above its greater height
  // of 280, and the hidden overflow cuts off what lies below.
  return (
    <>
      <Sample of="Tabs: isEqual" isWide>
        <Tabs isEqual tabs={three} selected={state} onSelect={setState} />
      </Sample>
      <Sample of="Tabs: colors" isWide>
        <Tabs tabs={many} selected={section} onSelect={setSection} colors={navy} />
      </Sample>
      <Sample of="DotCarousel" isWide>
        <DotCarousel
          data={many}
          slideWidth={SIZES.width - 20}
          inset={12}
          renderItem={({ label }) => (
            <View style={{ width: SIZES.width - 24, padding: 24, borderRadius: 16, backgroundColor: '#F4F8FF' }}>
              <TextComponent variant="DMSansMedium14">{label}</TextComponent>
            </View>
          )}
        />
      </Sample>
      <Sample of="DotCarousel: pause" isWide>
        <DotCarousel
          data={three}
          slideWidth={SIZES.width}
          pause={3000}
          renderItem={({ label }) => (
            <View style={{ width: SIZES.width - 32, padding: 24, borderRadius: 16, backgroundColor: '#F4F8FF' }}>
              <TextComponent variant="DMSansMedium14">{label}</TextComponent>
            </View>
          )}
        />
      </Sample>
      <Sample of="Stagger" isWide>
        <Tabs isEqual tabs={three} selected={state} onSelect={setState} />
        <Stagger style={{ gap: 8, overflow: 'hidden' }}>
          {three.map(
            ({ key }) =>
              key !== state && (
                <TextComponent key={key} variant="DMSansMedium14">
                  {key}
                </TextComponent>
              ),
          )}
        </Stagger>
      </Sample>
      <Sample of="TwoHeightSheet">
        <ThemeButton title="Open the sheet" size="m" variant="blue-light" onPress={() => setIsOpen(true)} />
        {isOpen && (
          <TwoHeightSheet heights={[SIZES.height * 0.25, SIZES.height * 0.8]} onClose={close}>
            <Lines />
          </TwoHeightSheet>
        )}
      </Sample>
      <Sample of="TwoHeightSheet: part of a page" isWide>
        <View style={{ height: 320, overflow: 'hidden', backgroundColor: isHigh ? '#8A93A6' : '#F4F8FF' }}>
          <TwoHeightSheet heights={[100, 280]} onMove={setIsHigh}>
            <Lines />
          </TwoHeightSheet>
        </View>
      </Sample>
    </>
  );
}
