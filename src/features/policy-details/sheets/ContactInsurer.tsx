import { useState } from 'react';
import type { Policy } from '@/api/types/policies';
import { messenger, receiver } from '@/assets/icons';
import { callTrackEvent } from '@/platform/analytics';
import { links } from '@/platform/links';
import { AlertModal } from '@/ui/AlertModal';
import { ContactWay } from '@/ui/ContactWay';
import { dial } from '@/ui/dial';
import { mail } from '@/ui/icons/line';
import { useCopyHint } from '@/ui/useCopyHint';
import type { InsurerSheetProps } from './InsurerTexts';
import { SheetBody } from './SheetBody';

interface ContactInsurerProps extends Pick<InsurerSheetProps, 'insurer' | 'onClose'> {
  /** Only for the events. A vehicle may have no policy record. */
  policy: Partial<Policy> | null | undefined;
}

/** The ways to reach an insurer: the body of a sheet. */
export function ContactInsurer({ insurer, policy, onClose }: ContactInsurerProps) {
  const { copy, hint } = useCopyHint();
  const [isMissingApp, setIsMissingApp] = useState(false);
  const { mobile, whatsapp, email } = insurer?.contactUs ?? {};

  const logContact = (Medium: string) =>
    callTrackEvent('Contact Insurer Clicked', {
      'Policy name': policy?.planName,
      'Policy Premium amount': policy?.premium,
      'Insurer name': policy?.insuredDetails?.[0]?.name,
      Medium,
    });
  const call = (number: string) => {
    void dial(number);
    logContact('call number');
  };
  const chat = (number: string) => {
    links.open(`whatsapp://send?text=Hello&phone=+91${number}`).catch(() => setIsMissingApp(true));
    logContact('whatsapp number ');
  };
  const write = (address: string) => {
    links.open(`mailto:${address}?subject=&body=`).catch(() => undefined);
    logContact('email');
  };

  const ways = [
    { name: 'Call', icon: receiver, value: mobile, open: call },
    { name: 'Chat on WhatsApp', icon: messenger, value: whatsapp, open: chat },
    { name: 'Write', icon: mail, value: email, open: write },
  ];
  return (
    <SheetBody title="Contact Insurer" isComing={!ways.some(({ value }) => value)} onClose={onClose}>
      {ways.map(
        ({ name, icon, value, open }) =>
          value && (
            <ContactWay
              key={name}
              name={name}
              icon={icon}
              value={value}
              onOpen={() => open(value)}
              onCopy={() => copy(value)}
            />
          ),
      )}
      {hint}
      <AlertModal
        visible={isMissingApp}
        title="Make sure WhatsApp installed on your device"
        confirmButton={{ text: 'OK', variant: 'blue', onPress: () => setIsMissingApp(false) }}
      />
    </SheetBody>
  );
}
