import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { bin } from '@/assets/icons';
import type { MemberId } from '@/common/members';
import { ink } from '@/theme/ink';
import { useErrorMark } from '@/ui/FormScroll';
import { chevronDown, chevronUp } from '@/ui/icons/line';
import { SvgImage } from '@/ui/SvgImage';
import { TextComponent } from '@/ui/TextComponent';
import { Touchable } from '@/ui/Touchable';
import { InputRenderer, type QuestionChange } from './InputRenderer';
import type { PolicyQuestion } from './questions/question';

/** Messages by the names of their questions. An empty message means no error. */
export type QuestionErrors = Record<string, string | undefined>;

interface QuestionRendererProps {
  questions: PolicyQuestion[];
  onChange: (change: QuestionChange) => void;
  errors?: QuestionErrors;
  /** Read-only. A change closes the sections, so lock a form with `Fields` while it is saved. */
  disableAll?: boolean;
  /** Adds a row to a repeated group, or removes the row at the index. */
  onAddRemovePress?: (type: string, index?: number) => void;
  /** Text and select questions outside the sections come as cards with a caption. */
  newPolicyStyle?: boolean;
  familyMemberId?: MemberId;
}

const messageOf = ({ errorKeyName, name }: PolicyQuestion, errors?: QuestionErrors) => errors?.[errorKeyName ?? name];

/** A long form scrolls to the first of these with an error. */
const Place = ({ hasError, children }: { hasError: boolean; children: ReactNode }) => (
  <View ref={useErrorMark(hasError)}>{children}</View>
);

/** Draws the questions of a form. It holds no answers: store each change, and pass the questions built anew. */
export function QuestionRenderer({
  questions,
  newPolicyStyle = false,
  familyMemberId,
  ...shared
}: QuestionRendererProps) {
  const { errors, disableAll = false, onChange, onAddRemovePress } = shared;
  return (
    <View style={styles.list}>
      {questions.map((question, index) => {
        if (question.noDisplay) return null;
        const key = `${question.name} ${index}`;
        if (question.children) {
          return <Section key={`${key} ${disableAll}`} section={question} index={index} {...shared} />;
        }
        const message = messageOf(question, errors);
        return (
          <Place key={key} hasError={!!message}>
            <InputRenderer
              question={question}
              newPolicyStyle={newPolicyStyle}
              familyMemberId={familyMemberId}
              inputState={{ hasError: !!message, message, disabled: disableAll }}
              onChange={onChange}
              onAddPress={() => onAddRemovePress?.(question.addPressType ?? '')}
            />
          </Place>
        );
      })}
    </View>
  );
}

type SectionProps = Omit<QuestionRendererProps, 'questions' | 'newPolicyStyle' | 'familyMemberId'> & {
  section: PolicyQuestion;
  /** Its place in the list, and its row in a repeated group. */
  index: number;
};

function Section({ section, index, ...shared }: SectionProps) {
  const { label, children = [], alwaysOpenSection, sectionDeleteType, sectionHasDeletable } = section;
  const { errors, disableAll, onAddRemovePress } = shared;
  const [isOpen, setIsOpen] = useState(false);
  const errorCount = children.filter((question) => messageOf(question, errors)).length;
  const isShown = isOpen || alwaysOpenSection;
  const mark = useErrorMark(errorCount > 0 && !isShown);

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };

  return (
    <View ref={mark} style={styles.section}>
      <View style={styles.head}>
        <Touchable
          disabled={alwaysOpenSection}
          aria-expanded={isShown}
          hitSlop={10}
          onPress={toggle}
          style={styles.heading}
        >
          <TextComponent variant="DMSansSemiBold16" style={styles.label}>
            {label}
          </TextComponent>
          {errorCount > 0 && (
            <TextComponent variant="DMSansSemiBold10" style={styles.count}>
              {`${errorCount} ${errorCount === 1 ? 'error' : 'errors'}`}
            </TextComponent>
          )}
          {!alwaysOpenSection && (
            <SvgImage source={{ uri: (isOpen ? chevronUp : chevronDown)(ink.text) }} style={styles.chevron} />
          )}
        </Touchable>
        {sectionDeleteType && sectionHasDeletable && !disableAll && (
          <Touchable
            aria-label={`Remove ${label}`}
            hitSlop={12}
            onPress={() => onAddRemovePress?.(sectionDeleteType, index)}
          >
            <SvgImage source={{ uri: bin(ink.danger) }} style={styles.bin} />
          </Touchable>
        )}
      </View>
      {isShown && <QuestionRenderer questions={children} {...shared} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  section: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: ink.line,
    borderRadius: 12,
    backgroundColor: ink.onDark,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1, marginRight: 'auto', color: ink.text },
  count: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    color: '#A3200D',
    backgroundColor: '#FDE9E5',
    overflow: 'hidden',
  },
  chevron: { width: 20, height: 20 },
  bin: { width: 20, height: 20 },
});
