import type { HotLeadField } from '@/api/types/leads';
import type { HotLeadInputChange } from './useLeadForm';

/** A question, and what only a list that comes from elsewhere needs. */
export interface Question extends HotLeadField {
  dataLoading?: boolean;
  dataLoadingError?: boolean;
  /** "Retry". */
  asyncCall?: () => void;
  /** Its sheet opens by itself. */
  autoFocus?: boolean;
  /** With true once that sheet is open, with false when the user goes back from it. */
  focusChange?: (name: string, isOpen: boolean) => void;
}

export interface InputProps {
  field: Question;
  value: unknown;
  hasError: boolean;
  placeholder: string;
  onChange: (change: HotLeadInputChange) => void;
}
