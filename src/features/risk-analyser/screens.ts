export { NivoraLoader } from './NivoraLoader';
export { NivoraScreen } from './NivoraScreen';
