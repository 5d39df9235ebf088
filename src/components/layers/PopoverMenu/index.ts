export {PopoverMenu} from './PopoverMenu';
export type {PopoverMenuProps} from './PopoverMenu';
export type {PopoverMenuItem} from './types';
