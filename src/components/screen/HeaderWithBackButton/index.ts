export {HeaderButton} from './HeaderButton';
export {HeaderWithBackButton} from './HeaderWithBackButton';
export type {HeaderWithBackButtonProps} from './HeaderWithBackButton';
export {ThreeDotsMenu} from './ThreeDotsMenu';
