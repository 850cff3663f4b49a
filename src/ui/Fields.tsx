import { type ReactNode, useEffect } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface FieldsProps {
  children: ReactNode;
  isSaving: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What can be changed in a form, without the button that sends it. Nothing in it takes a tap or a key while it is saved:
 * the change would be lost, and pass for saved. It looks the same meanwhile.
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
