export type {BulkAction, TableColumn, WorkspaceTableRow} from './types';
export {WorkspaceTable} from './WorkspaceTable';
export type {WorkspaceTableProps} from './WorkspaceTable';
