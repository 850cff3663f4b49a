import { StyleSheet, View } from 'react-native';
import { mechanic as picture } from '@/assets/sos/pictures';
import { primaryFirst } from '@/common/rules/contacts';
import { navigate } from '@/navigation/navigation';
import { callTrackEvent } from '@/platform/analytics';
import { useSosDetails } from '@/store/hooks';
import { ink } from '@/theme/ink';
import { ContactAvatar } from '@/ui/ContactAvatar';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { SvgImage } from '@/ui/SvgImage';
import { ContactCard } from '../ContactCard';
import { useNotice } from '../useNotice';

export function Mechanic() {
  const { dial, notice } = useNotice();
  const { details, dataStatus, retry } = useSosDetails();
  if (!details) return <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />;
  const mechanic = primaryFirst(details.mechanicDetails)[0];
  const call = () => {
    const number = mechanic?.mobileNumber;
    callTrackEvent('SOS_VE_add_mechanic_clicked', { SOS_contact_exist: number ? 'True' : 'False' });
    void dial(number);
  };
  return (
    <View style={styles.place}>
      {mechanic ? (
        <ContactCard
          picture={<ContactAvatar contact={mechanic} color="#0D246B" background={ink.onDark} variant="DMSansBold14" />}
          title="Call mechanic"
          text={mechanic.name}
          onPress={call}
        />
      ) : (
        <ContactCard
          isMissing
          picture={<SvgImage source={{ uri: picture }} style={styles.picture} />}
          title="Add your mechanic"
          text="Instant connect with mechanic"
          onPress={() => navigate('SosNavigator', { screen: 'SetupSOS', params: { step: 4, isEdit: true } })}
        />
      )}
      {notice}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16 },
  picture: { width: 40, height: 40 },
});
