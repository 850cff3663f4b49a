/*
 * Shows the icons of both sets in a wrapping grid, each with its name.
 */
import { View } from 'react-native';
import { drawing } from '@/ui/drawing';
import * as lines from '@/ui/icons/line';
import * as pictures from '@/ui/icons/pictures';
import { TextComponent } from '@/ui/TextComponent';

/**
 * Drawn once on import, with default colours. A name found in both sets appears once, from
 * pictures.
 */
const icons = Object.entries({ ...lines, ...pictures }).map(([name, draw]) => {
  // Matches any part of a name, in exact case. These icons get a dark ground to stand out from.
  const isWhite = /BackArrow|ExpandArrow|rightArrow|rightPointedArrow/.test(name);
  return { name, isWhite, Icon: drawing(draw()) };
});

export const Icons = () => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
    {icons.map(({ name, isWhite, Icon }) => (
      <View key={name} style={{ alignItems: 'center', gap: 4, minWidth: 76 }}>
        <View style={{ padding: 8, borderRadius: 8, backgroundColor: isWhite ? '#010918' : '#F4F8FF' }}>
          <Icon />
        </View>
        <TextComponent variant="DMSansMedium9">{name}</TextComponent>
      </View>
    ))}
  </View>
);
