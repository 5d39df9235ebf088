export {getTabBackgroundColor, getTabOpacity} from './tabLook';
