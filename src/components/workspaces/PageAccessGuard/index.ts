export type {AccessVariant} from './accessVariants';
export {PageAccessGuard} from './PageAccessGuard';
export type {GuardedRecords, PageAccess} from './PageAccessGuard';
