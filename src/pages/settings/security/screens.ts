/*
 * Maps the name of each security screen to a function that imports its page. Since the imports sit
 * inside functions, building this map loads none of the pages; a page's module is fetched when its
 * function is called.
 */
import SCREENS from '@src/constants/SCREENS';

/**
 * These names are taken from SCREENS.SETTINGS, so the entries that start with SCREENS itself
 * belong to groups outside the settings.
 */
const {CLOSE, DELEGATE, LOCK, MERGE_ACCOUNTS, SECURITY} = SCREENS.SETTINGS;

/** What keeps an account safe: the second factor, delegates, the lock, and one account in place of two. */
export const securityPages = {
    [SECURITY]: () => import('./SecuritySettingsPage'),
    [SCREENS.REQUIRE_TWO_FACTOR_AUTH]: () => import('./two-factor/RequireTwoFactorAuthPage'),
    // CopyCodesPage and EnabledPage have no entry of their own in this map.
    [SCREENS.TWO_FACTOR_AUTH.ROOT]: () => import('./two-factor/TwoFactorAuthPage'),
    [SCREENS.TWO_FACTOR_AUTH.VERIFY]: () => import('./two-factor/VerifyPage'),
    [SCREENS.TWO_FACTOR_AUTH.VERIFY_ACCOUNT]: () => import('./two-factor/VerifyAccountPage'),
    [SCREENS.TWO_FACTOR_AUTH.SUCCESS]: () => import('./two-factor/SuccessPage'),
    [SCREENS.TWO_FACTOR_AUTH.DISABLED]: () => import('./two-factor/DisabledPage'),
    [SCREENS.TWO_FACTOR_AUTH.DISABLE]: () => import('./two-factor/DisablePage'),
    [DELEGATE.VERIFY_ACCOUNT]: () => import('./delegates/VerifyAccountPage'),
    [DELEGATE.ADD_DELEGATE]: () => import('./delegates/AddDelegatePage'),
    [DELEGATE.DELEGATE_ROLE]: () => import('./delegates/SelectDelegateRolePage'),
    [DELEGATE.DELEGATE_CONFIRM]: () => import('./delegates/ConfirmDelegatePage'),
    [DELEGATE.DELEGATE_CONFIRM_MAGIC_CODE]: () => import('./delegates/ConfirmDelegateMagicCodePage'),
    [DELEGATE.UPDATE_DELEGATE_ROLE]: () => import('./delegates/UpdateDelegateRolePage'),
    [DELEGATE.UPDATE_DELEGATE_ROLE_CONFIRM_MAGIC_CODE]: () => import('./delegates/UpdateDelegateMagicCodePage'),
    // The merge entries follow the order of the flow: the details, the magic code, then the
    // result.
    [MERGE_ACCOUNTS.ACCOUNT_DETAILS]: () => import('./merge/AccountDetailsPage'),
    [MERGE_ACCOUNTS.ACCOUNT_VALIDATE]: () => import('./merge/AccountValidatePage'),
    // Shows success and refusal alike; the result in its route tells them apart.
    [MERGE_ACCOUNTS.MERGE_RESULT]: () => import('./merge/MergeResultPage'),
    [CLOSE]: () => import('./CloseAccountPage'),
    [LOCK.LOCK_ACCOUNT]: () => import('./locking/LockAccountPage'),
    [LOCK.UNLOCK_ACCOUNT]: () => import('./locking/UnlockAccountPage'),
    [LOCK.FAILED_TO_LOCK_ACCOUNT]: () => import('./locking/FailedToLockAccountPage'),
};
