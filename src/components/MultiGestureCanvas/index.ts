export {MultiGestureCanvas} from './MultiGestureCanvas';
export type {MultiGestureCanvasHandle} from './MultiGestureCanvas';
export {clamp, getCanvasFitScale} from './utils';
export type {Point, Size} from './utils';
