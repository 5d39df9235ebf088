/** What a user changes about the own account: its logins, and whether it is locked. */
export {dismissReferralBanner} from './dismissReferralBanner';
export type {ReferralContentType} from './dismissReferralBanner';
export {lockAccount, requestAccountUnlock} from './lockAccount';
export {clearLoginErrorField, validateSecondaryLogin} from './logins';
export {openInitialSettingsPage} from './openInitialSettingsPage';
export {togglePlatformMute} from './togglePlatformMute';
export {requestValidateCodeAction, resetActionCodeSentState} from './validateActionCode';
