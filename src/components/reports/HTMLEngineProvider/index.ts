/** How comment HTML is drawn, and what may be set for everything drawn inside. */
export {LinkPressContext} from './context';
export type {LinkPressHandler} from './context';
export {drawNodes} from './HTMLNodes';
export {parseHTML} from './parse';
