import CONST from '@src/constants/CONST';
import {textOf, type Fields} from '../store/records';
import type {World} from '../store/World';

/** The rooms that people have made in a workspace. */

const {PUBLIC, PUBLIC_ANNOUNCE, RESTRICTED} = CONST.REPORT.VISIBILITY;

/** Whether somebody may look into a room without having been invited. */
export function isOpenTo(world: World, accountID: number, {visibility, policyID}: Fields): boolean {
    return (
        visibility === PUBLIC || visibility === PUBLIC_ANNOUNCE || (visibility === RESTRICTED && isColleague(world, accountID, policyID))
    );
}

const isColleague = (world: World, accountID: number, policyID: unknown) => world.canSee(accountID, `policy_${textOf(policyID)}`);

/** The rooms of somebody's workspaces that they may look into, also those that they are not in. */
export function roomsOpenTo(world: World, accountID: number): string[] {
    return world
        .homesOf(accountID, 'policy_')
        .flatMap((policyID) => [...(world.index.roomsOfPolicy.get(policyID) ?? [])])
        .filter((reportID) => isOpenTo(world, accountID, world.report(reportID) ?? {}));
}

/** A workspace has one room of a name, whoever may see it. */
export function hasRoom(world: World, policyID: unknown, name: string): boolean {
    const rooms = world.index.roomsOfPolicy.get(textOf(policyID)) ?? [];
    return [...rooms].some((reportID) => world.report(reportID)?.reportName === name);
}
