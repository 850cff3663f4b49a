import { StyleSheet, View } from 'react-native';
import { statusSuccess } from '@/assets/common/pictures';
import { BillInput, type BillInputProps } from '@/forms/BillInput';
import { SvgImage } from '@/ui/SvgImage';

interface ProfileTextInputProps extends Omit<BillInputProps, 'fieldName' | 'placeholder' | 'value' | 'onChangeText'> {
  value: string | null | undefined;
  /** Without it the value only shows. */
  onChangeText?: (text: string) => void;
  /** A tick at the right end. */
  isVerified?: boolean;
  /** A picture at the right end. */
  endIcon?: string;
}

/** A line of the profile: typed, or only shown. */
export const ProfileTextInput = ({
  placeHolderName,
  value,
  onChangeText,
  isVerified,
  endIcon,
  editable = !!onChangeText,
  maxLength = 100,
  ...props
}: ProfileTextInputProps) => (
  <BillInput
    {...props}
    fieldName={placeHolderName}
    placeHolderName={placeHolderName}
    placeholder={editable ? placeHolderName : ''}
    value={value ?? ''}
    maxLength={maxLength}
    onChangeText={(text) => onChangeText?.(text)}
    editable={editable}
    sign={
      isVerified ? (
        <View role="img" aria-label={`${placeHolderName} is verified`}>
          <SvgImage source={{ uri: statusSuccess }} style={styles.icon} />
        </View>
      ) : (
        endIcon && <SvgImage source={{ uri: endIcon }} style={styles.icon} />
      )
    }
  />
);

const styles = StyleSheet.create({ icon: { width: 20, height: 20 } });
