/*
 * Explains, with an animation and a picture, which box to tick when Gmail access was not granted,
 * and offers another try. The sheet holds no state: the parent decides when it is mounted and
 * passes both ways out. Closing goes through `toggleModal`, from the cross or from the sheet
 * itself, while the button logs the click and hands over to `handleGmailConnect`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import gmailPermissionAnimation from '@/assets/onboarding/gmailPermission.json';
import { checkHint } from '@/assets/onboarding/pictures';
import { logClick, logVisit } from '@/platform/events';
import { COLORS, SIZES } from '@/theme/theme';
import { BottomSheet } from '@/ui/BottomSheet';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { cross } from '@/ui/icons/kit';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

/**
 * Names the page in both the visit and the click event, so the two can be matched.
 */
const SCREEN = 'Onboarding_gmail_repermissions';
/**
 * Both the caption and the logged name of the click, so a new wording changes the event too.
 */
const BUTTON = 'Retry again';

type GmailErrorModalProps = {
  /** Closes the sheet. */
  toggleModal: () => void;
  /** Tries once more, which closes the sheet too. */
  handleGmailConnect: () => void;
};

/** The user signed in with Google without letting us read the mails: shows which box to tick. */
export function GmailErrorModal({ toggleModal, handleGmailConnect }: GmailErrorModalProps) {
  // Runs once per mount. `NewPolicyUpload` mounts the sheet just while it is open, so each opening
  // counts as a visit.
  useEffect(() => {
    logVisit(SCREEN);
  }, []);

  // The click is logged first, because the handler takes this sheet away.
  const retry = () => {
    logClick(BUTTON, SCREEN);
    handleGmailConnect();
  };

  return (
    <BottomSheet onClose={toggleModal}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.title}>
          How to resolve
        </TextComponent>
        <Touchable aria-label="Close" hitSlop={8} onPress={toggleModal} style={styles.close}>
          <SvgImage source={{ uri: cross(COLORS.primaryText) }} style={styles.cross} />
        </Touchable>
      </View>
      <View style={styles.panel}>
        <SeenAnimation source={gmailPermissionAnimation} style={styles.animation} />
      </View>
      <SvgImage source={{ uri: checkHint }} style={styles.hint} />
      <TextComponent variant="DMSansMedium14" style={styles.text}>
        Check mark the box which helps us sync your policies
      </TextComponent>
      <OnboardButton title={BUTTON} onPress={retry} />
    </BottomSheet>
  );
}

/**
 * The cross is positioned absolutely, so it doesn't push the centred title aside. On a screen of
 * 800 the animation may be 640 - 280 = 360 high.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 32 },
  title: { color: COLORS.primaryText },
  close: { position: 'absolute', right: 0, padding: 4 },
  cross: { width: 24, height: 24 },
  panel: { borderRadius: 16, backgroundColor: '#EEF3FF', overflow: 'hidden' },
  // What else the sheet holds is 280 high: "Retry again" is to be seen on a short phone too.
  animation: { width: '100%', maxHeight: SIZES.height * 0.8 - 280 },
  hint: { alignSelf: 'center', width: 280, height: 56 },
  text: { textAlign: 'center', color: COLORS.primaryText },
});
