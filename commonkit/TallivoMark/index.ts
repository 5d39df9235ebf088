export {TallivoMark} from './TallivoMark';
export type {Extras, ReplaceOptions} from './types';
