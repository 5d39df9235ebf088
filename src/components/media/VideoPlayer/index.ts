export {VideoPlayer} from './VideoPlayer';
