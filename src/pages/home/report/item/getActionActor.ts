import CONST from '@src/constants/CONST';
import {getManagerOnVacation, getVacationer} from '@src/libs/reports/ReportActionsUtils';
import {getDisplayNameForParticipant, getWorkspaceIcon} from '@src/libs/reports/ReportUtils';
import type {Icon} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

export type People = ReadonlyArray<PersonalDetails | null | undefined>;

export interface ActionActor {
    name: string;
    accountID: number;
    icon: Icon;
    isWorkspaceActor: boolean;
    /** For whom they acted. */
    delegatorName?: string;
}

/** Whose details an entry needs: the delegate who acted, and whoever they acted for. */
export const getActorAccountIDs = ({actorAccountID, delegateAccountID}: ReportAction): number[] =>
    [delegateAccountID, actorAccountID].filter((accountID): accountID is number => !!accountID);

/** Who stands beside an entry. What nobody did, the workspace did. */
export function getActionActor(action: ReportAction, report: Report | undefined, people: People): ActionActor {
    const [accountID = CONST.DEFAULT_NUMBER_ID, delegatorID] = getActorAccountIDs(action);
    if (!accountID && report?.policyID) {
        const icon = getWorkspaceIcon(report);
        return {name: icon.name, accountID, icon, isWorkspaceActor: true};
    }
    const find = (id: number) => people.find((details) => details?.accountID === id);
    const details = find(accountID);
    const nameOf = (id: number) => {
        const known = find(id);
        return getDisplayNameForParticipant({accountID: id, personalDetailsData: known ? {[id]: known} : {}});
    };
    const written = action.person?.[0]?.text;
    const name = details ? nameOf(accountID) : written || nameOf(accountID);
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
        delegatorName: delegatorID ? nameOf(delegatorID) : (getManagerOnVacation(action) ?? getVacationer(action)),
    };
}
