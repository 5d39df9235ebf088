/*
 * Works out the name, avatar and capacity shown beside an entry. The account is chosen first: a
 * delegate who is known by name or login, otherwise the actor, and the workspace if there is
 * neither. Name and picture then follow from that account, with what the action itself carries as
 * a fallback. The capacity names the owner for a delegate, and otherwise an absent colleague, if
 * there is one.
 */
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {personalDetailsForLogin, resolveDisplayNameOrFallback} from '@src/libs/people/PersonalDetailsUtils';
import {getManagerOnVacation, getSubmittedTo, getVacationer} from '@src/libs/reports/ReportActionsUtils';
import {getDisplayNameForParticipant, getWorkspaceIcon} from '@src/libs/reports/ReportUtils';
import type {Icon} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/**
 * Gaps are allowed; the lookup steps over them.
 */
export type People = ReadonlyArray<PersonalDetails | null | undefined>;

export interface ActionActor {
    name: string;
    /**
     * Falsy for a workspace actor, so test isWorkspaceActor rather than look this up.
     */
    accountID: number;
    icon: Icon;
    isWorkspaceActor: boolean;
    /** For whom they acted: "on behalf of Ilse". */
    capacity?: string;
}

/** The service gives a login, or the name itself. */
function readName(person: string): string {
    // A person without known details is shown as written, apart from phone number formatting.
    const details = personalDetailsForLogin(person);
    return details ? resolveDisplayNameOrFallback(details) : formatPhoneNumber(person);
}

/** Who is away has somebody else approve. */
function describeVacation(action: ReportAction): string | undefined {
    const managerOnVacation = getManagerOnVacation(action);
    if (managerOnVacation) {
        return translateLocal('statusPage.asVacationDelegate', {nameOrEmail: readName(managerOnVacation)});
    }
    // This wording needs both names. If either is missing there is no capacity at all.
    const [submittedTo, vacationer] = [getSubmittedTo(action), getVacationer(action)];
    return submittedTo && vacationer
        ? translateLocal('statusPage.toAsVacationDelegate', {
              submittedToName: readName(submittedTo),
              vacationDelegateName: readName(vacationer),
          })
        : undefined;
}

/** Who stands beside an entry. What nobody did, the workspace did. */
export function getActionActor(action: ReportAction, report: Report | undefined, people: People): ActionActor {
    const {actorAccountID, delegateAccountID} = action;
    const find = (id: number) => people.find((person) => person?.accountID === id);
    const delegate = delegateAccountID ? find(delegateAccountID) : undefined;
    // Whoever doesn't know the delegate reads whom it is from. Two people may also have become one since
    const isDelegated = !!actorAccountID && actorAccountID !== delegateAccountID && !!(delegate?.displayName || delegate?.login);
    // With actor 1 and delegate 2 this is 2 if the delegate is known, otherwise 1. An actor of 0
    // or undefined gives the default.
    const accountID = (isDelegated ? delegateAccountID : actorAccountID) || CONST.DEFAULT_NUMBER_ID;
    if (!accountID && report?.policyID) {
        const icon = getWorkspaceIcon(report);
        return {name: icon.name, accountID, icon, isWorkspaceActor: true};
    }
    const details = find(accountID);
    const nameOf = (id: number) => {
        const known = find(id);
        // The written name counts only for an account missing from the list. A delegate shown here
        // is in the list by now, so the text can stand for an unknown owner: "on behalf of Jonas".
        const written = known ? undefined : action.person?.[0]?.text;
        return written || getDisplayNameForParticipant({accountID: id, personalDetailsData: known ? {[id]: known} : {}});
    };
    const name = nameOf(accountID);
    // The picture is the thumbnail if there is one, then the full avatar, then the action's own.
    return {
        name,
        accountID,
        icon: {
            source: details?.avatarThumbnail || details?.avatar || action.avatar || '',
            type: CONST.ICON_TYPE_AVATAR,
            name,
            id: accountID,
        },
        isWorkspaceActor: false,
        capacity: isDelegated
            ? translateLocal('delegate.onBehalfOfMessage', {delegator: nameOf(actorAccountID)})
            : describeVacation(action),
    };
}
