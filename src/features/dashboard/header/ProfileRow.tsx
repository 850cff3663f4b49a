/*
 * Draws the top row of the header: a picture that opens the profile, the user's name, and a plus
 * that opens the add-policy flow. The user comes from the store, and isEmpty adds a ground behind
 * the row and changes the params of the flow.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { empty3 } from '@/assets/dashboard/pictures';
import addTurn from '@/assets/policies/addTurn.json';
import { useAppSelector } from '@/store';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { ProfileImg } from '@/ui/ProfileImage';
import { SeenAnimation } from '@/ui/SeenAnimation';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useCouchStep } from '@/ui/useCouchStep';

/**
 * Has no press of its own, so that it can stand inside the Touchable and also be the copy of the
 * couch step.
 */
const Plus = () => (
  <View style={styles.plus}>
    <SeenAnimation source={addTurn} style={styles.plusSign} />
  </View>
);

/** Who the user is, and the way to add a policy. */
export function ProfileRow({ isEmpty }: { isEmpty: boolean }) {
  const navigation = useNavigation();
  // May be missing; the picture and the name then get undefined, while the row keeps its fixed
  // height.
  const user = useAppSelector(({ userProfileData }) => userProfileData.data);
  const [ownId] = useState(useAppSelector(({ familyData }) => familyData.data?.userDetails?.familyMemberId ?? null));
  const place = useCouchStep('add_more_policy', {
    title: 'Add more policy',
    content: "Let's add other insurance policies to your insurance portfolio",
    copy: <Plus />,
  });
  // With policies already there, familyMemberId goes out as undefined, so the params name no
  // member.
  const addPolicy = () =>
    navigation.navigate('AddPolicy', { screen: 'Home', params: { familyMemberId: isEmpty ? ownId : undefined } });

  // The ground comes first so that it is painted beneath the rest, and being absolute it takes no
  // room. The name's flex of 1 fills the middle and keeps the plus at the right end.
  return (
    <View style={styles.row}>
      {isEmpty && <SvgImage source={{ uri: empty3 }} style={styles.ground} />}
      <Touchable
        aria-label="Profile"
        hitSlop={4}
        onPress={() => navigation.navigate('ProfileNavigator', { screen: 'Profile' })}
      >
        <ProfileImg uri={user?.profileImageUrl} size={SIZES.width / 10} />
      </Touchable>
      <TextComponent variant="DMSansSemiBold18" numberOfLines={1} style={styles.name}>
        {user?.fullName}
      </TextComponent>
      <View ref={place} collapsable={false}>
        <Touchable aria-label="Add policy" onPress={addPolicy}>
          <Plus />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingHorizontal: 16 },
  ground: { position: 'absolute', inset: 0 },
  name: { flex: 1, color: ink.text, textTransform: 'capitalize' },
  plus: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: ink.text,
  },
  plusSign: { width: 20, height: 20 },
});
