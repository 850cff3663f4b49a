import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '@/theme/theme';
import { BaseCard } from '../cards/BaseCard';
import { TextComponent } from '../TextComponent';

export interface BlueShadowButtonProps {
  title: string;
  onPress: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** Stands after the title. */
  iconComponent?: ReactNode;
  /** Without a shadow, and grey while it is disabled. */
  variant?: 'BLUE_BUTTON2';
}

/** A wide blue button. */
export function BlueShadowButton({ title, onPress, disabled, loading, iconComponent, variant }: BlueShadowButtonProps) {
  const look = variant ? (disabled ? 'BLUE_BUTTON2_DIS' : variant) : 'BLUE_BUTTON';
  return (
    <BaseCard
      variant={look}
      width="100%"
      height={48}
      aria-label={title}
      disabled={disabled || loading}
      onPress={onPress}
    >
      <View style={styles.row}>
        {loading ? (
          <ActivityIndicator color={COLORS.whiteColor} aria-label="Loading" />
        ) : (
          <>
            <TextComponent variant="DMSansSemiBold14" numberOfLines={1} style={styles.title}>
              {title}
            </TextComponent>
            {iconComponent}
          </>
        )}
      </View>
    </BaseCard>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  title: { flexShrink: 1, color: COLORS.whiteColor },
});
