/*
 * Shows a tile for each relation on offer and keeps how many people of each are covered. Tiles
 * report presses to `FamilyAnswer`, where `put` writes the new counts to state and sends them up
 * together with their total; the plus of a counter goes through `add`, which looks at the limits
 * first. The state takes `given` on the first render only, so a later change of that prop doesn't
 * alter the tiles.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appNotification } from '@/api/appNotification';
import type { HotLeadFieldOption } from '@/api/types/leads';
import { minus, plus } from '@/assets/leads/pictures';
import { ink } from '@/theme/ink';
import { SIZES } from '@/theme/theme';
import { BaseCard } from '@/ui/cards/BaseCard';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import type { InputProps } from './input';

/** The counts by relation. A relation that was unticked is undefined; one that was counted down is 0. */
export type Counts = Record<string, number | undefined>;

/**
 * For sons and daughters together, when `maxChildren` is missing or 0.
 */
const MOST_CHILDREN = 3;
/**
 * For one relation, when its option has no `max` or a `max` of 0.
 */
const MOST_OF_ONE = 2;

interface FamilyAnswerProps extends Pick<InputProps, 'field' | 'onChange'> {
  /** Those that the form opens with. */
  given?: Counts;
  maxChildren?: number;
}

/** The people to be covered, and how many of each relation. */
export function FamilyAnswer({ field, onChange, given = {}, maxChildren }: FamilyAnswerProps) {
  const { fieldName, name, option, readonly } = field;
  const [counts, setCounts] = useState(given);

  const put = (relation: string, count: number | undefined) => {
    // The new counts are built before anything else, because `counts` keeps its old value until
    // the next render and the total has to include this change.
    const next = { ...counts, [relation]: count };
    setCounts(next);
    // An unticked relation adds 0, so counts of 1, 2 and undefined give 3.
    const total = Object.values(next).reduce<number>((sum, each) => sum + (each ?? 0), 0);
    // The total is the answer itself. The counts travel beside it, so that a form that opens again
    // can hand them back as `given`.
    onChange({ name: fieldName, value: total, optionalValue: next });
  };

  const add = (relation: string, most: number) => {
    const limit = maxChildren || MOST_CHILDREN;
    const isChild = relation === 'Son' || relation === 'Daughter';
    // Sons and daughters share one limit: with a limit of 3, two sons and a daughter block the
    // plus of both, and the counts stay as they are.
    if (isChild && (counts.Son ?? 0) + (counts.Daughter ?? 0) >= limit) {
      return appNotification('error', `Can not select more than ${limit} child`);
    }
    // At the most for this relation the count stands still: with a most of 2, a press at 2 puts 2
    // again.
    put(relation, Math.min(most, (counts[relation] ?? 0) + 1));
  };

  return (
    <View role="group" aria-label={name} style={styles.tiles}>
      {option?.map((relative) => {
        const relation = String(relative.value);
        // Undefined and 0 look the same on a tile, as not chosen.
        const count = counts[relation] ?? 0;
        return (
          <FamilyTile
            key={relation}
            relative={relative}
            count={count}
            readonly={readonly}
            onToggle={() => put(relation, count ? undefined : 1)}
            onAdd={() => add(relation, relative.max || MOST_OF_ONE)}
            onTake={() => put(relation, count - 1)}
          />
        );
      })}
    </View>
  );
}

interface FamilyTileProps {
  relative: HotLeadFieldOption;
  count: number;
  readonly?: boolean;
  /**
   * Ticks the relation with a count of 1, or unticks it to undefined.
   */
  onToggle: () => void;
  onAdd: () => void;
  onTake: () => void;
}

function FamilyTile({ relative, count, readonly, onToggle, onAdd, onTake }: FamilyTileProps) {
  const { label, imageLink, allowedMultiple } = relative;
  // The counter is there only from 1 up, so `onTake` can't go below 0. Taking the last one away
  // stores 0, which hides the counter and makes the tile itself pressable again.
  const hasCounter = !!allowedMultiple && count > 0;
  const content = (
    <>
      <SvgImage source={{ uri: imageLink }} style={styles.picture} />
      <TextComponent variant="DMSansMedium12" numberOfLines={2} style={styles.label}>
        {label}
      </TextComponent>
      {hasCounter && (
        <View style={styles.counter}>
          <Touchable aria-label={`One ${label} less`} disabled={readonly} hitSlop={10} onPress={onTake}>
            <SvgImage source={{ uri: minus }} style={styles.sign} />
          </Touchable>
          <TextComponent variant="DMSansBold12" style={styles.count}>
            {count}
          </TextComponent>
          <Touchable aria-label={`One ${label} more`} disabled={readonly} hitSlop={10} onPress={onAdd}>
            <SvgImage source={{ uri: plus }} style={styles.sign} />
          </Touchable>
        </View>
      )}
    </>
  );
  return (
    <View role="group" aria-label={`${label}: ${count}`}>
      <BaseCard
        variant="ACTIVE_INPUT_BORDER"
        shadow={count > 0}
        width={WIDTH}
        height={115}
        aria-label={label}
        disabled={readonly}
        // A relation that is counted changes by its counter alone.
        onPress={hasCounter ? undefined : onToggle}
        style={[styles.tile, { borderColor: count > 0 ? '#4070FF' : '#EBEEF5' }]}
      >
        {content}
      </BaseCard>
    </View>
  );
}

/**
 * Four tiles to a row: a `SIZES.width` of 390 leaves 308, or 77 for each. The 82 has to cover the
 * three gaps of 8 between the tiles as well, so a wider `columnGap` could push the fourth tile to
 * the next row.
 */
const WIDTH = (SIZES.width - 82) / 4;

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 12 },
  tile: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: 32, height: 32 },
  label: { width: '94%', color: ink.text, textAlign: 'center' },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 16, height: 16 },
  count: { color: ink.text },
});
