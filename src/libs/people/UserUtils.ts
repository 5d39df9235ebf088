/*
 * Turns a user's list of logins into what the client shows about them: whether the current address
 * is validated, an error or info mark, and the rows of contact methods. The mark of the profile
 * looks at the phone number and the vacation delegate first and then falls back on that of the
 * login list, where an error on one login outranks another's missing validation. Nothing is stored
 * here, and a missing list is read as an empty one.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import type {Login, LoginList} from '@src/types/lodex/people/Login';
import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';
import type {PrivatePersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
type Indicator = ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS>;

/** What a login says about itself. */
type DescriptionKey = 'contacts.getInTouch' | 'contacts.failedNewContact' | 'contacts.pleaseVerify';

export interface ContactMethodOption {
    partnerUserID: string;
    menuItemTitle: string;
    description: string;
    indicator?: Indicator;
    pendingAction?: PendingAction | null;
}

/**
 * A field that is present but holds an empty object is no error: {addedLogin: {}} gives false, and
 * a single filled field is enough for true.
 */
const hasError = ({errorFields}: Login) => Object.values(errorFields ?? {}).some((errors) => !isEmptyObject(errors));

export function hasLoginListError(loginList: LoginList | undefined): boolean {
    return Object.values(loginList ?? {}).some(hasError);
}

/** Whether a login waits for its code. */
function hasLoginListInfo(loginList: LoginList | undefined, email: string | undefined): boolean {
    // The user's own login is left out, so a list that holds nothing but that one, still
    // unvalidated, gives false.
    return Object.values(loginList ?? {}).some(
        ({partnerUserID, validatedDate}) => !!partnerUserID && partnerUserID !== email && !validatedDate,
    );
}

/** @public */
export function isCurrentUserValidated(loginList: LoginList | undefined, email: string | undefined): boolean {
    // Finds the login by its key in the list, while hasLoginListInfo compares partnerUserID, so
    // the email must equal the key exactly.
    return !!email && !!loginList?.[email]?.validatedDate;
}

export function getLoginListBrickRoadIndicator(loginList: LoginList | undefined, email: string | undefined): Indicator | undefined {
    if (hasLoginListError(loginList)) {
        return ERROR;
    }
    return hasLoginListInfo(loginList, email) ? INFO : undefined;
}

/** The mark of the profile as a whole. */
export function getProfilePageBrickRoadIndicator(
    loginList: LoginList | undefined,
    privateDetails: PrivatePersonalDetails | undefined,
    vacationDelegate: {errors?: Errors | null} | undefined,
    email: string | undefined,
): Indicator | undefined {
    if (!isEmptyObject(privateDetails?.errorFields?.phoneNumber) || !isEmptyObject(vacationDelegate?.errors)) {
        return ERROR;
    }
    return getLoginListBrickRoadIndicator(loginList, email);
}

export function getContactMethod(primaryLogin: string | undefined, email: string | undefined): string {
    // Only a missing primaryLogin gives way to the email. With neither, callers get an empty
    // string, not undefined.
    return primaryLogin ?? email ?? '';
}

function describe(login: Login, isDefault: boolean): DescriptionKey | undefined {
    // Comes before the check for errors, so a default login that failed or lacks validation keeps
    // this text and shows its trouble by the indicator alone.
    if (isDefault) {
        return 'contacts.getInTouch';
    }
    if (!isEmptyObject(login.errorFields?.addedLogin)) {
        return 'contacts.failedNewContact';
    }
    return login.validatedDate ? undefined : 'contacts.pleaseVerify';
}

/** The ways to reach the user, the default one first. */
export function getContactMethodsOptions(
    translate: (key: DescriptionKey) => string,
    loginList: LoginList | undefined,
    defaultLogin: string,
): ContactMethodOption[] {
    const entries = Object.entries(loginList ?? {});
    const isDefault = ({partnerUserID}: Login) => partnerUserID === defaultLogin;
    // Filtering twice keeps the list's own order within both groups: b, a, c with a as the default
    // becomes a, b, c.
    const sorted = [...entries.filter(([, login]) => isDefault(login)), ...entries.filter(([, login]) => !isDefault(login))];
    return sorted.flatMap(([key, login]) => {
        // A removal under way hides a pending addition of the same login.
        const pendingAction = login.pendingFields?.deletedLogin ?? login.pendingFields?.addedLogin;
        // An entry without a partnerUserID stays only while a change to it is pending, and its key
        // then serves as its name.
        if (!login.partnerUserID && !pendingAction) {
            return [];
        }
        const partnerUserID = login.partnerUserID || key;
        const description = describe(login, isDefault(login));
        // A default login that is the sole entry gets no info mark even if unvalidated; beside a
        // second entry it does.
        const needsCode = !login.validatedDate && (!isDefault(login) || entries.length > 1);
        return {
            partnerUserID,
            menuItemTitle: Str.isSMSLogin(partnerUserID) ? formatPhoneNumber(partnerUserID) : partnerUserID,
            description: description ? translate(description) : '',
            indicator: hasError(login) ? ERROR : needsCode ? INFO : undefined,
            pendingAction,
        };
    });
}
