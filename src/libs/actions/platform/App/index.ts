export {createWorkspaceWithPolicyDraftAndNavigateToIt} from './createWorkspaceWithPolicyDraftAndNavigateToIt';
export {KEYS_TO_PRESERVE} from './keysToPreserve';
export {navigateToExitTo} from './navigateToExitTo';
export {getLodexDataForOpenOrReconnect, openApp, reconnectApp} from './openApp';
export {clearLodexAndResetApp, keepSessionAside, setImportedStateFlag} from './reset';
export {setPreferredLanguage} from './setPreferredLanguage';
export {setUpPoliciesAndNavigate} from './setUpPoliciesAndNavigate';
export {setIsOpenAppFailureModalOpen, setSidebarLoaded, triggerUpdateAvailable, updateApp} from './update';
