import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/navigation/navigation';
import type { SosParamList } from '@/navigation/params/sos';
import { callTrackEvent } from '@/platform/analytics';
import { useAppSelector } from '@/store';
import { loadSosDetails } from '@/store/actions';
import { ink } from '@/theme/ink';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { ThemeButton } from '@/ui/buttons/ThemeButton';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { drawing } from '@/ui/drawing';
import { arrowRight } from '@/ui/icons/kit';
import { plus } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { SosSearch } from '@/ui/shared/SosSearch';
import { TextComponent } from '@/ui/TextComponent';
import { holdTouches } from '@/ui/touches';
import { useAppStatus } from '@/ui/useAppStatus';
import { useScreenFocus } from '@/ui/useScreenFocus';
import { ContactListing } from './ContactListing';
import { choose, removable } from './editing';
import { readPhoneBook } from './phoneBook';
import { roles } from './roles';
import { StepBar } from './StepBar';
import { TypedContactSheet } from './TypedContactSheet';
import { useContactSearch } from './useContactSearch';
import { useEdit } from './useEdit';

const Arrow = drawing(arrowRight(ink.onDark));
const Plus = drawing(plus(ink.brand));

const isStep = (step: unknown): step is number => roles.some((role) => role.step === step);

/** Lets the user choose the emergency contacts, role by role. Nothing is sent before the review. */
export function SetupSOS() {
  const { params } = useRoute<RouteProp<SosParamList, 'SetupSOS'>>();
  const { bottom } = useSafeAreaInsets();
  const [step, setStep] = useState(isStep(params?.step) ? params.step : 1);
  // In a link the parameter is a text, and any text means true.
  const [isAsked, setIsAsked] = useState(Boolean(params?.isEdit));
  const isFromLink = params?.keyword === 'setup';
  // A link may open above the first set-up, whose contacts aren't saved yet.
  const { isReady, hadContacts, ...loading } = useEdit(isAsked && !isFromLink);
  const isEdit = isAsked || hadContacts;
  const [isSearching, setIsSearching] = useState(false);
  const [isTyping, setIsTyping] = useState(false);
  const { inputState, query, contacts } = useContactSearch();
  const contactState = useAppSelector((state) => state.contactState);
  const role = roles[step - 1]!;
  const chosen = contactState[role.chosen];
  const permission = { SOS_contact_permission: contactState.isContactPermission ? 'Yes' : 'No' };

  // A link to the open screen only changes its parameters.
  const [seen, setSeen] = useState(params);
  if (seen !== params) {
    setSeen(params);
    if (isStep(params?.step)) setStep(params.step);
    if (params?.isEdit) setIsAsked(true);
  }

  useEffect(() => {
    void readPhoneBook({ ask: true });
  }, []);

  // Back from the phone's settings, or from another screen.
  const isActive = useAppStatus() === 'active';
  const isFocused = useScreenFocus();
  const isFirst = useRef(true);
  const lookAgain = useEffectEvent(() => {
    if (!isFirst.current) void readPhoneBook({ ask: false });
    isFirst.current = false;
  });
  useEffect(() => {
    if (isActive && isFocused) lookAgain();
  }, [isActive, isFocused]);

  useEffect(() => {
    if (isFromLink) void loadSosDetails();
  }, [isFromLink]);

  const logView = useEffectEvent(() => {
    if (!isFromLink) callTrackEvent(`SOS_setup_page_${role.word}_viewed`, permission);
  });
  useEffect(() => logView(), [step, query, contactState.contactMembers, contactState.selectedManualContacts]);

  const goOn = () => {
    // A second tap would pass over a step.
    holdTouches();
    if (step < roles.length) setStep(step + 1);
    else navigate('SosNavigator', { screen: 'FinalSosSetupScreen', params: { isEdit } });
  };

  const skip = () => {
    if (!isFromLink) callTrackEvent(`SOS_setup_page_${role.word}_skip_clicked`, permission);
    const isNobodyLeft = roles.every(
      (each) => !contactState[each.chosen].length && !(isEdit && removable(each)?.length),
    );
    if (step === roles.length && isNobodyLeft) {
      navigate('SosNavigator', { screen: 'AllSetScreen' });
      return;
    }
    if (step < roles.length && !isEdit) choose(role, []);
    goOn();
  };

  const proceed = () => {
    callTrackEvent(`SOS_setup_page_${role.word}_continue_clicked`, {
      ...permission,
      SOS_contact_added_count: chosen.length,
      ...Object.fromEntries(chosen.map(({ name }, index) => [`SOS_contact_name${index + 1}`, name])),
    });
    goOn();
  };

  const endSearch = () => {
    setIsSearching(false);
    inputState[1]('');
  };

  return (
    <AboveKeyboard style={styles.page}>
      {isSearching ? (
        <PageHeader title="Add emergency contacts" numberOfLines={2} onBack={endSearch}>
          <ThemeButton title="Done" size="m" variant="blue-new" onPress={endSearch} />
        </PageHeader>
      ) : (
        <>
          <PageHeader title="Setup SOS" style={styles.header}>
            <ThemeButton title="Skip" size="m" variant="blue-outline-new" disabled={!isReady} onPress={skip} />
          </PageHeader>
          <TextComponent variant="DMSansMedium14" style={styles.line}>
            Add all the important contacts to get quick support in times of emergency
          </TextComponent>
          <StepBar role={role} onStep={setStep} />
        </>
      )}
      {contactState.isContactPermission ? (
        <View style={styles.search}>
          <SosSearch inputState={inputState} searchBoxActiveState={[isSearching, setIsSearching]} />
          {isReady && !isSearching && (
            <ThemeButton
              title="Add"
              size="m"
              variant="blue-outline-new"
              SvgIcon={Plus}
              aria-label="Add a contact by hand"
              btnStyleProps={styles.add}
              onPress={() => setIsTyping(true)}
            />
          )}
        </View>
      ) : (
        <View style={styles.space} />
      )}
      {isReady ? (
        <ContactListing contacts={contacts} role={role} onTypeIn={() => setIsTyping(true)} />
      ) : (
        <DataFetchingCard {...loading} />
      )}
      {isReady && (contacts.length > 0 || isSearching) && (
        <View style={[styles.foot, { paddingBottom: bottom + 24 }]}>
          {contacts.length > 0 ? (
            <ThemeButton
              title="Proceed"
              variant={chosen.length ? 'blue-new' : 'blue-light'}
              SvgIconAfter={chosen.length ? Arrow : undefined}
              disabled={!chosen.length}
              onPress={proceed}
            />
          ) : (
            <>
              <TextComponent variant="DMSansMedium14" role="status" style={styles.notFound}>
                Not found in your contact list? Add them now
              </TextComponent>
              <ThemeButton title="+ Add emergency contact" variant="blue-new" onPress={() => setIsTyping(true)} />
            </>
          )}
        </View>
      )}
      {isTyping && <TypedContactSheet role={role} onClose={() => setIsTyping(false)} />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.onDark },
  header: { paddingBottom: 8 },
  line: { paddingHorizontal: 16, paddingBottom: 16, color: '#374257' },
  search: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  space: { height: 16 },
  add: { height: 48, borderRadius: 24 },
  foot: { gap: 12, padding: 16, borderTopWidth: 1, borderColor: ink.line },
  notFound: { textAlign: 'center', color: '#374257' },
});
