import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';

const NOBODY: readonly string[] = [];

/** Who types in a report: account IDs, or the logins of people without one. */
export function useTypingParticipants(reportID: string): readonly string[] {
    const [participants = NOBODY] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_USER_IS_TYPING}${reportID}`, {
        selector: (typing) => Object.keys(typing ?? {}).filter((participant) => typing?.[participant]),
    });
    return participants;
}
