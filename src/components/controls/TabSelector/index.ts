export {getTabBackgroundColor, getTabOpacity} from './tabLook';
export {TabSelector} from './TabSelector';
