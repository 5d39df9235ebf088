/** The wait before a label shows. Remembers whether it was broken off. */
export class ShowDelay {
    private timer: ReturnType<typeof setTimeout> | undefined;

    private wasBrokenOff = false;

    start(callback: () => void, delay: number) {
        this.timer = setTimeout(() => {
            this.timer = undefined;
            this.wasBrokenOff = false;
            callback();
        }, delay);
    }

    stop() {
        this.wasBrokenOff ||= this.timer !== undefined;
        clearTimeout(this.timer);
        this.timer = undefined;
    }

    /** Tells it once. */
    takeBrokenOff() {
        const result = this.wasBrokenOff;
        this.wasBrokenOff = false;
        return result;
    }
}
