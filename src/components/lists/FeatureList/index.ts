export {FeatureList} from './FeatureList';
