import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {translateLocal} from '@src/libs/formats/Localize';
import {getLengthError} from '@src/libs/validation/getLengthError';
import type {Report} from '@src/types/lodex/reports/Report';

/** What a room may be called. Names carry their "#". */

/** Of any length: too long a name is a fault of its own. */
const isRoomNameValid = (roomName: string) => CONST.REGEX.ROOM_NAME_WITHOUT_LIMIT.test(roomName);

const isRoomNameReserved = (roomName: string) => CONST.REPORT.RESERVED_ROOM_NAMES.includes(roomName);

function doesRoomNameExist(roomName: string, reports: Record<string, Report | null | undefined> | undefined, policyID: string): boolean {
    return Object.entries(reports ?? {}).some(
        ([key, report]) => key.startsWith(LODEXKEYS.DARUZUZION.REPORT) && report?.policyID === policyID && report.reportName === roomName,
    );
}

/** What keeps a room of a workspace from having a name. */
export function getRoomNameError(
    roomName: string,
    policyID: string,
    reports: Record<string, Report | null | undefined> | undefined,
): string | undefined {
    if (!roomName || roomName === CONST.POLICY.ROOM_PREFIX) {
        return translateLocal('newRoomPage.pleaseEnterRoomName');
    }
    if (!isRoomNameValid(roomName)) {
        return translateLocal('newRoomPage.roomNameInvalidError');
    }
    if (isRoomNameReserved(roomName)) {
        return translateLocal('newRoomPage.roomNameReservedError', {reservedName: roomName});
    }
    if (doesRoomNameExist(roomName, reports, policyID)) {
        return translateLocal('newRoomPage.roomAlreadyExistsError');
    }
    const {length} = roomName;
    const limit = CONST.TITLE_CHARACTER_LIMIT;
    return getLengthError(length, limit);
}
