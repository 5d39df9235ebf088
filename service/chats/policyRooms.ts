import {isOpenTo} from '../store/reading';
import {textOf} from '../store/records';
import type {World} from '../store/World';

/** The rooms that people have made in a workspace. */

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
