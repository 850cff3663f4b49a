import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { bin } from '@/assets/icons';
import { saveProfile } from '@/store/actions';
import { ink } from '@/theme/ink';
import { pencil } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { ProfileTextInput } from '../ProfileTextInput';
import type { ContactKind } from './checks';
import { kinds } from './kinds';

interface SecondContactProps {
  kind: ContactKind;
  value: string;
  error?: string;
  isVerified?: boolean;
  isEditing: boolean;
  onEdit: () => void;
  onChange: (text: string) => void;
}

/** A stored second number or address, to be changed in its place or removed at once. */
export function SecondContact({ kind, value, error, isVerified, isEditing, onEdit, onChange }: SecondContactProps) {
  const [isRemoving, run] = useBusy();
  const { second, secondLabel, input } = kinds[kind];
  const remove = () => run(() => saveProfile({ [second]: '' }));

  return (
    <View style={styles.field}>
      <ProfileTextInput
        // A field that begins to be editable takes the focus.
        key={String(isEditing)}
        autoFocus={isEditing}
        {...input}
        placeHolderName={secondLabel}
        value={value}
        onChangeText={onChange}
        editable={isEditing}
        error={error}
        isVerified={isVerified}
      />
      {!isEditing && (
        <View style={styles.controls}>
          <Touchable
            aria-label={`Edit ${secondLabel.toLowerCase()}`}
            hitSlop={8}
            disabled={isRemoving}
            onPress={onEdit}
          >
            <SvgImage source={{ uri: pencil(ink.brand) }} style={styles.icon} />
          </Touchable>
          <Touchable
            aria-label={`Delete ${secondLabel.toLowerCase()}`}
            hitSlop={8}
            loading={isRemoving}
            onPress={remove}
          >
            {isRemoving ? (
              <ActivityIndicator size="small" color={ink.danger} />
            ) : (
              <SvgImage source={{ uri: bin(ink.danger) }} style={styles.icon} />
            )}
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  controls: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24, minHeight: 20 },
  icon: { width: 20, height: 20 },
});
