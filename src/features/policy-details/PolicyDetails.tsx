import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { aboutInsurer, claim, documentUp, headset, knowYourPolicy } from '@/assets/icons';
import { useBackPress } from '@/navigation/back';
import { leaveScreen, replaceStack } from '@/navigation/navigation';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { callTrackEvent } from '@/platform/analytics';
import { ownerKey } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { pencil } from '@/ui/icons/kit';
import { document } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useSos } from '@/ui/useSos';
import { UploadDocuments } from '../policy-intake';
import { useKYPhooks } from '../portfolio';
import { PolicySummaryCard } from './details/PolicySummaryCard';
import { PremiumPanel } from './details/PremiumPanel';
import { Column, FaqFooter, Tile } from './details/Ways';
import { logBrochure, logOpened, logVisited } from './events';
import { PolicyGone } from './PolicyGone';
import type { PolicyView } from './rules';
import { InsurerSheet, type InsurerSheetKind } from './sheets/InsurerSheet';
import { usePolicyView } from './usePolicyView';

type Params = NonNullable<PolicyDetailsScreens['PolicyDetails']>;

/** Everything about one policy. A link may open another policy while this page is open. */
export const PolicyDetails = ({ route: { params = {} } }: { route: { params?: Params } }) => (
  <PolicyPage key={ownerKey(params.policyId ?? params.Policy?.policyId, params.familyMemberId)} {...params} />
);

function PolicyPage(params: Params) {
  const navigation = useNavigation();
  const { view, dataStatus, isGone, retry } = usePolicyView(params);
  const isMissing = isGone || dataStatus.loading || dataStatus.hasError;
  const { policy } = view;
  const insurer = policy.insurerDetails;
  const [sheet, setSheet] = useState<InsurerSheetKind>();
  const [isUploading, setIsUploading] = useState(false);
  const [, toggleExplanation, explanation] = useKYPhooks();

  const leave = () => (params.origin === 'addPolicyFlow' ? replaceStack('Dashboard') : leaveScreen());
  useBackPress(() => {
    leave();
    return true;
  });

  const openSheet = (kind: InsurerSheetKind) => {
    setSheet(kind);
    logVisited(kind, view);
  };
  const openPdf = (uri: string | undefined) =>
    navigation.navigate('PdfViewer', { source: { uri }, fileName: `${policy.policyNumber || 'Policy'}.pdf` });

  const openDocument = () => {
    callTrackEvent('Policy doc downloaded', {
      'Category Name': policy.categoryName,
      'Sub - Category Name': policy.subCategoryName,
      'Policy name': policy.planName,
    });
    openPdf(policy.policyUrl);
  };
  const openBrochure = () => {
    logBrochure(view);
    openPdf(insurer?.brochure);
  };
  const openExplanation = () => {
    toggleExplanation(policy.policyId === undefined ? undefined : { ...policy, policyId: policy.policyId });
    logVisited('explanation', view);
  };

  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <PageHeader title={insurer?.name ?? ''} isCentred onBack={leave} style={styles.header}>
          {!isMissing && <HeaderButtons view={view} />}
        </PageHeader>
        {isGone ? (
          <PolicyGone />
        ) : isMissing ? (
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        ) : (
          <View style={styles.content}>
            <PolicySummaryCard view={view} />
            <PremiumPanel view={view} />
            <View style={styles.tiles}>
              <Tile
                title="Know your policy"
                icon={knowYourPolicy}
                isComing={!insurer?.knowYourPolicy && !insurer?.kypTemplateDataAvailable}
                onPress={openExplanation}
              />
              <Tile
                title="Claim process"
                icon={claim}
                isComing={!insurer?.claimProcess}
                onPress={() => openSheet('claim')}
              />
            </View>
            <View style={styles.columns}>
              {policy.policyUrl ? (
                <Column title={'Policy\nDoc'} icon={document} onPress={openDocument} />
              ) : (
                <Column title={'Upload\ndocument'} icon={documentUp} onPress={() => setIsUploading(true)} />
              )}
              <Column title="Brochure" icon={document} isComing={!insurer?.brochure} onPress={openBrochure} />
              <Column title={'About\nInsurer'} icon={aboutInsurer} onPress={() => openSheet('about')} />
              <Column title={'Contact\nInsurer'} icon={headset} onPress={() => openSheet('contact')} />
            </View>
          </View>
        )}
      </ScrollView>
      {!isGone && (
        <FaqFooter
          isComing={!isMissing && !insurer?.frequentlyAskedQuestion}
          isDisabled={!insurer?.frequentlyAskedQuestion?.length}
          onPress={() => openSheet('faqs')}
        />
      )}
      {sheet && <InsurerSheet kind={sheet} view={view} onClose={() => setSheet(undefined)} />}
      <UploadDocuments
        navigation={navigation}
        uploadDocumentModal={isUploading}
        setUploadDocumentModal={setIsUploading}
        policyDocsPolicyId={policy.policyId}
        familyMemberId={view.familyMemberId ?? 0}
      />
      {explanation}
    </View>
  );
}

/** The kinds of insurance whose pages have an SOS button. */
const helped = ['Health', 'Motor'];

function HeaderButtons({ view }: { view: PolicyView }) {
  const navigation = useNavigation();
  const [isBusy, handleSOSClick] = useSos((details) => {
    const isToSetUp = details?.paymentDone && !details.sosContactsAdded;
    callTrackEvent('SOS_button_redirection', { SOS_button_redirection: isToSetUp ? 'Setup' : 'home' });
  });
  const { policy, categoryName = '', familyMemberId } = view;

  const edit = () => {
    const { policyId = 0, categoryId = '', subCategoryId = '', insurerDetails } = policy;
    const params = {
      ...{ policyId, categoryId, subCategoryId, insurerId: insurerDetails?.insurerId },
      displayType: 'edit',
      landingType: 'normal',
      familyMemberId: familyMemberId ?? 0,
    } as const;
    navigation.navigate('AddPolicy', { screen: 'PolicyViewRouter', params });
    logOpened(view);
  };

  return (
    <View style={styles.buttons}>
      {helped.includes(categoryName) && (
        <Touchable hitSlop={8} disabled={isBusy} onPress={handleSOSClick} style={styles.sos}>
          <TextComponent variant="DMSansSemiBold12" style={styles.sosText}>
            SOS
          </TextComponent>
        </Touchable>
      )}
      <Touchable aria-label="Edit policy" hitSlop={12} onPress={edit}>
        <SvgImage source={{ uri: pencil(ink.text) }} style={styles.pencil} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.surface },
  scroll: { flexGrow: 1 },
  header: { borderBottomWidth: 1, borderBottomColor: ink.line, backgroundColor: ink.onDark },
  content: { gap: SIZES.width < 380 ? 20 : 16, padding: 12, paddingTop: 16, paddingBottom: 24 },
  tiles: { flexDirection: 'row', gap: 12 },
  columns: { flexDirection: 'row', gap: 8 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sos: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 20, backgroundColor: '#E02D3C' },
  sosText: { color: ink.onDark },
  pencil: { width: 20, height: 20 },
});
