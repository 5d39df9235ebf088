/** Questions about workspaces. */
export * from './access';
export * from './approval';
export * from './categories';
export * from './customUnits';
export * from './findOpenBalance';
export * from './findReasonToStay';
export * from './generateDefaultWorkspaceName';
export * from './getLeaveWorkspacePrompt';
export * from './getPolicy';
export * from './getWorkspaceNameError';
export * from './ids';
export * from './isTwoFactorAuthRequiredByConnection';
export * from './members';
export * from './roles';
export * from './domains';
export * from './errors';
export * from './netSuite';
