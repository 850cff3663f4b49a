import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BirthDate } from '@/forms/BirthDate';
import { FamilyRelation } from '@/forms/FamilyRelation';
import { NewInputFamilyDate } from '@/forms/memberFields';
import { PictureChoice } from '@/forms/PictureChoice';
import { TextInputComponentNew } from '@/forms/TextInputComponentNew';
import { usePicture } from '@/forms/usePicture';
import type { DashboardStackParamList } from '@/navigation/params/policy-review';
import { callTrackEvent } from '@/platform/analytics';
import { showFailure, skipMemberApi, skipMemberPermanentApi, useAppDispatch } from '@/store';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { Dialog } from '@/ui/Dialog';
import { useBusy } from '@/ui/useBusy';
import { MemberPage } from './MemberPage';
import { useMemberToConfirm } from './useMemberToConfirm';

const NAME = 'Family member name';

/** Adds a person whom an import has found, or skips them. The second time, the user can skip them for good. */
export function ConfirmMember({ route }: { route: { params?: DashboardStackParamList['ConfirmMember'] } }) {
  const { toggleModal, isSuggestedFM } = route.params ?? {};
  const dispatch = useAppDispatch();
  const step = useMemberToConfirm(route.params);
  const { member, number, count, isLast } = step;
  const found = member?.name ?? '';

  const [name, setName] = useState(found);
  const [dob, setDob] = useState(member?.dob ?? '');
  const [relation, setRelation] = useState(member?.relation ?? '');
  const [picture, setPicture] = useState<string | null>(null);
  const photo = usePicture({ picture, onChange: setPicture, avatarFor: { relation, dob, gender: member?.gender } });
  const [isSkipping, run] = useBusy();
  const [isAsking, setIsAsking] = useState(false);

  /** Gives whether to ask the user if the person should be skipped for good. */
  const countSkip = async () => {
    const reply = await dispatch(skipMemberApi(found));
    if (reply?.status !== 200) {
      if (reply) showFailure(reply);
      return Promise.reject(reply);
    }
    const times = reply.data.data?.count;
    const isAsked = times === undefined || times > 1;
    if (!isAsked) step.settle();
    return isAsked;
  };
  const skip = () => {
    callTrackEvent('Policy_verification_initiated', { FM_auto_fetch_status: 'Skipped' });
    run(countSkip, { show: setIsAsking, lead: (isAsked) => !isAsked && step.goOn() });
  };

  const endSkipping = async () => {
    const reply = await dispatch(skipMemberPermanentApi(found));
    if (reply?.status !== 200) return Promise.reject(reply);
    step.settle();
  };
  const skipForGood = () => run(endSkipping, { show: () => setIsAsking(false), lead: step.goOn });

  return (
    <MemberPage
      step={step}
      footer={
        <>
          <ThemeButtonNew
            title={isLast ? 'Go to Kinvara' : `Next member (${number} of ${count})`}
            showArrow
            disabled={!name.trim() || !dob || !relation || isSkipping}
            loading={step.isSaving || photo.isUploading}
            onPress={() => picture && step.save({ name, dob, relation, picture }, step.goOn)}
          />
          {!isSuggestedFM && (
            <ThemeButtonNew
              title={isLast ? 'Skip' : 'Skip to Next'}
              variant="outline"
              disabled={step.isSaving}
              loading={isSkipping}
              onPress={skip}
            />
          )}
        </>
      }
    >
      <PictureChoice photo={photo} picture={picture} canUpload={!!toggleModal} isListed />
      <View style={styles.fields}>
        <TextInputComponentNew
          name="name"
          label={NAME}
          fieldName={NAME}
          value={name}
          validations={{ maxLength: 40 }}
          onChange={({ value }) => setName(value)}
        />
        <BirthDate Field={NewInputFamilyDate} value={dob} onChange={setDob} />
        <FamilyRelation
          label="Relationship"
          fieldName="Relationship"
          value={relation}
          options={step.relations}
          onChange={setRelation}
        />
      </View>
      {isAsking && (
        <Dialog
          title="Member skipped more than once"
          description="Do you wish to skip the member permanently? You can manually add the member from the family dashboard"
          buttons={[
            { text: 'Go back', variant: 'blueBorder', flex: 1, onPress: () => setIsAsking(false) },
            { text: 'Yes, skip', variant: 'blue', flex: 3, loading: isSkipping, onPress: skipForGood },
          ]}
          onClose={() => setIsAsking(false)}
          onPress={() => setIsAsking(false)}
        />
      )}
    </MemberPage>
  );
}

const styles = StyleSheet.create({
  // The fields' own cards are white as well.
  fields: { margin: -12 },
});
