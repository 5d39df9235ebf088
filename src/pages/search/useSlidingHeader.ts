import {useRef} from 'react';
import type {ListScrollEvent} from '@src/components/lists/FlatList';

const TOO_CLOSE_TO_TOP_DISTANCE = 10;
const TOO_CLOSE_TO_BOTTOM_DISTANCE = 10;
const ANIMATION_DURATION_IN_MS = 300;

/** Lets a header slide away while its list scrolls down, and come back as soon as it scrolls up. */
export function useSlidingHeader() {
    const header = useRef<HTMLDivElement>(null);
    const last = useRef({offset: 0, hidden: 0, viewportSize: 0});
    const hide = (hidden: number) => {
        last.current.hidden = hidden;
        header.current?.style.setProperty('transition', hidden ? 'none' : `margin-top ${ANIMATION_DURATION_IN_MS}ms`);
        header.current?.style.setProperty('margin-top', `${-hidden}px`);
    };
    const followScroll = ({offset, contentSize, viewportSize}: ListScrollEvent) => {
        const distance = offset - last.current.offset;
        // To keep a row at its foot, a list moves by the room that the header leaves or takes, which is no wish to see or to lose it
        const growth = viewportSize - last.current.viewportSize;
        Object.assign(last.current, {offset, viewportSize});
        if (
            window.innerHeight > contentSize ||
            offset <= 0 ||
            (distance < 0 && growth <= 0 && offset + viewportSize < contentSize - TOO_CLOSE_TO_BOTTOM_DISTANCE)
        ) {
            hide(0);
        } else if (distance > 0 && growth >= 0 && offset > TOO_CLOSE_TO_TOP_DISTANCE) {
            hide(Math.min(last.current.hidden + distance, header.current?.offsetHeight ?? 0));
        }
    };
    return {header, followScroll, showHeader: () => hide(0)};
}
