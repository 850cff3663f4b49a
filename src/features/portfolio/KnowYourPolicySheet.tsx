import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KypQuestion, Policy } from '@/api/types/policies';
import { isUser } from '@/common/members';
import { useAppSelector } from '@/store';
import { getKypTemplateDataAction } from '@/store/actions';
import { BlueShadowButton } from '@/ui/buttons/BlueShadowButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SheetLayer } from '@/ui/SheetLayer';
import { TextComponent } from '@/ui/TextComponent';
import { useLoad } from '@/ui/useLoad';
import { HtmlView } from './explained/HtmlView';
import { shownTemplate, shownVariant, variantsOf } from './explained/kypData';
import { Panel } from './explained/Panel';
import { TemplateView } from './explained/TemplateView';
import { VariantPicker } from './explained/VariantPicker';

type KnowYourPolicySheetProps = { policy: Policy; onClose: () => void };

/** What a policy covers and what it does not. */
export const KnowYourPolicySheet = ({ policy, onClose }: KnowYourPolicySheetProps) =>
  policy.isGroupPolicy ? <GroupNotice onClose={onClose} /> : <Explanation policy={policy} onClose={onClose} />;

function Explanation({ policy, onClose }: KnowYourPolicySheetProps) {
  const question: KypQuestion = {
    policyId: policy.policyId,
    portfolioBelongsTo: isUser(policy.familyMemberId) ? 'self' : 'family',
  };
  const entry = useAppSelector(
    ({ kypTemplateState }) => kypTemplateState[question.portfolioBelongsTo]?.[policy.policyId],
  );
  const { dataStatus, retry } = useLoad(() => getKypTemplateDataAction(question));
  const [isChanging, setIsChanging] = useState(false);

  if (!entry?.data && (dataStatus.loading || dataStatus.hasError)) {
    return (
      <Panel onClose={onClose}>
        <View style={styles.wait}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      </Panel>
    );
  }

  const data = entry?.data ?? {};
  if (!data.kypTemplateDataAvailable) {
    const { knowYourPolicy } = policy.insurerDetails ?? {};
    const html = data.knowYourPolicyHtml || (typeof knowYourPolicy === 'string' ? knowYourPolicy : undefined);
    return (
      <SheetLayer onClose={onClose}>
        <HtmlView policy={policy} html={html} onClose={onClose} />
      </SheetLayer>
    );
  }

  const variant = shownVariant(data);
  const variants = variantsOf(data);
  const picker = { policy, question, variants, current: variant ?? policy.planVariant };
  if (!variant) return <VariantPicker {...picker} onChosen={() => undefined} onClose={onClose} />;
  return (
    <>
      <SheetLayer onClose={onClose}>
        <TemplateView
          policy={policy}
          template={shownTemplate(data)}
          variant={variants.length > 1 ? variant : undefined}
          onVariantEdit={() => setIsChanging(true)}
          onClose={onClose}
        />
      </SheetLayer>
      {isChanging && (
        <VariantPicker {...picker} onChosen={() => setIsChanging(false)} onClose={() => setIsChanging(false)} />
      )}
    </>
  );
}

const groupTexts = [
  'This is a group insurance policy. As group policies are customised to meet the specific needs of the group, detailed policy information cannot be displayed here.',
  'For full details, please refer to the master policy document or reach out to your policy administrator for assistance.',
  'Thank you for your understanding.',
];

function GroupNotice({ onClose }: { onClose: () => void }) {
  const navigation = useNavigation();
  const explore = () => {
    onClose();
    navigation.navigate('Dashboard', { screen: 'Portfolio', params: { selected: 'MyPortfolio' } });
  };
  return (
    <Panel title="Group insurance policy" onClose={onClose}>
      {groupTexts.map((text) => (
        <TextComponent key={text} variant="DMSansMedium14" style={styles.text}>
          {text}
        </TextComponent>
      ))}
      <BlueShadowButton title="Explore portfolio" variant="BLUE_BUTTON2" onPress={explore} />
    </Panel>
  );
}

const styles = StyleSheet.create({
  wait: { height: 100 },
  text: { color: '#374257' },
});
