import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrivacyPolicy } from '@/ui/PrivacyPolicy';
import { TextComponent } from '@/ui/TextComponent';

/** What the user agrees to by going on, with both texts to read. */
export function ConsentLine() {
  const [policyType, setPolicyType] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  const link = (type: 'terms' | 'privacy', title: string) => (
    <TextComponent
      variant="DMSansSemiBold12"
      role="link"
      style={styles.link}
      onPress={() => {
        setPolicyType(type);
        setIsOpen(true);
      }}
    >
      {title}
    </TextComponent>
  );

  return (
    <>
      <TextComponent variant="DMSansRegular12" style={styles.line}>
        By proceeding further, you agree to Vantiro’s {link('terms', 'Terms of Use')} and{' '}
        {link('privacy', 'Privacy Policy')}
      </TextComponent>
      <PrivacyPolicy policyType={policyType} modalVisible={isOpen} setModalVisible={setIsOpen} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 16, textAlign: 'center', color: '#374257' },
  link: { color: '#1E56FF', textDecorationLine: 'underline' },
});
