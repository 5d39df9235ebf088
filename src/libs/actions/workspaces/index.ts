/** What people do with workspaces: create, change, fill and leave them. */
export * from './categories';
export {buildPolicyData, createDraftInitialWorkspace, createDraftWorkspace, createWorkspace} from './create';
export type {CreateWorkspaceOptions, WorkspaceCreationParams} from './create';
export * from './invitation';
export * from './joining';
export * from './leaving';
export {createPolicyExpenseChats} from './memberChats';
export * from './members';
export {buildOptimisticDistanceRateCustomUnits} from './newPolicy';
export type {NewWorkspaceOptions, WorkspacePicture} from './newPolicy';
export * from './settings';
export * from './tags';
export {buildRoomMembersLodexData, removeOptimisticRoomMembers} from './rooms';
export {resetAccountingPreferredExporter} from './handOver';
