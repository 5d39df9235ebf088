import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {VISITOR_ID} from '../store/Directory';
import {isOpenTo, peopleIn} from '../store/reading';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';

/** The rooms that people have made in a workspace. */

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

/** The rooms that somebody may look into, also those that they are not in: first of their workspaces, then the public ones of others. */
export function roomsOpenTo(world: World, accountID: number): string[] {
    const ofOwn = world.homesOf(accountID, 'policy_').flatMap((policyID) => [...(world.index.roomsOfPolicy.get(policyID) ?? [])]);
    // Nobody looks for a room of a workspace that was deleted, though its address still leads there
    const isInUse = (reportID: string) => !world.shared(`${REPORT_NAME_VALUE_PAIRS}${reportID}`).private_isArchived;
    return [
        ...ofOwn.filter((reportID) => isOpenTo(world, accountID, world.report(reportID) ?? {})),
        ...world.homesOf(VISITOR_ID, 'report_').filter(isInUse),
    ];
}

/** A workspace has one room of a name, whoever may see it. */
export function findRoom(world: World, policyID: unknown, name: string): string | undefined {
    const rooms = world.index.roomsOfPolicy.get(textOf(policyID)) ?? [];
    return [...rooms].find((reportID) => {
        const room = world.report(reportID) ?? {};
        // Nobody comes back into a private room that all have left
        const isLost = room.visibility === CONST.REPORT.VISIBILITY.PRIVATE && peopleIn(room).length === 0;
        return room.reportName === name && !isLost;
    });
}

/** Whether a name is taken. The rooms for a workspace's admins and for everybody are there from the start. */
export const hasRoom = (world: World, policyID: unknown, name: string): boolean =>
    CONST.REPORT.RESERVED_ROOM_NAMES.includes(name) || !!findRoom(world, policyID, name);

/** Rooms once did not say who had made them, which only their first entry tells. Whoever it was looks after them. */
export function nameMakers(world: World) {
    const rooms = [...world.index.roomsOfPolicy.values()].flatMap((reportIDs) => [...reportIDs]);
    const unnamed = rooms.filter((reportID) => world.report(reportID)?.ownerAccountID === CONST.REPORT.OWNER_ACCOUNT_ID_FAKE);
    world.change((change) => {
        for (const reportID of unnamed) {
            const first = Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`)).find(
                (entry) => fieldsAt(entry).actionName === CONST.REPORT.ACTIONS.TYPE.CREATED,
            );
            change.merge(`${REPORT}${reportID}`, {ownerAccountID: fieldsAt(first).actorAccountID});
        }
    });
}
