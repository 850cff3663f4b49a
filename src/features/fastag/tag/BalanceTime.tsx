import dayjs from 'dayjs';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** The time of the balance. An unknown time is left out, because an empty date would read as now. */
export const BalanceTime = ({ at }: { at: string | undefined }) =>
  Boolean(at) && (
    <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
      updated on {dayjs(at).format('DD MMMM YYYY hh:mm a')}
    </TextComponent>
  );
