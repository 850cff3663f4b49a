import { View } from 'react-native';
import type { FieldsProps } from './Fields';
import { Inert } from './Inert';

export const Fields = ({ children, isSaving, style }: FieldsProps) => (
  <Inert when={isSaving}>
    <View style={style}>{children}</View>
  </Inert>
);
