export {VideoErrorIndicator} from './VideoErrorIndicator';
export {VideoPlayer} from './VideoPlayer';
export type {VideoPlayerProps} from './VideoPlayer';
