import {omit} from 'es-toolkit';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {applyUpdates} from './applyUpdates';
import {getPendingChanges, rememberPendingChanges} from './waitingWrites/pendingChanges';
import * as PersistedRequests from './PersistedRequests';

const {ACCOUNT, SESSION, SET_ASIDE_REQUESTS} = LODEXKEYS;

/** They change nothing, and a new session sends its own. */
const NOT_WORTH_KEEPING = new Set<string>([WRITE_COMMANDS.OPEN_APP, WRITE_COMMANDS.RECONNECT_APP, WRITE_COMMANDS.PUSHER_PING]);

/** What somebody did on another's behalf must never leave under that person's own session. */
function getAuthor(): string | undefined {
    const {accountID, authTokenType = ''} = Lodex.getCached(SESSION) ?? {};
    const delegate = Lodex.getCached(ACCOUNT)?.delegatedAccess?.delegate ?? '';
    return accountID ? `${accountID}${authTokenType}${delegate && ` by ${delegate}`}` : undefined;
}

/** Keeps the unsent writes for their author, before the store is emptied although the user has not given them up. Says whether there were any. */
export async function setWritesAside(): Promise<boolean> {
    const author = getAuthor();
    await PersistedRequests.refresh();
    const writes = PersistedRequests.getList()
        .filter(({command}) => !NOT_WORTH_KEEPING.has(command))
        .map((request) => ({request, changes: getPendingChanges(request)}));
    if (!author || writes.length === 0) {
        return false;
    }
    await Lodex.modify(SET_ASIDE_REQUESTS, (stored) => ({...stored, [author]: [...(stored?.[author] ?? []), ...writes]}));
    return true;
}

/** Shows and queues again what was set aside for the one who is signed in now. */
export async function takeWritesUp(): Promise<void> {
    const author = getAuthor();
    const writes = author && Lodex.getCached(SET_ASIDE_REQUESTS)?.[author];
    if (!writes) {
        return;
    }
    await Promise.all(
        writes.flatMap(({request, changes}) => {
            if (PersistedRequests.getWriteIDs().includes(request.writeID ?? '')) {
                return [];
            }
            rememberPendingChanges(request.writeID ?? '', changes);
            return [PersistedRequests.save(request), applyUpdates(changes)];
        }),
    );
    await Lodex.modify(SET_ASIDE_REQUESTS, (stored) => omit(stored ?? {}, [author]));
}
