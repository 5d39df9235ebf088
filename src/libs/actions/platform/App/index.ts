export {createWorkspaceWithPolicyDraftAndNavigateToIt} from './createWorkspaceWithPolicyDraftAndNavigateToIt';
export {navigateToExitTo} from './navigateToExitTo';
export {openApp, reconnectApp} from './openApp';
export {clearLodexAndResetApp} from './reset';
export {setPreferredLanguage} from './setPreferredLanguage';
export {setUpPoliciesAndNavigate} from './setUpPoliciesAndNavigate';
export {setIsOpenAppFailureModalOpen, setSidebarLoaded} from './update';
/** @public */
export {triggerUpdateAvailable} from './update';
