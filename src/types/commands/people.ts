/*
 * Ties the commands about a person, from sign-in through security, delegates and contact methods
 * to profile and preferences, to the parameters they take. The values of the command constants
 * serve as computed property names, so the constant that names a command also looks up its
 * parameters. This needs constants with literal types; widened to string, they could not be keys
 * here. All of it is types, so nothing remains at run time. None stands for a command without
 * parameters, and JSONText for a record that the caller has already turned into text.
 */
import type {PLAIN_COMMANDS, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {JSONText, None} from './texts';

/** What a card is posted to, and its holder told by. */
interface CardHolder {
    legalFirstName: string;
    legalLastName: string;
    phoneNumber: string;
    /**
     * These parts are not named as in UPDATE_HOME_ADDRESS, which has homeAddressStreet,
     * homeAddressCity and addressZipCode. An object built for one does not fit the other without
     * renaming.
     */
    addressStreet: string;
    addressStreet2: string;
    addressCity: string;
    addressState: string;
    addressZip: string;
    addressCountry: string;
    dob: string;
    /**
     * Required, so neither of the two card commands below can be built from the personal details
     * alone.
     */
    validateCode: string;
}

export interface PeopleCommands {
    [READ_COMMANDS.BEGIN_SIGNIN]: {email: string};
    /**
     * The locale may be null but has to be given, whereas the email may be left out altogether.
     */
    [WRITE_COMMANDS.SIGN_UP_USER]: {email?: string; preferredLocale: string | null};
    /**
     * The email and both codes are optional, so the compiler accepts any mix of them. Which ones
     * go along is up to the caller.
     */
    [WRITE_COMMANDS.SIGN_IN_USER]: {
        email?: string;
        validateCode?: string;
        twoFactorAuthCode?: string;
        preferredLocale: string | null;
        deviceInfo: string;
    };
    /**
     * Names the account by ID instead of email. Unlike in SIGN_IN_USER, twoFactorAuthCode is
     * required, so a caller has to pass a string for it in any case.
     */
    [WRITE_COMMANDS.SIGN_IN_USER_WITH_LINK]: {
        accountID: number;
        validateCode?: string;
        twoFactorAuthCode: string;
        preferredLocale: string | null;
        deviceInfo: string;
    };
    [READ_COMMANDS.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN]: {authToken: string; shortLivedAuthToken: string; skipReauthentication: boolean};
    [READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN]: {authToken: string; skipReauthentication: boolean};
    [WRITE_COMMANDS.REQUEST_NEW_VALIDATE_CODE]: {email?: string};
    [WRITE_COMMANDS.REQUEST_UNLINK_VALIDATION_LINK]: {email?: string};
    [WRITE_COMMANDS.UNLINK_LOGIN]: {accountID: number; validateCode: string};
    [WRITE_COMMANDS.RESET_SMS_DELIVERY_FAILURE_STATUS]: {login: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT]: {
        partnerUserID: string;
        partnerName: string;
        partnerPassword: string;
        skipReauthentication: boolean;
    };
    /**
     * The one entry here that is keyed by PLAIN_COMMANDS. The partner's name and password are
     * required, the user's ID and secret are not.
     */
    [PLAIN_COMMANDS.AUTHENTICATE]: {
        useTallivoLogin: boolean;
        partnerName: string;
        partnerPassword: string;
        partnerUserID?: string;
        partnerUserSecret?: string;
    };

    [WRITE_COMMANDS.ENABLE_TWO_FACTOR_AUTH]: None;
    /**
     * Takes a code, whereas turning it on takes no parameters.
     */
    [WRITE_COMMANDS.DISABLE_TWO_FACTOR_AUTH]: {twoFactorAuthCode: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.TWO_FACTOR_AUTH_VALIDATE]: {twoFactorAuthCode: string};
    [WRITE_COMMANDS.RESEND_VALIDATE_CODE]: None;
    [SIDE_EFFECT_REQUEST_COMMANDS.LOCK_ACCOUNT]: {accountID: number};
    [WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT]: None;
    [WRITE_COMMANDS.CLOSE_ACCOUNT]: {message: string};

    [WRITE_COMMANDS.ADD_DELEGATE]: {delegateEmail: string; validateCode: string; role: string};
    [WRITE_COMMANDS.UPDATE_DELEGATE_ROLE]: {delegateEmail: string; validateCode: string; role: string};
    /**
     * The email is enough to remove a delegate; adding one or changing the role also takes a
     * validateCode.
     */
    [WRITE_COMMANDS.REMOVE_DELEGATE]: {delegateEmail: string};
    [READ_COMMANDS.OPEN_SECURITY_SETTINGS_PAGE]: None;
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE]: {to: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE]: None;
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_VACATION_DELEGATE]: {
        creator: string;
        vacationDelegateEmail: string;
        overridePolicyDiffWarning: boolean;
    };
    [WRITE_COMMANDS.DELETE_VACATION_DELEGATE]: None;

    [WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE]: {email: string};
    [WRITE_COMMANDS.MERGE_WITH_VALIDATE_CODE]: {email: string; validateCode: string};
    [WRITE_COMMANDS.ADD_WORK_EMAIL]: {workEmail: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.MERGE_INTO_ACCOUNT_AND_LOGIN]: {workEmail: string; validateCode: string; accountID: number};

    [WRITE_COMMANDS.ADD_NEW_CONTACT_METHOD]: {partnerUserID: string; validateCode: string};
    /**
     * Names the contact method as email, while its neighbours call it partnerUserID, so parameters
     * cannot be passed from one to the other unchanged.
     */
    [WRITE_COMMANDS.REQUEST_CONTACT_METHOD_VALIDATE_CODE]: {email: string};
    [WRITE_COMMANDS.VALIDATE_SECONDARY_LOGIN]: {partnerUserID: string; validateCode: string};
    [WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT]: {partnerUserID: string};
    [WRITE_COMMANDS.DELETE_CONTACT_METHOD]: {partnerUserID: string};

    [READ_COMMANDS.OPEN_PUBLIC_PROFILE_PAGE]: {accountID: number; login?: string};
    [READ_COMMANDS.OPEN_INITIAL_SETTINGS_PAGE]: None;
    [WRITE_COMMANDS.UPDATE_DISPLAY_NAME]: {firstName: string; lastName: string};
    [WRITE_COMMANDS.UPDATE_PRONOUNS]: {pronouns: string};
    /**
     * The caller has to serialize the timezone first; a plain object does not compile here.
     */
    [WRITE_COMMANDS.UPDATE_AUTOMATIC_TIMEZONE]: {timezone: JSONText};
    [WRITE_COMMANDS.UPDATE_SELECTED_TIMEZONE]: {timezone: JSONText};
    /**
     * Both are optional: an uploaded file or the ID of a ready-made avatar. The type does not
     * insist on either.
     */
    [WRITE_COMMANDS.UPDATE_USER_AVATAR]: {file?: File; customTallivoAvatarID?: string};
    [WRITE_COMMANDS.DELETE_USER_AVATAR]: None;
    [WRITE_COMMANDS.UPDATE_STATUS]: {emojiCode: string; text: string; clearAfter: string};
    [WRITE_COMMANDS.CLEAR_STATUS]: None;
    [WRITE_COMMANDS.UPDATE_LEGAL_NAME]: {legalFirstName: string; legalLastName: string};
    [WRITE_COMMANDS.UPDATE_PHONE_NUMBER]: {phoneNumber: string};
    [WRITE_COMMANDS.UPDATE_DATE_OF_BIRTH]: {dob: string};
    [WRITE_COMMANDS.UPDATE_HOME_ADDRESS]: {
        homeAddressStreet: string;
        addressStreet2: string;
        homeAddressCity: string;
        addressState: string;
        addressStateLong?: string;
        addressZipCode: string;
        addressCountry: string;
    };
    [WRITE_COMMANDS.SET_PERSONAL_DETAILS_AND_SHIP_TALLIVO_CARDS]: CardHolder;
    /**
     * The same details as for shipping, plus the card in question, since a reveal concerns a
     * single one.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.SET_PERSONAL_DETAILS_AND_REVEAL_TALLIVO_CARD]: CardHolder & {cardID: number};

    [WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE]: {value: string};
    [WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE]: {value: string; automatic: boolean};
    [WRITE_COMMANDS.UPDATE_THEME]: {value: string};
    [WRITE_COMMANDS.UPDATE_PREFERRED_EMOJI_SKIN_TONE]: {value: number};
    [WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION]: {isSubscribed: boolean};
    [WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE]: {platformToMute: string; isMuted: boolean};
    /**
     * Takes the three primitive types as they are; a record has to be made into a string before it
     * fits.
     */
    [WRITE_COMMANDS.SET_NAME_VALUE_PAIR]: {name: string; value: string | number | boolean};
    [WRITE_COMMANDS.DISMISS_REFERRAL_BANNER]: {type: string};
    [WRITE_COMMANDS.DISMISS_PRODUCT_TRAINING]: {name: string; dismissedMethod: string};
    [WRITE_COMMANDS.SWITCH_TO_OLD_DECK]: {surveyResponse: string};
    [WRITE_COMMANDS.REFER_CHALKWING_VOLUNTEER]: {firstName: string; lastName: string; partnerUserID: string};
    [WRITE_COMMANDS.ADD_SCHOOL_PRINCIPAL]: {firstName: string; lastName: string; partnerUserID: string};
}
