import { type Route, useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { replaceStack } from '@/navigation/navigation';
import { useAppSelector } from '@/store';
import { resetStore } from '@/store/actions';
import { Touchable } from '@/ui/Touchable';

const Button = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text style={styles.label}>{title}</Text>
  </Touchable>
);

/** Stands in for a route that no feature draws yet: its name, and the ways on. */
export function PlainScreen({ route }: { route: Route<string> }) {
  const navigation = useNavigation();
  const isSignedIn = useAppSelector(({ authState }) => Boolean(authState.authToken));

  const logOut = () => {
    replaceStack('InitialCarouselScreen');
    resetStore();
  };

  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.title}>
        {route.name}
      </Text>
      {isSignedIn ? (
        <>
          <Button title="Home" onPress={() => navigation.navigate('Dashboard')} />
          <Button title="Log out" onPress={logOut} />
        </>
      ) : (
        <Button title="Intro" onPress={() => navigation.navigate('InitialCarouselScreen')} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 24, backgroundColor: '#FFFFFF' },
  title: { fontSize: 24, textAlign: 'center', color: '#010918' },
  button: { alignItems: 'center', padding: 14, borderRadius: 24, backgroundColor: '#010918' },
  label: { fontSize: 16, color: '#FFFFFF' },
});
