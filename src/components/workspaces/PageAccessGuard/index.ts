export {PageAccessGuard} from './PageAccessGuard';
export type {PageAccess} from './PageAccessGuard';
