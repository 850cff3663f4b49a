import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FamilyRelations } from '@/api/types/familyMembers';
import { FamilyRelation } from '@/forms/FamilyRelation';
import { Choice } from '@/forms/shared/Choice';
import { getFamilyRelationData, staticDataActions, useAppDispatch } from '@/store';
import { ink } from '@/theme/ink';
import { COLORS } from '@/theme/theme';
import { ThemeButtonNew } from '@/ui/buttons/ThemeButtonNew';
import { CountBadge } from '@/ui/CountBadge';
import { DataFetchingCard } from '@/ui/DataFetchingCard';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { useFetched } from '@/ui/useFetched';
import { SheetStep } from './FamilySheet';
import { Intro } from './Intro';

export interface ChosenRelation {
  relation: string;
  /** For events: the relation with a number, as in "Son2". */
  label: string;
}

interface RelationshipDetailsProps {
  proceed: (chosen: ChosenRelation) => void;
  /** Opens the list of people found in documents. */
  showSuggested: () => void;
  suggestedFamilyMemberSize?: number;
  prefillData?: { relation?: string };
}

function labelOf(relation: string, counts: FamilyRelations['availableRelationsWithCount']) {
  const places = { Son: 5, Daughter: 5, Other: 3 }[relation];
  const free = counts?.[relation];
  return places === undefined || free === undefined ? relation : `${relation}${places - free}`;
}

/** The first step: how the new member is related to the user. */
export function RelationshipDetails({
  proceed,
  showSuggested,
  suggestedFamilyMemberSize = 0,
  prefillData,
}: RelationshipDetailsProps) {
  const dispatch = useAppDispatch();
  const { data, dataStatus, retry } = useFetched('familyRelation', getFamilyRelationData);
  const availableRelations = data?.payload?.availableRelations ?? [];
  const otherAvailableRelations = data?.payload?.otherAvailableRelations ?? [];

  const [picked, setPicked] = useState(prefillData?.relation);
  const [other, setOther] = useState('');
  // The given relation may be one that stands only in the list behind "Other".
  const isBehindOther = !!picked && !availableRelations.includes(picked) && otherAvailableRelations.includes(picked);
  const chip = isBehindOther ? 'Other' : availableRelations.find((relation) => relation === picked);
  const otherRelation = isBehindOther ? picked : other;
  const relation = chip === 'Other' ? otherRelation : chip;

  useEffect(() => {
    dispatch(staticDataActions.supportSuccess(relation || null));
  }, [dispatch, relation]);

  const goOn = () => {
    if (!chip || !relation) return;
    const label = labelOf(chip, data?.payload?.availableRelationsWithCount);
    proceed({ relation, label });
    dispatch(staticDataActions.relationCount(label));
  };

  return (
    <SheetStep footer={<ThemeButtonNew title="Proceed" showArrow disabled={!relation} onPress={goOn} />}>
      <Intro />
      <View style={styles.heading}>
        <TextComponent variant="DMSansSemiBold14" role="heading" style={{ color: ink.text }}>
          Select relationship
        </TextComponent>
        {suggestedFamilyMemberSize > 0 && (
          <Touchable
            aria-label={`Suggested family member ${suggestedFamilyMemberSize}`}
            hitSlop={8}
            onPress={showSuggested}
            style={styles.suggested}
          >
            <TextComponent variant="DMSansSemiBold12" style={{ color: GREEN }}>
              Suggested family member
            </TextComponent>
            <CountBadge count={suggestedFamilyMemberSize} color={GREEN} />
          </Touchable>
        )}
      </View>
      {data ? (
        <View role="radiogroup" aria-label="Relationship" style={styles.chips}>
          {availableRelations.map((each) => (
            <Choice
              key={each}
              role="radio"
              isChosen={each === chip}
              aria-label={each}
              onPress={() => {
                setPicked(each);
                setOther('');
              }}
              style={[styles.chip, each === chip && styles.chosen]}
            >
              <TextComponent variant="DMSansSemiBold12" style={{ color: each === chip ? ink.brand : ink.text }}>
                {each}
              </TextComponent>
            </Choice>
          ))}
        </View>
      ) : (
        <View style={styles.place}>
          <DataFetchingCard dataStatus={dataStatus} retryCall={retry} />
        </View>
      )}
      {chip === 'Other' && (
        <View style={styles.other}>
          <FamilyRelation
            label="Select other family member"
            value={otherRelation}
            options={otherAvailableRelations}
            onChange={(chosen) => {
              setPicked('Other');
              setOther(chosen);
            }}
          />
        </View>
      )}
    </SheetStep>
  );
}

const GREEN = '#067251';
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  suggested: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingLeft: 10,
    paddingRight: 4,
    borderRadius: 14,
    backgroundColor: '#EAF5EC',
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: '#F6F7FA',
    backgroundColor: '#F6F7FA',
  },
  chosen: { borderColor: COLORS.buttonBlueLightText },
  other: { margin: -12 },
  place: { height: 120 },
});
