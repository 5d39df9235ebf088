export {ScrollViewWithContext} from './ScrollViewWithContext';
