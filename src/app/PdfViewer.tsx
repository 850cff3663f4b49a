import { useFocusEffect } from '@react-navigation/native';
import { Suspense, useCallback, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appNotification } from '@/api/appNotification';
import { leaveScreen } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { publicName } from '@/platform/fileName';
import { files } from '@/platform/files';
import { PdfView } from '@/platform/PdfView';
import { statusBar } from '@/platform/statusBar';
import { askForStorage, NoStorage, storageReason } from '@/platform/storageAccess';
import { COLORS, FONTS } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard, type DataStatus } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { download as downloadIcon, share as shareIcon } from '@/ui/icons/line';
import { BackArrow } from '@/ui/icons/pictures';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { latePrompt } from './latePrompt';

const Notice = latePrompt('Notice');

const PDF = 'application/pdf';

const ShareIcon = drawing(shareIcon(COLORS.whiteColor));
const DownloadIcon = drawing(downloadIcon(COLORS.whiteColor));

const button = {
  variant: 'black',
  size: 'l',
  buttonColorOverride: { singleColor: { back: [COLORS.textGreyTwo, COLORS.textGreyTwo], text: COLORS.whiteColor } },
} as const;

type Load = DataStatus & { data: string | null };

const loading: Load = { loading: true, hasError: false, data: null };
const failed: Load = { loading: false, hasError: true, data: null };

type PdfViewerProps = { route: { params?: RootParamList['PdfViewer'] } };

/**
 * The removal of the last viewing copy. A new copy has to wait for it, or would be removed too if it has the same name.
 */
let removal: Promise<unknown> = Promise.resolve();

/** Shows a document that the back-end offers by its address, and lets the user share and keep it. */
export function PdfViewer({ route }: PdfViewerProps) {
  const { source, fileName = '' } = route.params ?? {};
  const uri = source?.uri;
  const { bottom } = useSafeAreaInsets();
  useWhiteStatusIcons();
  const [dataStatus, setDataStatus] = useState(loading);
  const [isSharing, runShare] = useBusy();
  const [isDownloading, runDownload] = useBusy();
  const [isRefused, setIsRefused] = useState(false);
  /** The viewing copy. It is loaded once for each visit of the screen, and removed when the visit ends. */
  const copy = useRef<Promise<string>>(undefined);
  const visit = useRef(new AbortController());

  const load = async () => {
    const { signal } = visit.current;
    if (!uri) throw new Error('No document');
    await askForStorage(['storageWrite', 'storageRead']);
    await removal;
    return files.load(uri, publicName(fileName, PDF), { signal });
  };

  const getCopy = () => {
    if (copy.current) return copy.current;
    const loaded = load();
    copy.current = loaded;
    loaded.catch((error) => {
      if (copy.current === loaded) copy.current = undefined;
      if (error instanceof NoStorage) setIsRefused(true);
    });
    return loaded;
  };

  const fetchData = async () => {
    setDataStatus(loading);
    const asked = getCopy();
    const status = await asked.then(
      (data) => ({ loading: false, hasError: false, data }),
      () => failed,
    );
    if (copy.current === asked || (status === failed && !copy.current)) setDataStatus(status);
  };

  // `useCallback` is needed where the React compiler doesn't run: each render would end the visit and begin a new one.
  useFocusEffect(
    useCallback(() => {
      if (uri) fetchData();
      else {
        setDataStatus(failed);
        leaveScreen();
      }
      return () => {
        // The next document waits for this one's end.
        visit.current.abort();
        visit.current = new AbortController();
        removal = copy.current?.then(files.remove).catch(() => undefined) ?? removal;
        copy.current = undefined;
      };
    }, [uri, fileName]),
  );

  const openShare = (path: string | undefined) => path && files.share(path, PDF, fileName).catch(() => undefined);
  const share = () => runShare(() => getCopy().catch(() => undefined), { lead: openShare });

  const download = async () => {
    const description = 'Document downloaded succesfully';
    try {
      if (!uri) throw new Error('No document');
      await askForStorage(['storageWrite'], storageReason);
      await files.download(uri, fileName, PDF, { title: fileName, description });
      appNotification('success', description, '');
    } catch (error) {
      if (error instanceof NoStorage) setIsRefused(true);
    }
  };

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Touchable aria-label="Back" hitSlop={12} onPress={leaveScreen}>
          <SvgImage source={{ uri: BackArrow() }} style={styles.arrow} />
        </Touchable>
        <Text role="heading" numberOfLines={1} onPress={leaveScreen} style={styles.title}>
          {fileName}
        </Text>
      </View>
      <View style={styles.document}>
        {dataStatus.data ? (
          <PdfView
            path={dataStatus.data}
            style={styles.pages}
            renderProgress={(progress) => <Text>{Math.round(progress * 100)} loading completed </Text>}
          />
        ) : (
          <DataFetchingCard dataStatus={dataStatus} retryCall={fetchData} loadingColor="blue" />
        )}
      </View>
      <View style={[styles.bar, { paddingBottom: bottom + 16 }]}>
        <View style={styles.half}>
          <ThemeButton {...button} title="Share" SvgIcon={ShareIcon} onPress={share} loading={isSharing} />
        </View>
        <View style={styles.half}>
          <ThemeButton
            {...button}
            title="Download"
            SvgIcon={DownloadIcon}
            onPress={() => void runDownload(download)}
            loading={isDownloading}
          />
        </View>
      </View>
      {isRefused && (
        <Suspense fallback={null}>
          <Notice title="Storage Permission not Granted" onClose={() => setIsRefused(false)} />
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#010918' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: (statusBar.height ?? 30) + 28,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  arrow: { width: 24, height: 24 },
  title: { flex: 1, fontFamily: FONTS.plusJakartaSansBold, fontSize: 16, color: COLORS.whiteColor },
  document: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.whiteColor },
  pages: { flex: 1 },
  bar: { flexDirection: 'row', gap: 12, padding: 16 },
  half: { flex: 1 },
});
