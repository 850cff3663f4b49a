import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserProfile } from '@/api/types/profile';
import { CheckBox } from '@/forms/CheckBox';
import { saveProfile } from '@/store/actions';
import { ink } from '@/theme/ink';
import { BottomSheet } from '@/ui/BottomSheet';
import { PrimaryAltButton } from '@/ui/buttons/PrimaryButton';
import { Fields } from '@/ui/Fields';
import type { FormHandle } from '@/ui/FormScroll';
import { SheetTitle } from '@/ui/SheetTitle';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { ProfileTextInput } from '../ProfileTextInput';
import { type ContactKind, contactErrors } from './checks';
import { kinds } from './kinds';

interface AddContactSheetProps {
  kind: ContactKind;
  record: UserProfile;
  onClose: () => void;
}

/** Adds a second number or address. */
export function AddContactSheet({ kind, record, onClose }: AddContactSheetProps) {
  const { primary, second, input, sheet } = kinds[kind];
  const [text, setText] = useState('');
  const [isTried, setIsTried] = useState(false);
  const [isOnWhatsApp, setIsOnWhatsApp] = useState(false);
  const [isBusy, run] = useBusy();
  const form = useRef<FormHandle>(null);
  const error = contactErrors[kind](text, record[primary]);

  const submit = () => {
    setIsTried(true);
    if (error) return form.current?.showFirstError();
    void run(() => saveProfile({ [second]: text }), { show: ({ isReloaded }) => isReloaded && onClose() });
  };

  return (
    <BottomSheet form={form} onClose={onClose} tapCloses={false}>
      <SheetTitle title={sheet.title} onClose={onClose} />
      <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
        {sheet.description}
      </TextComponent>
      <Fields isSaving={isBusy} style={styles.fields}>
        <ProfileTextInput
          {...input}
          placeHolderName={sheet.placeHolderName}
          value={text}
          onChangeText={setText}
          error={isTried ? error : undefined}
        />
        {kind === 'phone' && (
          <CheckBox
            label="Is the selected number same for WhatsApp?"
            value={isOnWhatsApp}
            onChange={({ value }) => setIsOnWhatsApp(value)}
          />
        )}
      </Fields>
      <PrimaryAltButton title="Submit" defaultIcon loading={isBusy} onPress={submit} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 } });
