export {ProductTrainingContextProvider} from './ProductTrainingContext';
export {TrainingTooltip} from './TrainingTooltip';
export {useProductTrainingContext} from './useProductTrainingContext';
export type {TooltipName} from './tooltips';
