import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {Request} from '@src/types/lodex/Request';

/** These wait in the same queue, but hold nothing that the user has done. */
const ROUTINE = new Set<string>([
    WRITE_COMMANDS.OPEN_APP,
    WRITE_COMMANDS.OPEN_REPORT,
    WRITE_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.PUSHER_PING,
    WRITE_COMMANDS.READ_NEWEST_ACTION,
]);

/** Whether something that the user has done is among the writes that wait. */
export const holdsUnsentChanges = (requests: readonly Request[]) => requests.some(({command}) => !ROUTINE.has(command));

/** Whether signing out now would lose something; unknown until the store has been read. */
export function useHasUnsentChanges(): boolean | undefined {
    const [hasUnsent = false, {status}] = useLodex(LODEXKEYS.PERSISTED_REQUESTS, {
        selector: (requests) => !!requests && holdsUnsentChanges(requests),
    });
    return status === 'loaded' ? hasUnsent : undefined;
}
