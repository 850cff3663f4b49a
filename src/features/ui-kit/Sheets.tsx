import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { defaultInsurer } from '@/assets/common/pictures';
import { HotLeadTalkToUsModal } from '@/features/leads';
import { SearchInputAlt } from '@/forms/SearchInput';
import { Accordion } from '@/ui/Accordion';
import { AlertModal } from '@/ui/AlertModal';
import { BottomSheet } from '@/ui/BottomSheet';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { CountBadge } from '@/ui/CountBadge';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { DataFetchingModal } from '@/ui/DataFetchingModal';
import { Desclaimer } from '@/ui/Desclaimer';
import { checkCircle } from '@/ui/icons/line';
import { Logo } from '@/ui/Logo';
import { Modal } from '@/ui/Modal';
import { ModalComponent } from '@/ui/ModalComponent';
import { PageHeader } from '@/ui/PageHeader';
import { Pill } from '@/ui/Pill';
import { SectionHead } from '@/ui/SectionHead';
import { DownTime } from '@/ui/shared/downtime';
import { PlaceSearch } from '@/ui/shared/PlaceSearch';
import { PositionDialog } from '@/ui/shared/PositionDialog';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { useCopyHint } from '@/ui/useCopyHint';
import { Sample } from './Sample';

const buttons = [
  { text: 'Yes, cancel', variant: 'blue', flex: 1, hasArrow: true },
  { text: 'Keep it', variant: 'blueBorder', flex: 1 },
  { text: 'Later' },
].map((button) => ({ ...button, onPress: () => undefined }));

const failed = { loading: false, hasError: true };
const loading = { loading: true, hasError: false };
const twoSeconds = () => new Promise((resolve) => setTimeout(resolve, 2000));

/** By the name on its button. `close` takes the sheet away. */
const sheets: Record<string, (close: () => void) => ReactNode> = {
  BottomSheet: (close) => (
    <BottomSheet onClose={close}>
      <TextComponent variant="DMSansMedium14">A tap above the sheet closes it, and the back button does.</TextComponent>
    </BottomSheet>
  ),
  ModalComponent: (close) => (
    <ModalComponent modalVisible setModalVisible={close}>
      <View style={{ gap: 16, padding: 16 }}>
        <TextComponent variant="DMSansMedium14">The back button, or this one, closes the sheet.</TextComponent>
        <ThemeButton title="Close" onPress={close} />
      </View>
    </ModalComponent>
  ),
  AlertModal: (close) => (
    <AlertModal
      visible
      title="Delete this card?"
      description="Its bills and reminders go with it."
      cancelButton={{ text: 'Cancel', onPress: close }}
      confirmButton={{ text: 'Delete', onPress: () => twoSeconds().then(close) }}
    />
  ),
  'DataFetchingModal after a failure': (close) => <DataFetchingModal dataStatus={failed} retryCall={close} />,
  PositionDialog: (close) => <PositionDialog outcome="refused" onClose={close} />,
  'PrivacyPolicy: terms': (close) => <PrivacyPolicy policyType="terms" modalVisible setModalVisible={close} />,
  HotLeadTalkToUsModal: (close) => <HotLeadTalkToUsModal onClose={close} />,
  'DownTime: bbps': (close) => <DownTime modalVisible title="bbps" toggleModal={close} />,
  'DownTime: experian': (close) => <DownTime modalVisible title="experian" toggleModal={close} />,
};

export function Sheets() {
  const [open, setOpen] = useState('');
  const [place, setPlace] = useState('');
  const { copy, hint } = useCopyHint();
  return (
    <>
      <Sample of="sheets and layers">
        {Object.keys(sheets).map((name) => (
          <ThemeButton key={name} title={name} size="m" variant="blue-light" onPress={() => setOpen(name)} />
        ))}
        {sheets[open]?.(() => setOpen(''))}
      </Sample>
      <Sample of="PageHeader" isWide>
        <PageHeader title="My cards" style={{ backgroundColor: '#EBF0FF' }}>
          <ThemeButton title="Add card" size="s" />
        </PageHeader>
      </Sample>
      <Sample of="Modal" isWide>
        <Modal
          title="Cancel the request?"
          description="It can be made again."
          buttons={buttons}
          onClose={() => undefined}
        />
      </Sample>
      <Sample of="DataFetchingCard: loading, failed">
        {[loading, failed].map((dataStatus) => (
          <View key={String(dataStatus.loading)} style={{ width: '100%', height: 90 }}>
            <DataFetchingCard dataStatus={dataStatus} retryCall={() => undefined} />
          </View>
        ))}
      </Sample>
      <Sample of="PlaceSearch" isWide>
        <SearchInputAlt name="place" value={place} placeholder="Search" onChange={({ value }) => setPlace(value)} />
        <View style={{ height: 360 }}>
          <PlaceSearch text={place} />
        </View>
      </Sample>
      <Sample of="Accordion" isWide>
        <Accordion title="Who receives the money?">
          <TextComponent variant="DMSansMedium14">The nominee.</TextComponent>
        </Accordion>
      </Sample>
      <Sample of="Logo, useCopyHint">
        <Logo uri={defaultInsurer} />
        <Logo uri={defaultInsurer} size={56} isRound />
        <Logo uri={null} missing="No logo" />
        <ThemeButton title="Copy" size="m" onPress={() => copy('NL-7745120')} />
        {hint}
      </Sample>
      <Sample of="Pill: colors, icon; CountBadge">
        <Pill text="Half-yearly" />
        <Pill text="Synced" icon={checkCircle} colors={{ color: '#065534', backgroundColor: '#E7F7F0' }} />
        <CountBadge count={3} />
      </Sample>
      <Sample of="SectionHead" isWide>
        <SectionHead>
          <TextComponent variant="DMSansSemiBold14">December 2026</TextComponent>
        </SectionHead>
      </Sample>
      <Sample of="Desclaimer" isWide>
        <Desclaimer padding />
      </Sample>
    </>
  );
}
