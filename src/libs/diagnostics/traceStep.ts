import Log from './Log';

type Facts = Record<string, unknown>;

export type Note = (message: string, facts?: Facts) => void;

/** Logs the start, the notes and the failure of a step of the search field under one ID, so that a frozen field can be traced. */
export function traceStep<Result>(name: string, facts: Facts, run: (note: Note) => Result): Result {
    const start = Date.now();
    const actionId = `${name.toLowerCase().replaceAll(' ', '_')}_${start}_${Math.random().toString(36).slice(2, 9)}`;
    const stamp = () => ({actionId, duration: Date.now() - start, timestamp: Date.now()});
    const note: Note = (message, more) => Log.info(`[CMD_K_DEBUG] ${message}`, false, {...stamp(), ...more});
    note(`${name} started`, facts);
    try {
        return run(note);
    } catch (error) {
        Log.alert(`[CMD_K_FREEZE] ${name} failed`, {...stamp(), ...facts, error: String(error)});
        throw error;
    }
}
