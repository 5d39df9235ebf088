export {MultiGestureCanvas} from './MultiGestureCanvas';
export type {MultiGestureCanvasHandle} from './MultiGestureCanvas';
export {getCanvasFitScale} from './utils';
export type {Point, Size} from './utils';
