import type { PolicyPerson } from '@/api/types/policies';
import { inputFormatter } from '@/common/rules/formatting';

const textOf = (value: unknown) => String(value ?? '').trim();

/** Amounts are typed or chosen: "7.5 L" are 7,50,000 rupees, "1 cr" are 1,00,00,000. */
export function rupeesOf(value: unknown) {
  const text = textOf(value).toLowerCase().replace(/,/g, '');
  const amount = Number.parseFloat(text);
  if (text.includes('l')) return Math.round(amount * 100_000);
  return text.includes('cr') ? Math.round(amount * 10_000_000) : amount;
}

/** "₹ 7,50,000". A text without an amount stays as it is. */
export function amountShown(value: unknown) {
  const rupees = rupeesOf(value);
  if (!rupees) return textOf(value);
  return `₹ ${inputFormatter({ displayFormatType: 'LOCAL_NUMBER', value: rupees }, 'display')}`;
}

/** Terms are typed or chosen: 3 and "3 Years" mean the same. */
export function yearsText(value: unknown) {
  const text = textOf(value);
  if (!text || /year/i.test(text)) return text;
  const years = Number.parseInt(text, 10);
  return years >= 0 ? `${years} ${years === 1 ? 'year' : 'years'}` : `${text} years`;
}

/** Keeps at most two members with the same name and relation, and puts them side by side. */
export function insuredToSend(members: PolicyPerson[]) {
  const groups = new Map<string, PolicyPerson[]>();
  for (const member of members) {
    const key = JSON.stringify([member.name, member.relation]);
    const group = groups.get(key) ?? [];
    if (group.length < 2) groups.set(key, [...group, member]);
  }
  return [...groups.values()].flat();
}
