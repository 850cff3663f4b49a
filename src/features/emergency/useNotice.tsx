import { useState } from 'react';
import { links } from '@/platform/links';
import { AlertModal } from '@/ui/AlertModal';

/** Dials, and says what stands in the way of that or of anything else. The caller draws `notice`, anywhere. */
export function useNotice() {
  const [message, setMessage] = useState<{ title: string; description?: string }>();
  const showNotice = (title: string, description?: string) => setMessage({ title, description });
  const close = () => setMessage(undefined);

  /** Gives whether the dialler has opened. */
  const dial = async (number: string | null | undefined) => {
    if (!number) {
      showNotice('Phone number is not available');
      return false;
    }
    try {
      await links.dial(number);
      return true;
    } catch {
      // The notice shows the number, so that the user can dial it on another phone: few cards show it.
      showNotice('An error occurred', `Unable to make the call: ${number}`);
      return false;
    }
  };

  const notice = (
    <AlertModal
      visible={Boolean(message)}
      title={message?.title ?? ''}
      description={message?.description}
      confirmButton={{ text: 'OK', variant: 'black', onPress: close }}
    />
  );
  return { dial, showNotice, notice };
}

/** The first of several numbers, which are separated by "/". */
export const firstNumber = (numbers: string | number | null | undefined) => numbers?.toString().split('/')[0]?.trim();
