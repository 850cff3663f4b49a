export { HotLeadsHome } from './HotLeadsHome';
export { LeadGenModal, type LeadGenModalProps } from './LeadGenModal';
export { BuyInsHotLeads, SlotBookCardHl, type SlotBookCardHlProps } from './sections';
export { TalkToUsModal, type TalkToUsModalProps } from './TalkToUsModal';
