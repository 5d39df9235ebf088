export {Popover} from './Popover';
export {PopoverContext} from './PopoverContext';
export {PopoverContextProvider} from './PopoverContextProvider';
export {PopoverWithMeasuredContent} from './PopoverWithMeasuredContent';
export type {AnchorAlignment, AnchorPosition, PopoverWithMeasuredContentProps} from './PopoverWithMeasuredContent';
export {TransparentOverlay} from './TransparentOverlay';
export {usePopoverPosition} from './usePopoverPosition';
