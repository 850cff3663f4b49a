import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { defaultInsurer } from '@/assets/common/pictures';
import { ink } from '@/theme/ink';
import { drawing } from '@/ui/drawing';
import { Logo } from '@/ui/Logo';
import { Skeleton } from '@/ui/Skeleton';
import { EditIconXml, SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';

const DefaultInsurer = drawing(defaultInsurer);

interface InsurerHeaderCardProps {
  logo: string | undefined;
  name: string | undefined;
  planName?: string;
  /** The insurer is on its way. */
  isLoading?: boolean;
  /** The way back to the choice of the insurer. */
  onEdit?: () => void;
  isLarge?: boolean;
  /** What stands at its right end. */
  children?: ReactNode;
}

/** The insurer of the policy that a form is about: logo, name and plan. */
export function InsurerHeaderCard({
  logo,
  name,
  planName,
  isLoading,
  onEdit,
  isLarge,
  children,
}: InsurerHeaderCardProps) {
  const size = isLarge ? 64 : 48;
  if (isLoading) {
    return (
      <View role="progressbar" aria-label="Loading" style={styles.card}>
        <Skeleton width={size} height={size} radius={size / 2} />
        <Skeleton width={200} height={20} />
      </View>
    );
  }
  return (
    <View style={styles.card}>
      <Logo uri={logo} size={size} isRound missing={DefaultInsurer} />
      <View style={styles.texts}>
        <TextComponent variant="DMSansSemiBold16" numberOfLines={1} style={styles.name}>
          {name}
        </TextComponent>
        {!!planName && (
          <TextComponent variant="DMSansRegular12" numberOfLines={2} style={styles.plan}>
            {planName}
          </TextComponent>
        )}
      </View>
      {onEdit && (
        <Touchable aria-label="Edit insurer" hitSlop={8} onPress={onEdit} style={styles.edit}>
          <SvgImage source={{ uri: EditIconXml() }} style={styles.pencil} />
          <TextComponent variant="DMSansSemiBold12" style={styles.editText}>
            Edit
          </TextComponent>
        </Touchable>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  texts: { flex: 1, gap: 2 },
  name: { color: ink.text },
  plan: { color: ink.muted },
  edit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 16,
  },
  pencil: { width: 16, height: 16 },
  editText: { color: ink.brand },
});
