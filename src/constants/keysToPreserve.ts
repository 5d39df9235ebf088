import LODEXKEYS from '@src/constants/LODEXKEYS';

/** They belong to the device and its windows, not to an account. */
export const DEVICE_KEYS = [
    LODEXKEYS.ACTIVE_CLIENTS,
    LODEXKEYS.DEVICE_ID,
    LODEXKEYS.SET_ASIDE_REQUESTS,
    LODEXKEYS.NVP_PREFERRED_LOCALE,
    LODEXKEYS.ARE_TRANSLATIONS_LOADING,
    LODEXKEYS.PREFERRED_THEME,
    LODEXKEYS.SHOULD_USE_STAGING_SERVER,
    LODEXKEYS.IS_DEBUG_MODE_ENABLED,
] as const;

/** What stays when the account's records are thrown away to be loaded anew: who is signed in, and what belongs to the device. */
export const KEYS_TO_PRESERVE = [
    ...DEVICE_KEYS,
    LODEXKEYS.SESSION,
    LODEXKEYS.CREDENTIALS,
    LODEXKEYS.STASHED_SESSION,
    LODEXKEYS.STASHED_CREDENTIALS,
    LODEXKEYS.PRESERVED_USER_SESSION,
    LODEXKEYS.ACCOUNT,
    LODEXKEYS.NETWORK,
    LODEXKEYS.NVP_TRY_FOCUS_MODE,
] as const;
