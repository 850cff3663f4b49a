import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ink } from '@/theme/ink';
import { PrivacyPolicy } from '@/ui/shared/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/** What the user agrees to by going on, with both texts to read. */
export function ConsentLine() {
  const [policyType, setPolicyType] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  const link = (type: 'terms' | 'privacy', title: string) => (
    <Touchable
      role="link"
      hitSlop={12}
      style={styles.link}
      onPress={() => {
        setPolicyType(type);
        setIsOpen(true);
      }}
    >
      <TextComponent variant="DMSansSemiBold12" style={styles.linkText}>
        {title}
      </TextComponent>
    </Touchable>
  );

  return (
    <View style={styles.line}>
      <TextComponent variant="DMSansRegular12" style={styles.text}>
        By proceeding further, you agree to Vantiro’s{' '}
      </TextComponent>
      {link('terms', 'Terms of Use')}
      <TextComponent variant="DMSansRegular12" style={styles.text}>
        {' and '}
      </TextComponent>
      {link('privacy', 'Privacy Policy')}
      <PrivacyPolicy policyType={policyType} modalVisible={isOpen} setModalVisible={setIsOpen} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  text: { color: '#374257' },
  link: { paddingVertical: 3 },
  linkText: { color: ink.brand, textDecorationLine: 'underline' },
});
