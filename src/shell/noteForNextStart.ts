import Log from '@src/libs/diagnostics/Log';

/** Notes what a window begins with before the store is open. Without it the next one only changes its looks once the store has opened. */
export function noteForNextStart(name: string, value: string) {
    try {
        localStorage.setItem(name, value);
    } catch (error) {
        Log.hmmm('[Client] No room for what the next start begins with', {name, error});
    }
}
