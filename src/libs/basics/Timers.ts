const timers = new Set<number>();

/** Timers that must not outlive the session of a user. */
export const Timers = {
    /** Written around the call that starts the timer, whose ID it gives back. */
    register(timerID: number): number {
        timers.add(timerID);
        return timerID;
    },

    clearAll() {
        // Timeouts and intervals share their IDs, so this ends both.
        timers.forEach((timerID) => window.clearTimeout(timerID));
        timers.clear();
    },
};
