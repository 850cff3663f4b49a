import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DigiLockerXml } from '@/assets/common/pictures';
import { digiLockerImport } from '@/assets/family/pictures';
import { memberIdOf } from '@/common/members';
import { UploadDocuments } from '@/features/policy-intake';
import { callTrackEvent } from '@/platform/analytics';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { Button } from '@/ui/buttons/Button';
import { Dialog } from '@/ui/Dialog';
import { arrowRight, cross } from '@/ui/icons/kit';
import { chevronDown } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useWhiteStatusIcons } from '@/ui/useWhiteStatusIcons';
import { FamilySheet, SheetStep } from './FamilySheet';
import type { SavedMember } from './props';

interface MemberInsuranceProps {
  /** The member who was just saved. */
  member: SavedMember;
  handleDigiLocker?: () => void;
  /** Closes this step. */
  toggleModal: () => void;
  /** Closes the whole sheet. */
  togglefamilyModal: () => void;
}

/** The ways to add the policies of a new member. */
export function MemberInsurance({ member, handleDigiLocker, toggleModal, togglefamilyModal }: MemberInsuranceProps) {
  const navigation = useNavigation();
  const [isCancelling, setIsCancelling] = useState(false);
  const [isManual, setIsManual] = useState(false);
  const [isUploading, setIsUploading] = useState(false);
  useWhiteStatusIcons();

  const familyMemberId = memberIdOf(member) || null;
  const logChoice = (choice: string) =>
    callTrackEvent(`FM_${member.familyMemberLabel}_profile_initiated`, { [choice]: true });
  const end = () => {
    toggleModal();
    togglefamilyModal();
  };

  const linkDigiLocker = () => {
    if (handleDigiLocker) handleDigiLocker();
    else {
      navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId, autoClickType: 'digilocker' } });
      end();
    }
    logChoice('FM_diglocker_sync_initiated');
  };
  const addManually = () => {
    navigation.navigate('AddPolicy', { screen: 'ManualEntry', params: { step: '0', familyMemberId } });
    end();
    logChoice('FM_add_policy_manual_initiated');
  };
  const upload = () => {
    setIsUploading(true);
    logChoice('FM_upload_policy_initiated');
  };

  return (
    <FamilySheet
      title={`Add ${member.name}'s policy`}
      titleLines={2}
      onClose={() => setIsCancelling(true)}
      onBack={toggleModal}
    >
      <SheetStep>
        <TextComponent variant="DMSansRegular14" style={{ color: ink.muted }}>
          Lets create the insurance dashboard by adding policies from below options
        </TextComponent>
        <Touchable onPress={linkDigiLocker} style={styles.card}>
          <View style={styles.texts}>
            <View style={styles.source}>
              <TextComponent variant="DMSansSemiBold16" style={{ color: ink.text }}>
                Sync from
              </TextComponent>
              <View style={styles.source}>
                <SvgImage source={{ uri: DigiLockerXml() }} style={styles.logo} />
                <TextComponent variant="DMSansSemiBold16" style={{ color: '#6A42FD' }}>
                  DigiLocker
                </TextComponent>
              </View>
            </View>
            <Explanation text="Automatically get insurance policy details." />
            <Round icon={arrowRight(ink.onDark)} />
          </View>
          <SvgImage source={{ uri: digiLockerImport }} style={styles.picture} />
        </Touchable>
        <Touchable
          aria-expanded={isManual}
          onPress={() => setIsManual(!isManual)}
          style={[styles.card, { borderColor: isManual ? COLORS.primaryColor : COLORS.greyColor }]}
        >
          <View style={styles.texts}>
            <TextComponent variant="DMSansSemiBold16" style={{ color: ink.text }}>
              Upload insurances manually
            </TextComponent>
            <Explanation text="Enter policy details or upload policy document manually." />
          </View>
          <Round icon={isManual ? chevronDown(ink.onDark) : arrowRight(ink.onDark)} />
        </Touchable>
        {isManual && (
          <View style={styles.options}>
            <Button text="Add manually" onPress={addManually} />
            <Button text="Upload document" onPress={upload} />
            <Touchable aria-label="Close options" hitSlop={8} onPress={() => setIsManual(false)} style={styles.shut}>
              <SvgImage source={{ uri: cross(ink.text) }} style={styles.icon} />
            </Touchable>
          </View>
        )}
      </SheetStep>
      {isUploading && (
        <UploadDocuments
          navigation={navigation}
          uploadDocumentModal
          setUploadDocumentModal={setIsUploading}
          familyMemberId={familyMemberId}
        />
      )}
      {isCancelling && (
        <Dialog
          title="Are you sure your want to cancel?"
          description="You've not added policy details of this family member. You can add them later as well."
          onClose={() => setIsCancelling(false)}
          onPress={() => setIsCancelling(false)}
          buttons={[
            { text: 'Go back', variant: 'blueBorder', flex: 1, onPress: () => setIsCancelling(false) },
            { text: 'Yes, cancel', variant: 'blue', flex: 3, onPress: end },
          ]}
        />
      )}
    </FamilySheet>
  );
}

const Explanation = ({ text }: { text: string }) => (
  <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
    {text}
  </TextComponent>
);

/** Looks like a button, but the whole card takes the tap. */
const Round = ({ icon }: { icon: string }) => (
  <View style={styles.round}>
    <SvgImage source={{ uri: icon }} style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: ink.line,
  },
  texts: { flex: 1, gap: 8 },
  source: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  logo: { width: 20, height: 20 },
  picture: { width: 112, height: 80 },
  round: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: COLORS.primaryColor,
  },
  icon: { width: 16, height: 16 },
  options: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, marginHorizontal: -4 },
  shut: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#F6F7FA',
  },
});
