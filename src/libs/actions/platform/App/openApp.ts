import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, write, writeReplacingMatch} from '@src/libs/server/API';
import {getDBTime} from '@src/libs/formats/databaseTime';
import type {LodexData, Request} from '@src/types/lodex/Request';
import type {Report} from '@src/types/lodex/reports/Report';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {getAll, getList} from '@src/libs/server/Network/PersistedRequests';
import {getErrorsSetAside, takeWritesUp} from '@src/libs/server/Network/setAside';

const {REPORT, REPORT_DRAFT_COMMENT} = LODEXKEYS.DARUZUZION;

/** Whether the store holds an account as a whole. A start asks for what is new before all records have been read, so this is read early. */
let isLoadedWhole = false;
Lodex.connectWithoutView({
    key: LODEXKEYS.LAST_FULL_RECONNECT_TIME,
    callback: (time) => {
        isLoadedWhole = !!time;
    },
});

/** A room that anybody may read belongs to no account, so the service does not send it along with one. */
function isPublicRoom(report: Report | undefined): report is Report {
    return !!report?.reportID && report.visibility?.startsWith('public') === true;
}

const getDraftComments = () => Lodex.getCachedDaruzuzion(REPORT_DRAFT_COMMENT);

const keepReport = (report: Report) => mergeUpdate(`${REPORT}${report.reportID}`, {...report});

/**
 * The lists that travel with loading the account: `isOpening` for all of it, otherwise for what has changed since. Reports that the
 * service may leave out, but that the user still needs, are written back as they are.
 */
function getLodexDataForOpenOrReconnect(
    isOpening = false,
    isFullReconnect = false,
    shouldKeepPublicRooms = false,
    draftComments: Record<string, string | null | undefined> = {},
): Required<Omit<LodexData, 'failureData' | 'isUndoneWhole'>> {
    const reports = Lodex.getCached(REPORT) ?? {};
    const rooms = shouldKeepPublicRooms ? Object.values(reports).filter(isPublicRoom) : [];
    const reportsWithDraft = Object.entries(draftComments).flatMap(([key, comment]) => {
        const report = reports[key.replace(REPORT_DRAFT_COMMENT, REPORT)];
        return report && typeof comment === 'string' ? [report] : [];
    });
    return {
        optimisticData: [
            mergeUpdate(LODEXKEYS.IS_LOADING_REPORT_DATA, true),
            ...(isOpening ? [mergeUpdate(LODEXKEYS.IS_LOADING_APP, true)] : []),
        ],
        successData: [
            ...(isOpening || isFullReconnect ? [mergeUpdate(LODEXKEYS.LAST_FULL_RECONNECT_TIME, getDBTime())] : []),
            ...rooms.map(keepReport),
            ...reportsWithDraft.map((report) => asFallback(keepReport(report))),
        ],
        finallyData: [
            mergeUpdate(LODEXKEYS.IS_LOADING_REPORT_DATA, false),
            // Also after a reconnect: a window that was closed while it opened the account has left the mark behind
            mergeUpdate(LODEXKEYS.IS_LOADING_APP, false),
        ],
        queueFlushedData: [mergeUpdate(LODEXKEYS.HAS_LOADED_APP, true)],
    };
}

/**
 * Loads the whole account; with `shouldKeepPublicRooms` the public rooms stay that a visitor had open before signing in. The promise
 * settles when the request is queued, never on the reply.
 */
export async function openApp(shouldKeepPublicRooms = false): Promise<void> {
    const updates = getLodexDataForOpenOrReconnect(true, false, shouldKeepPublicRooms, getDraftComments());
    await write(WRITE_COMMANDS.OPEN_APP, {}, joinUpdates(updates, {finallyData: getErrorsSetAside()}));
    await takeWritesUp();
}

const loadsAll = ({command, data}: Request) => command === WRITE_COMMANDS.RECONNECT_APP && !data?.updateIDFrom;

/**
 * Loads what has changed since an update; without one everything, after the writes that wait. So it does where the account could not be
 * loaded, whatever news have come in since, and where an earlier version of the client has left writes: their refusal may put back what was
 * no longer so.
 */
export function reconnectApp(updateIDFrom?: number) {
    const isPartial = !!updateIDFrom && isLoadedWhole && getList().every(({shown}) => shown) && !getAll().some(loadsAll);
    writeReplacingMatch(
        WRITE_COMMANDS.RECONNECT_APP,
        {updateIDFrom: isPartial ? updateIDFrom : undefined},
        getLodexDataForOpenOrReconnect(false, !isPartial, false, getDraftComments()),
        ({command, shown}) => command === WRITE_COMMANDS.RECONNECT_APP && !!shown,
    );
}
