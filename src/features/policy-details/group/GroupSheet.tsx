import type { GroupPolicyRecord } from '@/api/types/policies';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { FirmRow } from '../FirmRow';
import { Faqs } from '../sheets/Faqs';
import { COVER, textHeights } from '../sheets/heights';
import { SheetBody } from '../sheets/SheetBody';
import { productLabel } from './rules';

export type GroupSheetKind = 'claim' | 'about' | 'faqs';

interface GroupSheetProps {
  kind: GroupSheetKind;
  /** A policy that was opened from a list also has the name of its product. */
  policy: Partial<GroupPolicyRecord> & { subCategoryName?: string };
  insuranceKey: string | undefined;
  onClose: () => void;
}

/** The insurer's texts about an employer's policy. */
export function GroupSheet({ kind, policy, insuranceKey, onClose }: GroupSheetProps) {
  const { corporateLogo: logo, corporateName: name, claimProcess, aboutInsurer, frequentlyAskedQuestion } = policy;
  const { text, body } = {
    claim: {
      text: claimProcess,
      body: (
        <SheetBody title="Claim process" isComing={!claimProcess} onClose={onClose}>
          <FirmRow
            {...{ logo, name }}
            longest={50}
            line={policy.corporateEventType || productLabel(policy.subCategoryName)}
          />
          {claimProcess && <HtmlRendererComponent content={claimProcess} />}
        </SheetBody>
      ),
    },
    about: {
      text: aboutInsurer,
      body: (
        <SheetBody title="About Insurer" isComing={!aboutInsurer} onClose={onClose}>
          <FirmRow {...{ logo, name }} longest={60} line={productLabel(insuranceKey)} />
          {aboutInsurer && <HtmlRendererComponent content={aboutInsurer} />}
        </SheetBody>
      ),
    },
    faqs: { text: frequentlyAskedQuestion, body: <Faqs questions={frequentlyAskedQuestion} onClose={onClose} /> },
  }[kind];
  return (
    <TwoHeightSheet heights={textHeights(text)} color={COVER} onClose={onClose}>
      {body}
    </TwoHeightSheet>
  );
}
