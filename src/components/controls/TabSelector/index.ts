export {getTabBackgroundColor, getTabOpacity} from './tabLook';
export {TabSelector} from './TabSelector';
export type {TabDefinition} from './TabSelector';
