import { Desclaimer } from '@/ui/Desclaimer';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { TwoHeightSheet } from '@/ui/TwoHeightSheet';
import { FirmRow } from '../FirmRow';
import { type PolicyView, planOf } from '../rules';
import { COVER, textHeights } from './heights';
import { SheetBody } from './SheetBody';

interface KnowPolicyProps {
  view: PolicyView;
  onClose: () => void;
}

/** The insurer's own explanation of a policy. The explanation by sections is `useKYPhooks` of the portfolio. */
export function KnowPolicy({ view: { policy, categoryName }, onClose }: KnowPolicyProps) {
  const { logo, name, knowYourPolicy } = policy.insurerDetails ?? {};
  const text = typeof knowYourPolicy === 'string' ? knowYourPolicy : '';
  return (
    <TwoHeightSheet heights={textHeights(text)} color={COVER} onClose={onClose}>
      <SheetBody title="Know your policy" onClose={onClose}>
        <FirmRow
          logo={logo}
          name={name}
          longest={50}
          line={planOf(policy, categoryName)}
          missingLogo="No logo"
          hasRoundLogo
        />
        {/* For a vehicle the server sends a whole page, otherwise only its content. */}
        <HtmlRendererComponent content={text} isTemplateRequired={policy.categoryName !== 'Motor'} />
        <Desclaimer />
      </SheetBody>
    </TwoHeightSheet>
  );
}
