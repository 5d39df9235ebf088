/** Questions about workspaces. */
export * from './approval';
export * from './getPolicy';
export * from './isTwoFactorAuthRequiredByConnection';
export * from './roles';
