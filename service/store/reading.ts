import CONST from '@src/constants/CONST';
import {textOf, type Fields} from './records';
import type {World} from './World';

/**
 * Who reads what. Opening, pushing, searching, notifying and loading files all ask here.
 *
 * - A report: whoever is in it, whoever it is open to, and whoever reads what it hangs from.
 */

const {PUBLIC, PUBLIC_ANNOUNCE, RESTRICTED} = CONST.REPORT.VISIBILITY;

/** Whether a room is open to somebody whom nobody has invited. */
export const isOpenTo = (world: World, accountID: number, {visibility, policyID}: Fields): boolean =>
    visibility === PUBLIC ||
    visibility === PUBLIC_ANNOUNCE ||
    (visibility === RESTRICTED && world.canSee(accountID, `policy_${textOf(policyID)}`));

/** Whether somebody reads a report also when they are not in it. */
export function readsFromOutside(world: World, accountID: number, reportID: string): boolean {
    const report = world.report(reportID) ?? {};
    return isOpenTo(world, accountID, report) || (!!report.parentReportID && mayRead(world, accountID, textOf(report.parentReportID)));
}

export const mayRead = (world: World, accountID: number, reportID: string): boolean =>
    world.canSee(accountID, `report_${reportID}`) || readsFromOutside(world, accountID, reportID);
