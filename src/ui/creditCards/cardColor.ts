import type { CreditCardRecord } from '@/api/types/creditCards';

export const colorOf = ({ cardColor }: CreditCardRecord) => cardColor || '#1d3bae';
