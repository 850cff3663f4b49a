import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import type { HealthCard as HealthCardRecord } from '@/api/types/policies';
import { emptyList } from '@/assets/portfolio/pictures';
import type { PolicyDetailsScreens } from '@/navigation/params/policy-details';
import { callTrackEvent } from '@/platform/analytics';
import { files } from '@/platform/files';
import { askForStorage, NoStorage, storageReason } from '@/platform/storageAccess';
import { zip } from '@/platform/zip';
import { showTryAgain, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { AlertModal } from '@/ui/AlertModal';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { download } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { PolicyInvitation } from '@/ui/PolicyInvitation';
import { useBusy } from '@/ui/useBusy';
import { PolicyGone } from '../PolicyGone';
import { HealthCard } from './HealthCard';
import { useGroupPolicy } from './useGroupPolicy';

const ARCHIVE = 'Corporate_insurance_group_health.zip';

const DownloadIcon = drawing(download(ink.onDark));

/** Packs the documents of all cards into one archive. Those that can't be loaded are left out. */
async function packAll(cards: HealthCardRecord[]) {
  const loads = cards.flatMap(({ cardLink, cardNumber, certificateNumber }, index) => {
    const number = cardNumber || certificateNumber;
    const description = 'File downloaded by download manager.';
    const note = { title: `${number}.pdf`, description, type: 'application/pdf' };
    return cardLink ? [files.load(cardLink, `${number}_${index}.pdf`, { note })] : [];
  });
  const paths = (await Promise.allSettled(loads)).flatMap((load) => (load.status === 'fulfilled' ? [load.value] : []));
  return { archive: paths.length ? await zip(paths, ARCHIVE) : undefined, isWhole: paths.length === loads.length };
}

type Params = NonNullable<PolicyDetailsScreens['HealthScreen']>;

/** The health cards of everybody whom an employer's policy covers. */
export function HealthScreen({ route: { params = {} } }: { route: { params?: Params } }) {
  const { policyId, policy: opener, familyMemberId } = params;
  const { policy, dataStatus, isGone, retry } = useGroupPolicy({ policyId, Policy: opener?.Policy, familyMemberId });
  const isLoading = useAppSelector(({ knowYourPolicy }) => knowYourPolicy.isLoading);
  const [isBusy, run] = useBusy();
  const [isRefused, setIsRefused] = useState(false);
  const cards = policy.healthCardDetails ?? [];

  const load = async (): Promise<{ archive?: string; isWhole?: boolean; isRefused?: boolean }> => {
    callTrackEvent('Corporate_policy_health_card_visited', { Health_card_downloaded: true });
    try {
      await askForStorage(['storageWrite'], storageReason);
      return await packAll(cards);
    } catch (error) {
      return { isRefused: error instanceof NoStorage };
    }
  };
  const downloadAll = () =>
    run(load, {
      show: ({ isWhole, isRefused }) => {
        if (isRefused) setIsRefused(true);
        else if (!isWhole) showTryAgain();
      },
      lead: ({ archive }) => archive && void files.share(archive, 'application/zip').catch(showTryAgain),
    });

  const content = () => {
    if (isGone) return <PolicyGone />;
    if (dataStatus.loading || dataStatus.hasError)
      return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
    if (isLoading) return <ActivityIndicator size="large" color={ink.brand} style={styles.spinner} />;
    if (cards.length === 0) {
      return (
        <PolicyInvitation
          picture={emptyList}
          title="No health card yet"
          text="The cards stand here as soon as the insurer has made them."
        />
      );
    }
    return (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {cards.map((card, index) => (
          <HealthCard key={`${card.certificateNumber} ${card.cardNumber}`} {...{ card, policy }} isFirst={!index} />
        ))}
      </ScrollView>
    );
  };

  return (
    <View style={styles.page}>
      <PageHeader title="Health card" style={styles.header}>
        {cards.some(({ cardLink }) => cardLink) && (
          <ThemeButton title="Download all" size="m" SvgIcon={DownloadIcon} loading={isBusy} onPress={downloadAll} />
        )}
      </PageHeader>
      {content()}
      <AlertModal
        visible={isRefused}
        title="Storage Permission not Granted"
        confirmButton={{ text: 'OK', variant: 'blue', onPress: () => setIsRefused(false) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { backgroundColor: '#EBF0FF' },
  spinner: { flex: 1 },
  cards: { paddingBottom: 24 },
});
