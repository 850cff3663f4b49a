import { type ReactNode, useEffect } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface FieldsProps {
  children: ReactNode;
  isSaving: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Goes around the fields of a form, but not around its button. While the form is being saved, the fields take neither
 * taps nor keys: a change would be lost, although it looks saved. They look the same meanwhile.
 */
export function Fields({ children, isSaving, style }: FieldsProps) {
  useEffect(() => {
    if (isSaving) Keyboard.dismiss();
  }, [isSaving]);
  return (
    <View aria-hidden={isSaving} style={[style, isSaving && styles.resting]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ resting: { pointerEvents: 'none' } });
