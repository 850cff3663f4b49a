import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SosContacts } from '@/api/types/sos';
import { platformName } from '@/platform/platformName';
import { ink } from '@/theme/ink';
import { SIZE_500, SIZE_550 } from '@/theme/sizes';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { Fields } from '@/ui/Fields';
import { SheetLayer } from '@/ui/SheetLayer';
import { SosSearch } from '@/ui/shared/SosSearch';
import { TextComponent } from '@/ui/TextComponent';
import { useAppStatus } from '@/ui/useAppStatus';
import { useBusy } from '@/ui/useBusy';
import { useKeyboardStatus } from '@/ui/useKeyboardStatus';
import { ContactListing } from './ContactListing';
import { keptOf, removable, saveContacts } from './editing';
import { readPhoneBook } from './phoneBook';
import type { Role } from './roles';
import { editedItems } from './rules';
import { TypedContactSheet } from './TypedContactSheet';
import { useContactSearch } from './useContactSearch';
import { useEdit } from './useEdit';

interface EditContactsPopupProps {
  role: Role;
  onClose: () => void;
}

/** Changes the contacts of one role, without the steps of the set-up. */
export function EditContactsPopup({ role, onClose }: EditContactsPopupProps) {
  const { inputState, contacts } = useContactSearch();
  const { isReady, dataStatus, retryCall } = useEdit();
  const { top } = useSafeAreaInsets();
  const [isTyping, setIsTyping] = useState(false);
  const [isBusy, run] = useBusy();
  const isKeyboardOpen = useKeyboardStatus();
  const appStatus = useAppStatus();

  useEffect(() => {
    if (appStatus === 'active') void readPhoneBook({ ask: false });
  }, [appStatus]);

  const save = () => {
    const change = (each: Role, saved: SosContacts) =>
      each === role ? editedItems(keptOf(role, saved), removable(role, saved)) : saved[each.list];
    return run(() => saveContacts(change), { show: (isSaved) => isSaved && onClose() });
  };

  const isLow = isKeyboardOpen && platformName() === 'android';
  const height = isLow ? Math.max(240, SIZES.height - SIZE_550) : Math.min(SIZE_500, SIZES.height * 0.7);
  return (
    <SheetLayer color="#010918b5" onClose={onClose} tapCloses style={{ paddingTop: top }}>
      <View style={styles.sheet}>
        <View style={styles.head}>
          <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
            Add emergency contact
          </TextComponent>
          <ThemeButton
            title="Done"
            size="m"
            variant="blue-new"
            disabled={!isReady}
            loading={isBusy}
            onPress={() => void save()}
          />
        </View>
        <View style={styles.search}>
          <SosSearch inputState={inputState} />
        </View>
        <Fields isSaving={isBusy} style={{ flexShrink: 1, height }}>
          {isReady ? (
            <ContactListing contacts={contacts} role={role} onTypeIn={() => setIsTyping(true)} />
          ) : (
            <DataFetchingCard dataStatus={dataStatus} retryCall={retryCall} />
          )}
        </Fields>
      </View>
      {isTyping && <TypedContactSheet role={role} onClose={() => setIsTyping(false)} />}
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ink.onDark,
    overflow: 'hidden',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flex: 1, color: ink.text },
  search: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 12 },
});
