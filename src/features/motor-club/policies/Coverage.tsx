import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/types/common';
import type { VehiclePolicyRecord, VehicleRecord } from '@/api/types/motorClub';
import { ink } from '@/theme/ink';
import { BaseCard } from '@/ui/cards/BaseCard';
import { pencil } from '@/ui/icons/kit';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { AddonSheet } from './AddonSheet';
import { activeCovers, coverPicture, logCovers } from './covers';

const headings: Record<string, string> = {
  LIABILITY_ONLY: 'You have third party liability cover',
  COMPREHENSIVE: 'You have comprehensive cover',
  OWN_DAMAGE: 'You have own damage cover',
};

interface CoverageProps {
  vehicle: VehicleRecord;
  policy: VehiclePolicyRecord;
  /** The policy's link to the vehicle: without it the covers can't be changed. */
  linkId?: Id;
}

/** What a vehicle's policy covers, and what it could cover besides. */
export function Coverage({ vehicle, policy: { coverageDetails: covers, policyCoverType }, linkId }: CoverageProps) {
  const [isEditing, setIsEditing] = useState(false);
  useEffect(() => logCovers(vehicle, policyCoverType, covers ?? []), [linkId]);

  if (!covers) return null;
  const sorted = [...activeCovers(covers), ...covers.filter(({ isCoverActive }) => !isCoverActive)];
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <TextComponent variant="DMSansSemiBold16" role="heading" style={styles.title}>
          {headings[policyCoverType ?? '']}
        </TextComponent>
        {linkId !== undefined && (
          <BaseCard
            variant="PORTFOLIO_CARD_BOLD_WHITE"
            width={36}
            height={36}
            aria-label="Edit covers"
            style={styles.edit}
            onPress={() => setIsEditing(true)}
          >
            <SvgImage source={{ uri: pencil(ink.text) }} style={styles.pencil} />
          </BaseCard>
        )}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.strip}
      >
        {sorted.map((each) => (
          <View key={each.id} style={styles.cover}>
            <SvgImage source={{ uri: coverPicture(each) }} style={styles.picture} />
            <TextComponent
              variant={each.isCoverActive ? 'DMSansSemiBold10' : 'DMSansMedium10'}
              numberOfLines={3}
              allowFontScaling={false}
              style={[styles.name, !each.isCoverActive && styles.missing]}
            >
              {each.cover}
            </TextComponent>
          </View>
        ))}
      </ScrollView>
      {isEditing && linkId !== undefined && (
        <AddonSheet
          vehicle={vehicle}
          linkId={linkId}
          coverType={policyCoverType}
          covers={covers}
          onClose={() => setIsEditing(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 36 },
  title: { flex: 1, color: ink.text },
  edit: { alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  pencil: { width: 20, height: 20 },
  /** To the edges of the page or panel around it, whose sides are 16. */
  wide: { marginHorizontal: -16 },
  strip: { gap: 12, paddingHorizontal: 16 },
  cover: { width: 64, alignItems: 'center', gap: 8 },
  picture: { width: 64, height: 64 },
  // "Consumables" is wider than its picture.
  name: { width: 74, maxWidth: 74, color: ink.text, textAlign: 'center' },
  missing: { color: ink.muted },
});
