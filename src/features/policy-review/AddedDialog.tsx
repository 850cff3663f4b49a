import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { staticDataActions, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { Dialog } from '@/ui/Dialog';
import { TextComponent } from '@/ui/TextComponent';

interface AddedDialogProps {
  /** The screen's parameters. With new ones the dialog may open again. */
  params: object | undefined;
  /** Whether the screen was opened to show this dialog. */
  isAsked: boolean;
  onDone?: () => void;
}

/** In milliseconds, so that the user sees the page first. */
const PAUSE = 1000;

/** Shows to whom the policies were just assigned. */
export function AddedDialog({ params, isAsked, onDone }: AddedDialogProps) {
  const dispatch = useAppDispatch();
  const added = useAppSelector(({ staticData }) => staticData.policyCount_name);
  const [isOpen, setIsOpen] = useState(false);

  const isDue = useEffectEvent(() => isAsked && !!added);
  useEffect(() => {
    if (!isDue()) return;
    const timer = setTimeout(() => setIsOpen(true), PAUSE);
    return () => clearTimeout(timer);
  }, [params]);

  if (!isOpen || !added) return null;
  const close = () => {
    setIsOpen(false);
    dispatch(staticDataActions.policyCountStatus(null));
  };
  const finish = () => {
    close();
    onDone?.();
  };
  const { insuranceCount, name } = added;
  return (
    <Dialog
      title="Policies added to profile"
      description={
        <TextComponent variant="PoppinRegular12" style={styles.text}>
          {`Now you can track the ${insuranceCount} insurance ${insuranceCount === 1 ? 'policy' : 'policies'} added to `}
          <TextComponent variant="PoppinBold12">{name}</TextComponent>'s profile
        </TextComponent>
      }
      buttons={[{ text: 'Done', variant: 'blue', flex: 1, onPress: finish }]}
      onClose={close}
    />
  );
}

const styles = StyleSheet.create({ text: { color: ink.muted } });
