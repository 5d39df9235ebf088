import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/Report';

/** What a room may be called. Names carry their "#". */

/** Of any length: too long a name is a fault of its own. */
export const isRoomNameValid = (roomName: string) => CONST.REGEX.ROOM_NAME_WITHOUT_LIMIT.test(roomName);

export const isRoomNameReserved = (roomName: string) => CONST.REPORT.RESERVED_ROOM_NAMES.includes(roomName);

export function doesRoomNameExist(
    roomName: string,
    reports: Record<string, Report | null | undefined> | undefined,
    policyID: string,
): boolean {
    return Object.entries(reports ?? {}).some(
        ([key, report]) => key.startsWith(LODEXKEYS.DARUZUZION.REPORT) && report?.policyID === policyID && report.reportName === roomName,
    );
}
