/*
 * Shows one pending source in a dialog and leads on to the screen where its policy is verified.
 * The content of the source is set in bold within the description, while its source value travels
 * along as a route parameter. Closing is left to the parent through onClose, which both the button
 * and the dialog's own onPress call.
 */
import { useNavigation } from '@react-navigation/native';
import { sourceDisc } from '@/assets/common/pictures';
import type { PendingSource } from '@/common/records/policies';
import { Dialog } from '@/ui/Dialog';
import { TextComponent } from '@/ui/TextComponent';

/** A policy came in by mail, and the user has to confirm it. */
export function ForwardedDialog({
  source: { source, content },
  onClose,
}: {
  source: PendingSource;
  onClose: () => void;
}) {
  const navigation = useNavigation();
  // Closes first and navigates second, so the dialog isn't left waiting on the dashboard when the
  // user comes back. The onPress of the dialog closes without navigating.
  const verify = () => {
    onClose();
    navigation.navigate('DashboardNavigator', { screen: 'PolicyFetched', params: { source } });
  };
  return (
    <Dialog
      icon={sourceDisc('forward')}
      title="Verification required"
      description={
        <TextComponent variant="DMSansRegular14">
          {"Verify the policy you've added via email id "}
          <TextComponent variant="DMSansExtraBold14">{content}</TextComponent>
        </TextComponent>
      }
      buttons={[{ text: 'Verify now', variant: 'blue', flex: 1, onPress: verify }]}
      onPress={onClose}
    />
  );
}
