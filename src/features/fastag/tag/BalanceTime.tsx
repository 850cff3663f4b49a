import dayjs from 'dayjs';
import { ink } from '@/theme/ink';
import { TextComponent } from '@/ui/TextComponent';

/** When the bank told the balance. Nothing where that isn't known: it must not read as now. */
export const BalanceTime = ({ at }: { at: string | undefined }) =>
  Boolean(at) && (
    <TextComponent variant="DMSansRegular12" style={{ color: ink.muted }}>
      updated on {dayjs(at).format('DD MMMM YYYY hh:mm a')}
    </TextComponent>
  );
