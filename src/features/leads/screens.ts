export { GetSlotsNewBooking } from './calls/GetSlotsNewBooking';
export { HotLeadsNewSuccess } from './calls/HotLeadsNewSuccess';
export { HotLeadQuestionaireHome } from './form/HotLeadQuestionaireHome';
