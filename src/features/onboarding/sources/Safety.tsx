/*
 * Shows the assurances and the disclosure about Google data, with links to two privacy policies.
 * Google's policy opens through the platform's link helper, ours in a modal on the same page. The
 * modal is always rendered, and two pieces of state tell it which policy to show and whether it is
 * visible.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { settings } from '@/common/settings';
import { links } from '@/platform/links';
import { showTryAgain } from '@/store';
import { ink } from '@/theme/ink';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { SafeLine } from '../SafeLine';

/**
 * Each text serves as its key too, so no two may be equal. A dot stands before each seal but the
 * first: three seals, two dots.
 */
const seals = ['IRDAI Regulated', 'ISO 27001 Compliant', 'Google Certified'];

/** Why the user can trust us with a mailbox, and the policies behind it. */
export function Safety() {
  // Empty until our own link is pressed; after that it keeps its value while the modal closes and
  // opens.
  const [policyType, setPolicyType] = useState('');
  const [modalVisible, setModalVisible] = useState(false);

  // React applies both updates in one render, so the modal doesn't become visible with the policy
  // type still unset.
  const openOurs = () => {
    setPolicyType('privacy');
    setModalVisible(true);
  };

  return (
    <View style={styles.box}>
      <SafeLine />
      <View style={styles.row}>
        {seals.map((seal, at) => (
          <Fragment key={seal}>
            {at > 0 && <View style={styles.dot} />}
            <TextComponent variant="DMSansMedium10" style={styles.dark}>
              {seal}
            </TextComponent>
          </Fragment>
        ))}
      </View>
      <TextComponent variant="DMSansRegular10" style={styles.disclosure}>
        Disclosure - Vantiro’s use and transfer of information from Google API’s to other app will adhere to Google API
        services User Data Policy inducing limited Use requirements
      </TextComponent>
      <View style={[styles.row, styles.links]}>
        <Touchable
          role="link"
          hitSlop={12}
          onPress={() => links.open(settings.googleDataPolicyPage).catch(showTryAgain)}
        >
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            Google Privacy Policy
          </TextComponent>
        </Touchable>
        <Touchable role="link" hitSlop={12} onPress={openOurs}>
          <TextComponent variant="DMSansSemiBold12" style={styles.link}>
            Vantiro Privacy Policy
          </TextComponent>
        </Touchable>
      </View>
      <PrivacyPolicy policyType={policyType} modalVisible={modalVisible} setModalVisible={setModalVisible} />
    </View>
  );
}

/**
 * The seals and the links share `row`, which wraps on narrow screens. `links` comes later in the
 * style array, so its gap of 24 wins over 6.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
  dark: { color: '#374257' },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: '#B3BFD8' },
  disclosure: { textAlign: 'center', color: '#696F80' },
  links: { gap: 24 },
  link: { color: ink.brand, textDecorationLine: 'underline' },
});
