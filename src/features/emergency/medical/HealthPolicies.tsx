import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import { noHealthPolicy } from '@/assets/emergency/pictures';
import { claim, headset } from '@/assets/icons';
import { sameId } from '@/common/ids';
import { primaryFirst } from '@/common/rules/contacts';
import { InsurerSheet } from '@/features/policy-details';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { chevronRight } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { usePolicies } from '../usePolicies';
import { CallCard } from './CallCard';
import { HealthCard } from './HealthCard';
import { InsurerWays } from './InsurerWays';

const CARD = 0.7 * SIZES.width;
const GAP = 16;

/** One person's health policies, and the ways to reach the insurer of the chosen one. */
export function HealthPolicies({ ownerId }: { ownerId: Id }) {
  const { policies, dataStatus, retry } = usePolicies('Health', ownerId);
  const agents = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails.insuranceAgentDetails);
  const agent = primaryFirst(agents)[0];
  const [chosenId, setChosenId] = useState<Id>();
  const [isClaimOpen, setIsClaimOpen] = useState(false);
  const row = useRef<ScrollViewInstance>(null);

  if (!policies) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  const chosen = policies.find(({ policyId }) => sameId(policyId, chosenId)) ?? policies[0];
  if (!chosen) return <NoPolicy ownerId={ownerId} />;

  const choose = (id: Id, at: number) => {
    setChosenId(id);
    const step = CARD + GAP;
    row.current?.scrollTo({ x: at * step - SIZES.width / 2 + step / 2, animated: true });
  };
  const openClaim = () => {
    callTrackEvent('SOS_medical_insurance_claim_process_clicked');
    setIsClaimOpen(true);
  };
  return (
    <>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        aria-label="Health policies"
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {policies.map((policy, at) => (
          <HealthCard
            key={policy.policyId}
            policy={policy}
            isChosen={policy === chosen}
            width={CARD}
            onPress={() => choose(policy.policyId, at)}
          />
        ))}
      </ScrollView>
      <InsurerWays contact={chosen.insurerDetails?.contactUs} />
      <View style={styles.more}>
        {agent && <CallCard title="Call insurance agent" icon={headset} contact={agent} />}
        <Touchable aria-label="Claim process" onPress={openClaim} style={styles.claim}>
          <SvgImage source={{ uri: claim(ink.brand) }} style={styles.icon} />
          <TextComponent variant="DMSansSemiBold14" style={styles.title}>
            Claim process
          </TextComponent>
          <SvgImage source={{ uri: chevronRight(ink.text) }} style={styles.chevron} />
        </Touchable>
      </View>
      {isClaimOpen && (
        <InsurerSheet
          kind="claim"
          view={{ policy: chosen, categoryName: 'Health', subCategoryName: chosen.subCategoryName }}
          onClose={() => setIsClaimOpen(false)}
        />
      )}
    </>
  );
}

const NoPolicy = ({ ownerId }: { ownerId: Id }) => (
  <View style={styles.empty}>
    <SvgImage source={{ uri: noHealthPolicy }} style={styles.picture} />
    <TextComponent variant="DMSansMedium14" style={styles.text}>
      Add a health policy, and its insurer’s helpline stands here
    </TextComponent>
    <ThemeButton
      title="Add policy"
      onPress={() => navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: ownerId || undefined } })}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  cards: { gap: GAP, paddingHorizontal: 16 },
  more: { gap: 12, paddingHorizontal: 16 },
  claim: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
  },
  icon: { width: 24, height: 24 },
  title: { flex: 1, color: ink.text },
  chevron: { width: 7, height: 12 },
  empty: { gap: 16, paddingHorizontal: 16 },
  picture: { alignSelf: 'center', width: 220, height: 160 },
  text: { textAlign: 'center', color: '#374257' },
});
