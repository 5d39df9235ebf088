/** Keeping an expense from going on with its report: for a while, or by handing it back. */
export * from './holding';
export * from './rejecting';
export {dealWithHolds} from './setAside';
