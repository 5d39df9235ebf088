/** What a user changes about the own account: its logins, its settings, the status, and whether it is locked or closed. */
export {clearCloseAccountError, closeAccount, setDefaultCloseAccountData} from './closeAccount';
export {
    addNewContactMethod,
    clearNewContactMethodError,
    clearPendingContactAction,
    deleteContactMethod,
    requestContactMethodValidateCode,
    setContactMethodAsDefault,
    setPendingContactMethod,
} from './contactMethods';
export {clearCustomStatus, clearStatusDraft, saveCustomStatus, saveDraftClearAfterDate, updateStatusDraft} from './customStatus';
export {dismissReferralBanner} from './dismissReferralBanner';
export type {ReferralContentType} from './dismissReferralBanner';
export {generateStatementPDF} from './generateStatementPDF';
export {lockAccount, requestAccountUnlock} from './lockAccount';
export {clearLoginErrorField, validateSecondaryLogin} from './logins';
export {openInitialSettingsPage} from './openInitialSettingsPage';
export {saveThemePreference} from './saveThemePreference';
export {togglePlatformMute} from './togglePlatformMute';
export {updateNewsletterSubscription} from './updateNewsletterSubscription';
export {requestValidateCodeAction, resetActionCodeSentState} from './validateActionCode';
