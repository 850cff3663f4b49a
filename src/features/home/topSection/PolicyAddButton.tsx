import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { OnboardingConnectorData } from '@/api/types/home';
import { DEFAULT_REFRESH_TIME } from '@/common/constants';
import { UploadDocuments, UploadDocumentsNew } from '@/features/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { action, useAppDispatch } from '@/store';
import { COLORS_NEW } from '@/theme/theme';
import { Overlay } from '@/ui/Overlay';
import { SvgImage } from '@/ui/SvgImage';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { logBannerClick } from './events';

type Option = NonNullable<NonNullable<OnboardingConnectorData['policyAddSection']>['options']>[number];

type PolicyAddButtonProps = { data: Option; width: '100%' | number };

/** One way to add a policy: it opens a screen, or its own sheet over the home. */
export const PolicyAddButton = ({ data, width }: PolicyAddButtonProps) =>
  data?.eventType ? <AddTile data={data} width={width} /> : null;

function AddTile({ data: { eventType, title, imageIconUrl }, width }: PolicyAddButtonProps) {
  const navigation = useNavigation();
  const [sheet, setSheet] = useState<'files' | 'camera'>();
  const digiLocker = useDigiLockerOverlay();

  const ways: Partial<Record<string, () => void>> = {
    Gmail: () => navigation.navigate('AddPolicy', { screen: 'GmailSync', params: { fromAddPolicy: true } }),
    Digilocker: digiLocker.open,
    'Manual Entry': () => navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0' } }),
    PDF: () => setSheet('files'),
    'Physical Copy': () => setSheet('camera'),
  };

  const onPress = () => {
    ways[eventType]?.();
    logBannerClick(title);
  };
  const close = () => setSheet(undefined);

  return (
    <>
      <Touchable activeOpacity={0.8} onPress={onPress} style={[styles.tile, { width }]}>
        <SvgImage source={{ uri: imageIconUrl }} style={styles.icon} />
        <TextComponent variant="DMSansMedium14_3" style={styles.title}>
          {title}
        </TextComponent>
      </Touchable>
      <UploadDocuments uploadDocumentModal={sheet === 'files'} setUploadDocumentModal={close} navigation={navigation} />
      <UploadDocumentsNew
        uploadDocumentModal={sheet === 'camera'}
        setUploadDocumentModal={close}
        navigation={navigation}
      />
      {digiLocker.overlay}
    </>
  );
}

/** The consent page over the whole screen, from the tap until the user has answered or gone back. */
function useDigiLockerOverlay() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const digiLocker = useDigiLocker({
    onSynced: () => navigation.navigate('AddPolicy', { screen: 'PolicyFetchStatus' }),
    isQuick: true,
  });
  const { consent, loading, hasError, start, stop } = digiLocker;

  const open = () => {
    if (loading) return Promise.resolve();
    callTrackEvent('DigiLocker_sync_initiated', {});
    return start();
  };
  // The consent page starts an import, which the home shows soon.
  const askSoon = () => dispatch(action.homeAction.stateChange({ refreshFrequency: DEFAULT_REFRESH_TIME }));

  const overlay = (consent || loading || hasError) && (
    <Overlay onClose={stop}>
      <DigiLockerPage digiLocker={{ ...digiLocker, start: open }} onLoadEnd={askSoon} />
    </Overlay>
  );
  return { open, overlay };
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: COLORS_NEW.white[1],
  },
  icon: { width: 23, height: 23 },
  title: { flex: 1, color: COLORS_NEW.black[17] },
});
