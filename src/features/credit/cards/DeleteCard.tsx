import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { CreditCardRecord } from '@/api/types/creditCards';
import { bin, moreColumn } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { deleteCreditCardAsyncActions } from '@/store/actions';
import { AlertModal } from '@/ui/AlertModal';
import { BubbleMenu } from '@/ui/BubbleMenu';
import { SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';
import { useBusy } from '@/ui/useBusy';
import { useTopSpace } from '@/ui/useTopSpace';

interface DeleteCardProps {
  /**
   * Without a card nothing is shown. Mount the component all the same: the last card goes before `onDeleted` is called.
   */
  card: CreditCardRecord | undefined;
  /** Called before the card goes. */
  onDelete: () => void;
  /** Called after the deletion, if the user is still on this screen. */
  onDeleted: () => void;
  /** Where the menu opens: at the left of its button, or below it. */
  menu: 'beside' | 'below';
}

const DARK_RED = '#B21212';

/** The menu at the right end of the header, and the question before the card goes. */
export function DeleteCard({ card, onDelete, onDeleted, menu }: DeleteCardProps) {
  const [open, setOpen] = useState<'menu' | 'question'>();
  const [asked, setAsked] = useState<CreditCardRecord['cardId']>();
  const top = useTopSpace();
  const [, run] = useBusy(asked);
  const close = () => setOpen(undefined);
  // The question closes when another card is selected, or it would be asked about that card.
  if (open && asked !== card?.cardId) close();

  if (!card) return null;
  const openMenu = () => {
    setAsked(card.cardId);
    setOpen('menu');
  };
  const remove = async () => {
    onDelete();
    await deleteCreditCardAsyncActions(card.cardId);
    appNotification('success', 'Card deleted succesfully', '');
    callTrackEvent('Creditcard_delete', { 'Card name': card.cardName, 'bank name': card.bankName });
  };

  return (
    <>
      <Touchable aria-label="More" hitSlop={10} onPress={openMenu}>
        <SvgImage source={{ uri: moreColumn() }} style={styles.icon} />
      </Touchable>
      {open === 'menu' && (
        <BubbleMenu
          {...(menu === 'beside' ? { top: top - 14, isBeside: true } : { top: top + 32, color: '#E4E9F2' })}
          onClose={close}
          rows={[
            {
              text: 'Delete Card',
              icon: bin(DARK_RED),
              color: DARK_RED,
              onPress: () => setOpen('question'),
            },
          ]}
        />
      )}
      <AlertModal
        visible={open === 'question'}
        title="Are you sure your want to delete?"
        description="Once deleted, this credit card won't be available in your portfolio"
        confirmButton={{
          text: 'Yes, Delete',
          variant: 'red-solid',
          onPress: () => run(remove, { show: close, lead: onDeleted }),
        }}
        cancelButton={{ text: 'Cancel', variant: 'black', onPress: close }}
      />
    </>
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
