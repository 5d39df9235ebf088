import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isOpenTo, peopleIn} from '../store/reading';
import {fieldsAt, textOf} from '../store/records';
import type {World} from '../store/World';

/** The rooms that people have made in a workspace. */

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

const allRooms = ({index}: World): string[] => [...index.roomsOfPolicy.values()].flatMap((reportIDs) => [...reportIDs]);

/** The rooms that somebody may look into, also those that they are not in: of their workspaces, and the public ones of others. */
export const roomsOpenTo = (world: World, accountID: number): string[] =>
    allRooms(world).filter((reportID) => isOpenTo(world, accountID, world.report(reportID) ?? {}));

/** A workspace has one room of a name, whoever may see it. Those for its admins and for everybody are there from the start. */
export function hasRoom(world: World, policyID: unknown, name: string): boolean {
    if (CONST.REPORT.RESERVED_ROOM_NAMES.includes(name)) {
        return true;
    }
    const rooms = world.index.roomsOfPolicy.get(textOf(policyID)) ?? [];
    return [...rooms].some((reportID) => {
        const room = world.report(reportID) ?? {};
        // Nobody comes back into a private room that all have left
        const isLost = room.visibility === CONST.REPORT.VISIBILITY.PRIVATE && peopleIn(room).length === 0;
        return room.reportName === name && !isLost;
    });
}

/** Rooms once did not say who had made them, which only their first entry tells. Whoever it was looks after them. */
export function nameMakers(world: World) {
    const unnamed = allRooms(world).filter((reportID) => world.report(reportID)?.ownerAccountID === CONST.REPORT.OWNER_ACCOUNT_ID_FAKE);
    world.change((change) => {
        for (const reportID of unnamed) {
            const first = Object.values(world.shared(`${REPORT_ACTIONS}${reportID}`)).find(
                (entry) => fieldsAt(entry).actionName === CONST.REPORT.ACTIONS.TYPE.CREATED,
            );
            change.merge(`${REPORT}${reportID}`, {ownerAccountID: fieldsAt(first).actorAccountID});
        }
    });
}
