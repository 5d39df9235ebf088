/** What a user changes about the own account: its logins, and whether it is locked. */
export {lockAccount, requestAccountUnlock} from './lockAccount';
export {clearLoginErrorField, validateSecondaryLogin} from './logins';
export {openInitialSettingsPage} from './openInitialSettingsPage';
export {requestValidateCodeAction, resetActionCodeSentState} from './validateActionCode';
