import {PubSub} from '@commonkit/PubSub';
import CONST from '@src/constants/CONST';

const REST = 250;

/** Tells the client when a list starts scrolling and when it has come to rest, so that hover effects can pause. */
export class ScrollingSignal {
    private timer: number | undefined;

    scroll(): void {
        if (this.timer === undefined) {
            PubSub.publish(CONST.EVENTS.SCROLLING, true);
        }
        window.clearTimeout(this.timer);
        this.timer = window.setTimeout(() => this.end(), REST);
    }

    /** Also for a list that goes away: whoever waits for the end would wait for ever. */
    end(): void {
        if (this.timer === undefined) {
            return;
        }
        window.clearTimeout(this.timer);
        this.timer = undefined;
        PubSub.publish(CONST.EVENTS.SCROLLING, false);
    }
}
