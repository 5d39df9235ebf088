/** What people do with tasks: write them, give them to somebody, do them and drop them. */
export {completeTask, reopenTask} from './completion';
export {createTask} from './create';
export * from './draft';
export {editTask, editTaskAssignee} from './editing';
export {clearTaskErrors, deleteTask} from './remove';
export {isActiveTaskEditRoute} from './shared';
