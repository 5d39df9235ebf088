const LONG_PRESS_DELAY = 500;

/** Tells a long press from a short one. */
export class LongPress {
    private timer: number | undefined;

    private wasLong = false;

    begin(act: (() => void) | undefined) {
        this.wasLong = false;
        if (act) {
            this.timer = window.setTimeout(() => {
                this.wasLong = true;
                act();
            }, LONG_PRESS_DELAY);
        }
    }

    end() {
        window.clearTimeout(this.timer);
    }

    /** Whether a click is only the end of a long press, which has done its work already. */
    takesClick(): boolean {
        const {wasLong} = this;
        this.wasLong = false;
        return wasLong;
    }
}
