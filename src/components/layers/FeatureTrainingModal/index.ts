export {FeatureTrainingModal} from './FeatureTrainingModal';
export type {FeatureTrainingModalProps} from './FeatureTrainingModal';
