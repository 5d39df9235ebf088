/*
 * Turns a workspace's employee list into rows for a list of members, then has them searched and
 * put in order by name. Each login is looked up among the known people; members are dropped when
 * nothing is known of them, when they are staff to be hidden, or when their account is closed and
 * a choice is being made. What is left gets its texts, its state and its avatar from the employee
 * and the person together.
 */
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {indexByLogin} from '@src/libs/people/PersonalDetailsUtils';
import {findRowsByName} from '@src/libs/reports/OptionListUtils';
import {getCurrentUserEmail, isStaffLogin} from '@src/libs/reports/ReportUtils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface MemberRowOptions {
    policy: Policy | undefined;
    people: PersonalDetailsList | undefined;
    searchText: string;
    /**
     * Compared letter for letter with the keys of the employee list, so a login in other capitals
     * selects nothing.
     */
    selectedLogins: readonly string[];
    /** Shows members by their logins whose names this client has not learnt yet. */
    shouldShowUnknown?: boolean;
    /** Leaves out who has closed their account, and so can't be chosen for anything. */
    isForChoice?: boolean;
    localeCompare: (one: string, other: string) => number;
}

/** The members of a workspace by their names. Nobody removes the owner, or themselves. */
export function getMemberRows({
    policy,
    people,
    searchText,
    selectedLogins,
    shouldShowUnknown = false,
    isForChoice = false,
    localeCompare,
}: MemberRowOptions) {
    // Comes from outside the arguments, so the same arguments can give other rows after a change
    // of account.
    const ownLogin = getCurrentUserEmail();
    const owner = policy?.owner ?? '';
    // Staff who help a customer are no members of the customer's team
    const isStaffHidden = !!owner && !isStaffLogin(owner) && !isStaffLogin(ownLogin);
    // The lookup below is by the login in lower case, because the employee list may spell it
    // otherwise.
    const personOf = indexByLogin(people ?? {});
    // Turns the record round, from secondary → primary to primary → secondary. If two secondary
    // logins lead to the same primary one, the later entry wins.
    const secondaryLogins = new Map(Object.entries(policy?.primaryLoginsInvited ?? {}).map(([secondary, primary]) => [primary, secondary]));

    // An empty array drops the member and an array of one keeps it, so filtering and building
    // happen in one pass.
    const rows = Object.entries(policy?.employeeList ?? {}).flatMap(([login, employee]) => {
        const person = personOf.get(login.toLowerCase());
        if (!person && !shouldShowUnknown) {
            Log.hmmm('[WorkspaceMembersPage] no personal details found for a policy member', {policyID: policy?.id});
            return [];
        }
        // A member without a known person passes the test for closed accounts, since nothing says
        // that theirs is closed.
        if ((isStaffHidden && isStaffLogin(login)) || (isForChoice && person?.isClosed)) {
            return [];
        }
        const shownLogin = formatPhoneNumber(login);
        // An empty name counts as none, hence || and not ??. The login then becomes the main text,
        // and the alternate text stays empty so that it isn't shown twice.
        const text = formatPhoneNumber(person?.displayName) || shownLogin;
        // An error set to null has been cleared: {a: null} gives false, {a: null, b: {}} gives
        // true.
        const hasErrors = Object.values(employee.errors ?? {}).some((error) => error !== null);
        // For an unknown person accountID falls back to the default number, while the icon's id
        // stays undefined.
        return [
            {
                keyForList: login,
                login,
                accountID: person?.accountID ?? CONST.DEFAULT_NUMBER_ID,
                isInteractive: !person?.isOptimisticPersonalDetail,
                invitedSecondaryLogin: secondaryLogins.get(login),
                role: employee.role,
                text,
                alternateText: shownLogin === text ? '' : shownLogin,
                isSelected: selectedLogins.includes(login),
                isDisabledCheckbox: login === owner || login === ownLogin,
                isDisabled: employee.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE || hasErrors,
                pendingAction: employee.pendingAction,
                errors: employee.errors,
                icons: [
                    {
                        source: person?.avatarThumbnail || person?.avatar,
                        name: text,
                        type: CONST.ICON_TYPE_AVATAR,
                        id: person?.accountID,
                    },
                ],
            },
        ];
    });
    return findRowsByName(rows, searchText, localeCompare);
}

/**
 * Taken from the function itself, so a field added to the rows shows up here at once.
 */
export type MemberRow = ReturnType<typeof getMemberRows>[number];
