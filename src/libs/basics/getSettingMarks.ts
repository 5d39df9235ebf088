import type {Errors, PendingAction} from '@src/types/lodex/OfflineFeedback';

interface MarkedRecord {
    pendingFields?: Readonly<Partial<Record<string, PendingAction | null>>> | null;
    errorFields?: Readonly<Partial<Record<string, Errors | null>>> | null;
}

/** What a row shows of the settings behind it: the first pending mark, and the latest error. */
export function getSettingMarks(record: MarkedRecord | null | undefined, ...keys: string[]) {
    const latest = keys
        .flatMap((key) => Object.entries(record?.errorFields?.[key] ?? {}))
        .filter(([, error]) => !!error)
        .toSorted(([one], [other]) => Number(one) - Number(other))
        .slice(-1);
    const errors: Errors | undefined = latest.length > 0 ? Object.fromEntries(latest) : undefined;
    return {pendingAction: keys.map((key) => record?.pendingFields?.[key]).find(Boolean), errors};
}
