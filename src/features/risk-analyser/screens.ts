export { LeadGenSuccess } from './LeadGenSuccess';
export { LeadReport } from './LeadReport';
export { NivoraLoader } from './NivoraLoader';
export { NivoraReportOnboard } from './NivoraReportOnboard';
export { NivoraScreen } from './NivoraScreen';
