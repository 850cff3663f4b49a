import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { staticDataActions, useAppDispatch, useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { Dialog } from '@/ui/Dialog';
import { TextComponent } from '@/ui/TextComponent';

interface AddedDialogProps {
  /** Of the screen. Each time it gets new ones, the dialog may come again. */
  params: object | undefined;
  /** The screen was opened to say it. */
  isAsked: boolean;
  onDone?: () => void;
}

/** In milliseconds, so that the page is seen first. */
const PAUSE = 1000;

/** Says whose the policies are that were just assigned. */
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
