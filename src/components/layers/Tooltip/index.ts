export {EducationalTooltip} from './EducationalTooltip';
export type {EducationalTooltipProps} from './EducationalTooltip';
export {GenericTooltip} from './GenericTooltip';
export {PopoverAnchorTooltip} from './PopoverAnchorTooltip';
export {TextWithTooltip} from './TextWithTooltip';
export type {TextWithTooltipProps} from './TextWithTooltip';
export {Tooltip} from './Tooltip';
export type {GenericTooltipProps, TooltipProps} from './types';
