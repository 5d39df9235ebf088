export {ScrollContext} from './ScrollContext';
export {ScrollViewWithContext} from './ScrollViewWithContext';
