/*
 * Maps the screens of the profile settings to functions that load their pages. The `import()`
 * calls sit inside the functions, so a page's module is requested when its screen is asked for and
 * not when this map is read. Whoever calls an entry gets a promise of an object with the page
 * under `default`.
 */
import SCREENS from '@src/constants/SCREENS';

const {PROFILE} = SCREENS.SETTINGS;

/** Who the user is: for everybody, and for the service alone. */
export const profilePages = {
    [PROFILE.ROOT]: () => import('./ProfilePage'),
    [PROFILE.DISPLAY_NAME]: () => import('./DisplayNamePage'),
    [PROFILE.PRONOUNS]: () => import('./PronounsPage'),
    [PROFILE.TIMEZONE]: () => import('./TimezoneInitialPage'),
    [PROFILE.TIMEZONE_SELECT]: () => import('./TimezoneSelectPage'),
    [PROFILE.AVATAR]: () => import('./avatar/ProfileAvatar'),
    [PROFILE.LEGAL_NAME]: () => import('./LegalNamePage'),
    [PROFILE.DATE_OF_BIRTH]: () => import('./DateOfBirthPage'),
    [PROFILE.PHONE_NUMBER]: () => import('./PhoneNumberPage'),
    [PROFILE.ADDRESS]: () => import('./PersonalAddressPage'),
    // This page and the next are named exports of one module, so they are put under `default` by
    // hand to match the shape of the other entries. The module itself is loaded once, even if both
    // screens are opened.
    [PROFILE.ADDRESS_COUNTRY]: async () => ({default: (await import('@src/components/forms/AddressForm')).CountrySelectionPage}),
    [PROFILE.ADDRESS_STATE]: async () => ({default: (await import('@src/components/forms/AddressForm')).StateSelectionPage}),
    [PROFILE.STATUS]: () => import('./status/StatusPage'),
    [PROFILE.STATUS_CLEAR_AFTER]: () => import('./status/ClearAfterPage'),
    [PROFILE.STATUS_CLEAR_AFTER_DATE]: () => import('./status/SetDatePage'),
    [PROFILE.STATUS_CLEAR_AFTER_TIME]: () => import('./status/SetTimePage'),
    [PROFILE.VACATION_DELEGATE]: () => import('./status/VacationDelegatePage'),
    [PROFILE.CONTACT_METHODS]: () => import('./contacts/ContactMethodsPage'),
    [PROFILE.CONTACT_METHOD_DETAILS]: () => import('./contacts/ContactMethodDetailsPage'),
    [PROFILE.CONTACT_METHOD_VERIFY_ACCOUNT]: () => import('@src/components/people/VerifyAccount/VerifyAccountPage'),
    [PROFILE.NEW_CONTACT_METHOD]: () => import('./contacts/NewContactMethodPage'),
    [PROFILE.NEW_CONTACT_METHOD_CONFIRM_MAGIC_CODE]: () => import('./contacts/NewContactMethodConfirmMagicCodePage'),
};
