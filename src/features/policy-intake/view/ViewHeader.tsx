import { ActivityIndicator, StyleSheet } from 'react-native';
import { ink } from '@/theme/ink';
import { HeaderBand } from '@/ui/HeaderBand';
import { check } from '@/ui/icons/line';
import { PageHeader } from '@/ui/PageHeader';
import { EditIconXml, SvgImage } from '@/ui/SvgImage';
import { Touchable } from '@/ui/Touchable';

interface ViewHeaderProps {
  isEditing: boolean;
  onBack: () => void;
  /** Without it there is no such button. So with `onVerify`. */
  onEdit?: () => void;
  onVerify?: () => void;
  isVerifying: boolean;
}

export const ViewHeader = ({ isEditing, onBack, onEdit, onVerify, isVerifying }: ViewHeaderProps) => (
  <HeaderBand style={styles.header}>
    <PageHeader title={isEditing ? 'Edit Policy' : 'Policy details'} onBack={onBack}>
      {onEdit && (
        <Touchable aria-label="Edit policy" hitSlop={12} disabled={isVerifying} onPress={onEdit}>
          <SvgImage source={{ uri: EditIconXml() }} style={styles.icon} />
        </Touchable>
      )}
      {onVerify && (
        <Touchable aria-label="Verify policy" loading={isVerifying} onPress={onVerify} style={styles.verify}>
          {isVerifying ? (
            <ActivityIndicator size="small" color={ink.onDark} />
          ) : (
            <SvgImage source={{ uri: check(ink.onDark) }} style={styles.icon} />
          )}
        </Touchable>
      )}
    </PageHeader>
  </HeaderBand>
);

const styles = StyleSheet.create({
  header: { backgroundColor: '#E6EEFE' },
  icon: { width: 20, height: 20 },
  verify: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginVertical: -8,
    borderRadius: 20,
    backgroundColor: ink.good,
  },
});
