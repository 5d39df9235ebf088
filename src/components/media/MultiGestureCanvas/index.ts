export {MultiGestureCanvas} from './MultiGestureCanvas';
export type {MultiGestureCanvasHandle} from './MultiGestureCanvas';
export type {Size} from './utils';
