export {EducationalTooltip} from './EducationalTooltip';
export type {EducationalTooltipProps} from './EducationalTooltip';
export {PopoverAnchorTooltip} from './PopoverAnchorTooltip';
export {TextWithTooltip} from './TextWithTooltip';
export {Tooltip} from './Tooltip';
