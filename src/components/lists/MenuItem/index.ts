export {MenuItem} from './MenuItem';
export type {MenuItemProps} from './MenuItem';
export {MenuItemGroupContext} from './MenuItemGroupContext';
export type {MenuItemGroupContextValue} from './MenuItemGroupContext';
