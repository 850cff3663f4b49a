import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { callTnCPolicyContentApi } from '@/api';
import type { LegalText } from '@/api/types/profile';
import { COLORS, SIZES } from '@/theme/theme';
import { DataFetchingCard } from '../DataFetchingCard';
import { HtmlRendererComponent } from '../HtmlRendererComponent';
import { cross } from '../icons/kit';
import { ModalComponent } from '../ModalComponent';
import { SvgImage } from '../SvgImage';
import { Touchable } from '../Touchable';
import { useLoad } from '../useLoad';

const TERMS = 'Terms and conditions';
/** The server's name of each text, and its name for screen readers. */
const types: Partial<Record<string, [type: LegalText, name: string]>> = {
  privacy: ['privacy_policy', 'Privacy policy'],
  terms: ['t&c_policy', TERMS],
  experian_policy: ['experian_policy', TERMS],
  disclaimer: ['disclaimer_policy', 'Disclaimer'],
  sos: ['sos_t&c_policy', TERMS],
};

/** The texts that have been read since the app started. */
const texts = new Map<string, string>();

async function load(policyType: string) {
  const reply = await callTnCPolicyContentApi(types[policyType]?.[0] ?? '');
  if (reply.data.data?.content) texts.set(policyType, reply.data.data.content);
  return reply;
}

export type PrivacyPolicyProps = {
  policyType: 'privacy' | 'terms' | 'experian_policy' | 'disclaimer' | 'sos' | (string & {});
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
};

/** One of the legal texts, in a sheet. */
export function PrivacyPolicy({ policyType, modalVisible, setModalVisible }: PrivacyPolicyProps) {
  // React doesn't notice a new text in `texts`.
  'use no memo';
  const known = texts.get(policyType);
  // The text loads as soon as `policyType` is set, which may be before the sheet opens.
  const key = !known && policyType && `${policyType} ${modalVisible}`;
  const { reply, dataStatus, retry } = useLoad(() => load(policyType), key);
  const name = types[policyType]?.[1];
  const text = known ?? reply?.data.data?.content;

  return (
    <ModalComponent modalVisible={modalVisible} setModalVisible={setModalVisible}>
      <View role="dialog" aria-label={name}>
        {/* These texts are long, so the button stays in sight. */}
        <Touchable aria-label="Close" onPress={() => setModalVisible(false)} style={styles.close}>
          <SvgImage source={{ uri: cross('#FFF') }} style={styles.cross} />
        </Touchable>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={policyType === 'disclaimer' ? styles.flush : styles.content}
        >
          {dataStatus.loading || dataStatus.hasError ? (
            <View style={styles.status}>
              <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
            </View>
          ) : text ? (
            <HtmlRendererComponent content={text} style={styles.text} />
          ) : (
            <Text style={styles.text}>Something went wrong</Text>
          )}
        </ScrollView>
      </View>
    </ModalComponent>
  );
}

const styles = StyleSheet.create({
  scroll: { maxHeight: SIZES.height * 0.9 },
  close: {
    position: 'absolute',
    top: 20,
    right: 16,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: COLORS.blackColor,
  },
  content: { paddingTop: 80 },
  flush: { paddingTop: 60 },
  cross: { width: 24, height: 24 },
  status: { height: 160 },
  text: { width: SIZES.width - 32, marginHorizontal: 16, marginBottom: 24 },
});
