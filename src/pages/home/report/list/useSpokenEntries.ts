import {useEffect, useEffectEvent, useRef} from 'react';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {announce} from '@src/libs/platform/announce';
import {getActionText} from '@src/libs/reports/OptionListUtils';
import {isWhisperAction, wasActionTakenByCurrentUser} from '@src/libs/reports/ReportActionsUtils';
import {getDetailsOfAccount, getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getActionActor} from '../item/getActionActor';

/** So many may be written at once. More of them have come up together, as after a lost connection. */
const MOST_AT_ONCE = 3;

function whoWrote(entry: ReportAction, report: Report): string {
    const {actorAccountID, delegateAccountID} = entry;
    if (!delegateAccountID) {
        return getDisplayNameForParticipant({accountID: actorAccountID});
    }
    const people = [actorAccountID, delegateAccountID].map(getDetailsOfAccount);
    const {name, capacity} = getActionActor(entry, report, people);
    return capacity ? `${name} ${capacity}` : name;
}

/** Says aloud what others write while their chat is in front, and what the chat asks its reader. */
export function useSpokenEntries(report: Report, entries: readonly ReportAction[], isLoading: boolean) {
    const isFocused = useIsScreenFocused();
    const newest = entries.reduce((latest, {created}) => (created > latest ? created : latest), '');
    const known = useRef({newest, isLoading});

    const follow = useEffectEvent(() => {
        const {current: before} = known;
        known.current = {newest, isLoading};
        if (!isFocused || isLoading || before.isLoading) {
            return;
        }
        const added = entries.filter(({created}) => created > before.newest);
        const heard = added.filter((entry) => isWhisperAction(entry) || !wasActionTakenByCurrentUser(entry));
        if (heard.length > MOST_AT_ONCE) {
            return;
        }
        for (const entry of heard.toSorted((one, other) => (one.created < other.created ? -1 : 1))) {
            announce(`${whoWrote(entry, report)}: ${getActionText(entry, report)}`);
        }
    });
    useEffect(() => follow(), [newest, isLoading]);
}
