import { useEffect, useRef, useState } from 'react';
import { useBackPress } from '@/navigation/back';
import { exitApp } from '@/navigation/backButton';
import { AlertModal } from '@/ui/AlertModal';
import { useScreenFocus } from '@/ui/useScreenFocus';

/** The phone's back button asks at the second press whether to leave the app. The caller draws the question. */
export function useLeaveAlert() {
  const isFocused = useScreenFocus();
  const [isAsking, setIsAsking] = useState(false);
  const hasPressed = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), [isFocused]);

  useBackPress(() => {
    if (hasPressed.current) {
      setIsAsking(true);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        hasPressed.current = false;
      }, 2000);
    }
    hasPressed.current = true;
    return true;
  });

  return (
    <AlertModal
      visible={isAsking}
      title="Hold on"
      description="Are you sure you want to exit the app?"
      cancelButton={{ text: 'No', onPress: () => setIsAsking(false) }}
      confirmButton={{ text: 'Yes', onPress: exitApp }}
    />
  );
}
