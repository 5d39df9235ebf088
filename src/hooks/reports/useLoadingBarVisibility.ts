/*
 * Combines the network state with two stored records, the waiting requests and the ongoing one,
 * and gives true while online if either holds one of the four commands below.
 */
import {useLodex} from '@src/hooks/useLodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import type {Request} from '@src/types/lodex/Request';

const LOADING_COMMANDS = new Set<string>([
    WRITE_COMMANDS.OPEN_APP,
    WRITE_COMMANDS.RECONNECT_APP,
    WRITE_COMMANDS.OPEN_REPORT,
    WRITE_COMMANDS.READ_NEWEST_ACTION,
]);
const isLoading = (request?: Request) => !!request && LOADING_COMMANDS.has(request.command);
/**
 * A waiting request that was started offline doesn't count. The ongoing one is tested with
 * isLoading alone, so it counts wherever it was started.
 */
const isWaiting = (requests?: Request[]) => !!requests?.some((request) => isLoading(request) && !request.initiatedOffline);

/** Whether the newest state of what is shown is on its way. */
export function useLoadingBarVisibility(): boolean {
    const {isOffline} = useNetwork();
    const [isQueued = false] = useLodex(LODEXKEYS.PERSISTED_REQUESTS, {selector: isWaiting});
    const [isOngoing = false] = useLodex(LODEXKEYS.PERSISTED_ONGOING_REQUESTS, {selector: isLoading});
    return !isOffline && (isQueued || isOngoing);
}
