export {BasePressable} from './BasePressable';
export type {PressEvent} from './BasePressable';
export {PressableWithDimming} from './PressableWithDimming';
export type {PressableWithDimmingProps} from './PressableWithDimming';
export {PressableWithoutFeedback} from './PressableWithoutFeedback';
export type {PressableWithoutFeedbackProps} from './PressableWithoutFeedback';
export {PressableWithoutFocus} from './PressableWithoutFocus';
export {PressableWithSecondaryInteraction} from './PressableWithSecondaryInteraction';
export type {PressableWithSecondaryInteractionProps} from './PressableWithSecondaryInteraction';
