import type { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { requestNotedPicture } from '@/assets/leads/pictures';
import { action, talktoUsCall, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { useLoad } from '@/ui/useLoad';
import { LeadSheet } from './LeadSheet';
import { SupportForm } from './support/SupportForm';

export interface TalkToUsModalProps {
  modalVisible: boolean;
  /** Closes the sheet, which never does so by itself: set "closed", never flip. */
  toggleModal: () => void;
  navigation: ReturnType<typeof useNavigation>;
}

/** The user asks to be called back. Each opening begins with the option that `touCatSelected` names. */
export const TalkToUsModal = ({ modalVisible, toggleModal }: TalkToUsModalProps) =>
  modalVisible && <SupportSheet onClose={toggleModal} />;

function SupportSheet({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const options = useAppSelector(({ talktousOptions }) => talktousOptions.data?.payload?.data);
  const [isNoted, setIsNoted] = useState(false);
  const { dataStatus, retry } = useLoad(() => dispatch(talktoUsCall()));

  const close = () => {
    onClose();
    dispatch(action.homeAction.stateChange({ touCatSelected: 0 }));
  };

  return (
    <LeadSheet
      color="rgba(0, 0, 0, 0.9)"
      title={isNoted ? undefined : "We're here to help - What's on your mind?"}
      onClose={onClose}
      onCross={close}
    >
      {dataStatus.loading || (dataStatus.hasError && !options?.length) ? (
        <View style={styles.wait}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          {isNoted ? (
            <View style={styles.noted}>
              <SvgImage source={{ uri: requestNotedPicture }} style={styles.picture} />
              <TextComponent variant="DMSansRegular12" role="status" style={styles.notedText}>
                We have noted down your request. Our experts will connect with you shortly to provide you with the
                required assistance.
              </TextComponent>
              <ThemeButton title="Done" size="l" variant="black" shimmer onPress={onClose} />
            </View>
          ) : (
            <SupportForm options={options ?? []} onNoted={() => setIsNoted(true)} />
          )}
        </ScrollView>
      )}
    </LeadSheet>
  );
}

const styles = StyleSheet.create({
  wait: { height: 240 },
  noted: { alignItems: 'center', gap: 16 },
  picture: { width: 160, height: 120 },
  notedText: { color: ink.muted, textAlign: 'center' },
});
