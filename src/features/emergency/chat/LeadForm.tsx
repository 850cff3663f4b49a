import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { createLead } from '@/api';
import { showTryAgain } from '@/store';
import { ink } from '@/theme/ink';
import { FONTS } from '@/theme/theme';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { useBusy } from '@/ui/useBusy';

interface LeadFormProps {
  category: string;
  onFiled: (description: string) => void;
}

/** For an emergency that no answer fits: somebody reads what is written here. */
export function LeadForm({ category, onFiled }: LeadFormProps) {
  const [description, setDescription] = useState('');
  const [isSending, run] = useBusy();
  const send = async () => {
    const reply = await createLead({ sosCategory: category, sosSubCategory: '', otherDescription: description });
    const isFiled = reply.status === 200 && Boolean(reply.data.status);
    if (!isFiled) showTryAgain();
    return isFiled;
  };
  return (
    <View style={styles.form}>
      <TextInput
        multiline
        aria-label="Describe the emergency"
        value={description}
        editable={!isSending}
        onChangeText={setDescription}
        style={styles.input}
      />
      <SecondaryButton
        title="Send"
        variant="filled"
        loading={isSending}
        disabled={!description}
        onPress={() => void run(send, { show: (isFiled) => isFiled && onFiled(description) })}
        style={styles.send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 8 },
  input: {
    minHeight: 96,
    padding: 12,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
    textAlignVertical: 'top',
    fontFamily: FONTS.plusJakartaSansMedium,
    fontSize: 14,
    color: ink.text,
  },
  send: { alignSelf: 'flex-end', minWidth: 96 },
});
