import { StyleSheet, View } from 'react-native';
import { familyDoctor } from '@/assets/sos/pictures';
import { primaryFirst } from '@/common/rules/contacts';
import { navigate } from '@/navigation/navigation';
import { useSosDetails } from '@/store/hooks';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { ContactCard } from '../ContactCard';
import { CallCard } from './CallCard';

export function FamilyDoctor() {
  const { details, dataStatus, retry } = useSosDetails();
  if (!details) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  const doctor = primaryFirst(details.familyDoctorDetails)[0];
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
