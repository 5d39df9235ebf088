export {ImageView} from './ImageView';
