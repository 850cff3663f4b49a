export { DetailReport as vantiroDetailReport } from './DetailReport';
export { LeadGenSuccess } from './LeadGenSuccess';
export { LeadReport } from './LeadReport';
export { NivoraLoaderPage as NivoraLoader } from './NivoraLoader';
export { NivoraMember } from './NivoraMember';
export { NivoraReportOnboard } from './NivoraReportOnboard';
export { NivoraScreen } from './NivoraScreen';
