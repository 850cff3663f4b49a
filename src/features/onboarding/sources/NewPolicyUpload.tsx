/*
 * Offers the ways to bring in the first policies and runs the chosen one. The texts and the two
 * main buttons come from the server, by the sources that the user named before; a press goes
 * through `startSource` to one of the handlers in `starts`. Gmail and DigiLocker end on the
 * success page, manual entry opens its own screen, and the uploads open as sheets over this page.
 * A single `sheet` state tells which sheet is open, and starting one source lets go of the others.
 * Leaving for later first saves the progress and then opens home.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UploadDocuments, UploadDocumentsNew } from '@/features/policy-intake';
import { useBackPress } from '@/navigation/back';
import { openHome } from '@/navigation/navigation';
import type { RootParamList } from '@/navigation/routes';
import { logClick, logVisit } from '@/platform/events';
import {
  action,
  fetchFamilyData,
  policyUploadReApi,
  saveOnboardDetailsApi,
  showTryAgain,
  store,
  useAppDispatch,
  useAppSelector,
} from '@/store';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { OnboardButton } from '@/ui/buttons/OnboardButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { useGmailConnect } from '@/ui/gmail/useGmailConnect';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { DigiLockerPage } from '@/ui/shared/digiLocker/DigiLockerPage';
import { useDigiLocker } from '@/ui/shared/digiLocker/useDigiLocker';
import { TextComponent } from '@/ui/TextComponent';
import { useBusy } from '@/ui/useBusy';
import { useLoad } from '@/ui/useLoad';
import { useGivenAnswers } from '../givenAnswers';
import { GmailErrorModal } from './GmailErrorModal';
import { NewPolicyModal } from './NewPolicyModal';
import { NextSteps } from './NextSteps';
import { Safety } from './Safety';
import { animationOf, startSource } from './sources';

const SCREEN = 'Onboarding_fetching_policies';
/** The server's own words for a mailbox that it may read. */
const SAVED = 'OAuth credentials saved successfully!!';

/** The last step of the sign-up: how the first policies come in. */
export function NewPolicyUpload({ navigation, route }: NativeStackScreenProps<RootParamList, 'NewPolicyUpload'>) {
  const familyMemberId = route.params?.familyMemberId ?? null;
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const policySources = useGivenAnswers().policySources ?? [];
  // Undefined until the texts have come, and still so after a failed load; the page below copes
  // with both.
  const content = useAppSelector(({ policyUploadRe }) => policyUploadRe.data?.payload);
  // One value for four sheets, so two can't be open at once; undefined means that none is.
  const [sheet, setSheet] = useState<'options' | 'gmail error' | 'document' | 'photo'>();
  const [isLeaving, run] = useBusy();

  // Replaces this page instead of adding to the stack, so Back from the success page doesn't
  // return here.
  const succeed = (syncType: string) => navigation.replace('OnboardSuccess', { syncType });
  const gmail = useGmailConnect({
    // Status 200 alone is not enough: the text must match exactly, down to both exclamation marks.
    // With any other text the "gmail error" sheet opens.
    isSaved: ({ status, data }) => status === 200 && data.data === SAVED,
    onConnected: () => succeed('gmail'),
    onRefused: () => setSheet('gmail error'),
  });
  const digiLocker = useDigiLocker({
    familyMemberId,
    eventPrefix: 'Onboarding_',
    onSynced: () => succeed('Digilocker'),
  });

  const { dataStatus, retry } = useLoad(() => dispatch(policyUploadReApi({ sourceList: policySources })));

  useEffect(() => {
    logVisit(SCREEN);
  }, []);

  const { release } = gmail;
  // Runs whenever the page gains focus, the first time included. An options sheet left open is
  // closed, but the other sheets stay, so an upload isn't lost by a change of focus.
  const returnHere = useEffectEvent(() => {
    release();
    setSheet((open) => (open === 'options' ? undefined : open));
    // Left set by a manual entry that was not finished, it would lead the next one back into the sign-up.
    dispatch(action.authAction.stateChange({ onboardingPro: false }));
  });
  // The empty list keeps the callback the same between renders; a new one each time would run the
  // effect on every render and release Gmail while it is connecting. The effect event still sees
  // the latest values.
  useFocusEffect(useCallback(() => returnHere(), []));

  // While the consent page is shown, Back ends DigiLocker and returns to the sources. Otherwise
  // false leaves the press to the navigation.
  useBackPress(() => {
    if (!digiLocker.consent) return false;
    digiLocker.stop();
    return true;
  });

  /** One source at a time: the answer of another one must not take this sheet away. */
  const openUpload = (upload: 'document' | 'photo') => {
    gmail.release();
    digiLocker.stop();
    setSheet(upload);
  };

  // Each handler first puts the others aside: it closes or switches the sheet, and the Gmail,
  // DigiLocker and upload handlers also stop the connection that competes with them. Without this
  // a late answer could navigate away from what the user chose last.
  const starts = {
    handleGmailConnect: () => {
      setSheet(undefined);
      digiLocker.stop();
      gmail.connect();
    },
    handleDigiLocker: () => {
      setSheet(undefined);
      gmail.release();
      digiLocker.start();
    },
    toggleDocumentUpload: () => openUpload('document'),
    togglePhotoDocumentUpload: () => openUpload('photo'),
    handleManualEntryNavigation: () => {
      setSheet(undefined);
      dispatch(fetchFamilyData());
      // Marks the manual entry as part of the sign-up. `returnHere` takes the mark back when this
      // page has focus again.
      dispatch(action.authAction.stateChange({ onboardingPro: true }));
      navigation.navigate('AddPolicy', {
        screen: 'ManualEntry',
        params: { step: '0', familyMemberId, onboardingPro: true },
      });
    },
  };

  // A missing source becomes an empty name, which matches no handler; the press is logged all the
  // same.
  const onPress = (source = '') => {
    startSource(starts, source);
    logClick(source, SCREEN);
  };

  const showOptions = (isOpen: boolean) => {
    setSheet(isOpen ? 'options' : undefined);
    logClick('Choose other option', SCREEN);
  };

  const save = () => {
    // Read from the store at the press, not at render, so the number is the current one.
    const mobileNumber = store.getState().authState.userDetails?.mobileNumber ?? '';
    return dispatch(saveOnboardDetailsApi({ mobileNumber, dropPage: 'HotLeads_Page', question: null, answers: null }));
  };
  const handleSaveOnboardDetails = () =>
    run(save, {
      // A missing answer and a status other than 1 both show the message and keep the user here.
      show: ({ data }) => data?.status !== 1 && showTryAgain(),
      // The same test the other way round: home opens just when the server has confirmed the save.
      leave: ({ data }) => data?.status === 1 && openHome(),
    });

  // For a button without a source the default matches neither name, so it doesn't spin.
  const isStarting = (source = '') =>
    (source === 'Gmail' && gmail.isConnecting) || (source === 'Digilocker' && digiLocker.loading);

  // Takes the place of the whole page. It has to stay below the hooks, since React needs them to
  // run in the same order on each render.
  if (digiLocker.consent) return <DigiLockerPage digiLocker={digiLocker} />;
  // Just the loading card for now. After a failed load the page itself is drawn, with the card and
  // its retry in place of the next steps.
  if (dataStatus.loading) {
    return (
      <View style={styles.page}>
        <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
      </View>
    );
  }

  const { primaryButtonSource, secondaryButtonSource } = content ?? {};
  // A source from the other options is started with their sheet closed: their button says that it is on its way.
  const isStartingOther =
    (gmail.isConnecting || digiLocker.loading) &&
    !isStarting(primaryButtonSource) &&
    !isStarting(secondaryButtonSource);

  return (
    <ScrollView
      style={styles.page}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingTop: top + 20, paddingBottom: bottom + 24 }]}
    >
      {content?.header && (
        <TextComponent variant="DMSansSemiBold20" role="heading" style={styles.header}>
          {content.header}
        </TextComponent>
      )}
      <SeenAnimation source={animationOf(policySources[0])} style={styles.animation} />
      {content ? (
        <NextSteps heading={content.midHeader} points={content.midBulletPoints} />
      ) : (
        <View style={styles.failure}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      )}
      <View style={styles.buttons}>
        {content?.primaryButtonTitle && (
          <OnboardButton
            title={content.primaryButtonTitle}
            svgUrl={content.primaryButtonLogo}
            buttonStyle={styles.button}
            loading={isStarting(primaryButtonSource)}
            onPress={() => onPress(primaryButtonSource)}
          />
        )}
        {content?.secondaryButtonTitle && (
          <OnboardButton
            title={content.secondaryButtonTitle}
            variant="outlined"
            svgUrl={content.secondaryButtonLogo}
            buttonStyle={styles.button}
            loading={isStarting(secondaryButtonSource)}
            loaderColor={ink.brand}
            onPress={() => onPress(secondaryButtonSource)}
          />
        )}
        <OnboardButton
          title="Choose other options"
          variant="nocover"
          loading={isStartingOther}
          loaderColor={ink.brand}
          onPress={() => showOptions(true)}
        />
        <OnboardButton
          title="I’ll do this later"
          variant="nocover"
          showArrow={false}
          loading={isLeaving}
          loaderColor={ink.brand}
          onPress={handleSaveOnboardDetails}
        />
      </View>
      <Safety />
      {sheet === 'options' && (
        <NewPolicyModal
          {...starts}
          otherOptions={content?.otherOptions}
          toggleModal={() => showOptions(false)}
          onSkip={handleSaveOnboardDetails}
          onboardQuestion={{ loading: isLeaving }}
        />
      )}
      {sheet === 'gmail error' && (
        <GmailErrorModal toggleModal={() => setSheet(undefined)} handleGmailConnect={starts.handleGmailConnect} />
      )}
      <UploadDocuments
        uploadDocumentModal={sheet === 'document'}
        setUploadDocumentModal={() => setSheet(undefined)}
        navigation={navigation}
        familyMemberId={familyMemberId}
        onboarding
      />
      <UploadDocumentsNew
        uploadDocumentModal={sheet === 'photo'}
        setUploadDocumentModal={() => setSheet(undefined)}
        navigation={navigation}
        familyMemberId={familyMemberId}
        onboarding
      />
    </ScrollView>
  );
}

/**
 * `flexGrow` lets short content fill the screen. The failure card has a fixed height, so it takes
 * a set space between the animation and the buttons.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whiteColor },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16 },
  header: { textAlign: 'center', color: COLORS.primaryText },
  animation: { width: '100%' },
  failure: { height: 140 },
  buttons: { gap: 8 },
  // As high with a spinner as with a picture.
  button: { minHeight: 58 },
});
