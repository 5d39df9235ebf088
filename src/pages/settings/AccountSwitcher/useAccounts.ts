/*
 * Builds the menu entries for switching accounts from the stored delegate access, session and
 * personal details. While a delegate other than the present login is set, the list offers the way
 * back to that account, followed by the present one. Otherwise it has the present account first
 * and then those that have let this one act for them. Choosing an entry calls connect or
 * disconnect, and errors stored under errorFields appear on the entry they belong to.
 */
import {Str} from '@commonkit/str';
import {useLodex} from '@src/hooks/useLodex';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {connect, disconnect} from '@src/libs/actions/people/Delegate';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {Growl} from '@src/libs/platform/Growl';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';

/** The accounts that this window can show: the present one, and those that it can move to. */
export function useAccounts(current: PersonalDetails): PopoverMenuItem[] {
    const {translate, formatPhoneNumber} = useLocalize();
    const [delegatedAccess = {}] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.delegatedAccess});
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [credentials] = useLodex(LODEXKEYS.CREDENTIALS);
    const [stashedSession] = useLodex(LODEXKEYS.STASHED_SESSION);
    const [stashedCredentials] = useLodex(LODEXKEYS.STASHED_CREDENTIALS);
    const [activePolicyID] = useLodex(LODEXKEYS.NVP_ACTIVE_POLICY_ID);
    const [personalDetails] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const findPerson = (email: string) => Object.values(personalDetails ?? {}).find((details) => details?.login === email) ?? undefined;

    const createItem = (
        details: PersonalDetails | undefined,
        errors: Errors | null | undefined,
        overrides: Partial<PopoverMenuItem>,
    ): PopoverMenuItem => {
        const {accountID = CONST.DEFAULT_NUMBER_ID, avatar, displayName, login = ''} = details ?? {};
        const errorText = getLatestErrorMessage(errors);
        const address = formatPhoneNumber(login);
        // Who has given no name is called by the login
        const isNamed = !!displayName && displayName !== Str.removeSMSDomain(login);
        // The overrides are spread last and so win over the values worked out here.
        return {
            text: isNamed ? displayName : address,
            description: isNamed ? address : undefined,
            numberOfLinesDescription: 1,
            avatarID: accountID,
            icon: avatar,
            iconType: CONST.ICON_TYPE_AVATAR,
            errorText,
            brickRoadIndicator: errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined,
            ...overrides,
        };
    };

    // The menu that holds the error has closed by then
    const moveTo = async (email: string) => {
        if (!(await connect({email, delegatedAccess, credentials, session, activePolicyID}))) {
            Growl.error(translate('delegate.genericError'));
        }
    };

    const {delegate, delegators = [], errorFields} = delegatedAccess;
    const currentItem = createItem(current, undefined, {key: 'current', isSelected: true, success: true});
    if (delegate) {
        // A delegate equal to the present login leaves no other account to go back to, so the
        // present one stands alone and delegators are not offered.
        if (delegate === current.login) {
            return [currentItem];
        }
        // Even without personal details the way back must be offered, so the entry is made from
        // the delegate's login and the account ID of the stashed session.
        const person = findPerson(delegate) ?? {accountID: stashedSession?.accountID ?? CONST.DEFAULT_NUMBER_ID, login: delegate};
        const goBack = () => void disconnect({stashedCredentials, stashedSession});
        return [createItem(person, errorFields?.disconnect, {key: delegate, onSelected: goBack}), currentItem];
    }
    // The present account is already first in the list and must not appear twice. With X signed in
    // and delegators X and Y, the result is X, then Y.
    const others = delegators
        .filter(({email}) => email !== current.login)
        .map(({email, role}) =>
            createItem(findPerson(email) ?? {accountID: CONST.DEFAULT_NUMBER_ID, login: email}, errorFields?.connect?.[email], {
                key: email,
                badgeText: translate('delegate.role', {role}),
                onSelected: () => void moveTo(email),
            }),
        );
    return [currentItem, ...others];
}
