import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { type PolicyView, planOf } from '../rules';
import { ContactInsurer } from './ContactInsurer';
import { Faqs } from './Faqs';
import { COVER, contactHeights, textHeights } from './heights';
import { AboutInsurer, ClaimProcess, claimText } from './InsurerTexts';

export type InsurerSheetKind = 'claim' | 'about' | 'contact' | 'faqs';

interface InsurerSheetProps {
  kind: InsurerSheetKind;
  view: PolicyView;
  onClose: () => void;
}

/** The sheet for one of the insurer's texts, for its contacts, or for the questions. */
export function InsurerSheet({ kind, view: { policy, categoryName }, onClose }: InsurerSheetProps) {
  const insurer = policy.insurerDetails;
  const texts = { insurer, planName: planOf(policy, categoryName), onClose };
  const { heights, body } = {
    claim: { heights: textHeights(claimText(insurer)), body: <ClaimProcess {...texts} /> },
    about: { heights: textHeights(insurer?.aboutUs), body: <AboutInsurer {...texts} /> },
    contact: {
      heights: contactHeights(insurer?.contactUs),
      body: <ContactInsurer insurer={insurer} policy={policy} onClose={onClose} />,
    },
    faqs: {
      heights: textHeights(insurer?.frequentlyAskedQuestion),
      body: <Faqs questions={insurer?.frequentlyAskedQuestion} onClose={onClose} />,
    },
  }[kind];
  return (
    <TwoHeightSheet heights={heights} color={COVER} onClose={onClose}>
      {body}
    </TwoHeightSheet>
  );
}
