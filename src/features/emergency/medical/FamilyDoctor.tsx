import { StyleSheet, View } from 'react-native';
import { familyDoctor } from '@/assets/sos/pictures';
import { primaryFirst } from '@/common/rules/contacts';
import { navigate } from '@/navigation/navigation';
import { useAppSelector } from '@/store';
import { SvgImage } from '@/ui/SvgImage';
import { ContactCard } from '../ContactCard';
import { CallCard } from './CallCard';

export function FamilyDoctor() {
  const doctors = useAppSelector(({ sosHomePageState }) => sosHomePageState.sosHomePageDetails.familyDoctorDetails);
  const doctor = primaryFirst(doctors)[0];
  return (
    <View style={styles.place}>
      {doctor ? (
        <CallCard title="Call family doctor" contact={doctor} />
      ) : (
        <ContactCard
          isDark
          isMissing
          picture={<SvgImage source={{ uri: familyDoctor }} style={styles.picture} />}
          title="Add your family doctor"
          text="Instant connect with your family doctor"
          onPress={() => navigate('SosNavigator', { screen: 'SetupSOS', params: { step: 2, isEdit: true } })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16 },
  picture: { width: 40, height: 40 },
});
