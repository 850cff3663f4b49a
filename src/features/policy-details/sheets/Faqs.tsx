import type { QuestionAndAnswer } from '@/api/types/policies';
import { ink } from '@/theme/ink';
import { Accordion } from '@/ui/Accordion';
import { TextComponent } from '@/ui/TextComponent';
import { SheetBody } from './SheetBody';

interface FaqsProps {
  questions: QuestionAndAnswer[] | null | undefined;
  onClose: () => void;
}

/** Questions that open their answers: the body of a sheet. */
export const Faqs = ({ questions, onClose }: FaqsProps) => (
  <SheetBody title="Frequently asked questions" isComing={!questions?.length} onClose={onClose}>
    {questions?.map(({ question, answer }) => (
      <Accordion key={question} title={question}>
        <TextComponent variant="DMSansMedium14" style={{ color: ink.muted }}>
          {answer}
        </TextComponent>
      </Accordion>
    ))}
  </SheetBody>
);
