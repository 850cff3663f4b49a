import type { Policy } from '@/api/types/policies';
import { HtmlRendererComponent } from '@/ui/HtmlRendererComponent';
import { FirmRow } from '../FirmRow';
import { SheetBody } from './SheetBody';

export interface InsurerSheetProps {
  insurer: Policy['insurerDetails'];
  planName: string | undefined;
  /** Called by the cross. The caller closes the sheet. */
  onClose: () => void;
}

const InsurerText = ({
  title,
  text,
  insurer,
  planName,
  onClose,
}: InsurerSheetProps & { title: string; text: string | undefined }) => (
  <SheetBody title={title} isComing={!text} onClose={onClose}>
    <FirmRow logo={insurer?.logo} name={insurer?.name} longest={60} line={planName} />
    {text && <HtmlRendererComponent content={text} />}
  </SheetBody>
);

/** An insurer without a text about claims tells about itself. */
export const claimText = (insurer: InsurerSheetProps['insurer']) => insurer?.claimProcess || insurer?.aboutUs;

/** How to make a claim: the body of a sheet. */
export const ClaimProcess = (props: InsurerSheetProps) => (
  <InsurerText {...props} title="Claim process" text={claimText(props.insurer)} />
);

/** Who the insurer is: the body of a sheet. */
export const AboutInsurer = (props: InsurerSheetProps) => (
  <InsurerText {...props} title="About Insurer" text={props.insurer?.aboutUs} />
);
