import CONST from '@src/constants/CONST';

const {
    BIG_SCREEN_SUGGESTION_WIDTH,
    MAX_AMOUNT_OF_VISIBLE_SUGGESTIONS_IN_CONTAINER,
    SMALL_CONTAINER_HEIGHT_FACTOR,
    SUGGESTER_INNER_PADDING,
    SUGGESTER_PADDING,
    SUGGESTION_BOX_MAX_SAFE_DISTANCE,
    SUGGESTION_ROW_HEIGHT,
} = CONST.AUTO_COMPLETE_SUGGESTER;

/** What lies around the rows. */
const FRAME = 2 * SUGGESTER_INNER_PADDING;

function measureHeightOfSuggestionRows(count: number, isLarge: boolean): number {
    return (
        Math.min(count, isLarge ? MAX_AMOUNT_OF_VISIBLE_SUGGESTIONS_IN_CONTAINER : SMALL_CONTAINER_HEIGHT_FACTOR) * SUGGESTION_ROW_HEIGHT
    );
}

export interface PlacementInput {
    window: {width: number; height: number};
    /** The composer, in the window. */
    composer: {x: number; y: number; width: number; height: number};
    /** The sign that opened the list, in the window. */
    sign: {left: number; top: number; bottom: number};
    count: number;
    isNarrow: boolean;
}

export interface Placement {
    left: number;
    bottom: number;
    width: number;
    /** Of the rows. */
    height: number;
}

/** Puts the list over the line that is written, smaller where there is little room, and below it where there is none. */
export function placeSuggestions({window, composer, sign, count, isNarrow}: PlacementInput): Placement {
    const width = isNarrow ? composer.width : BIG_SCREEN_SUGGESTION_WIDTH;
    const left = isNarrow ? composer.x : Math.max(0, Math.min(sign.left, window.width - width));
    const composerEnd = composer.y + composer.height;
    // Beside the first and the last line the list keeps clear of the composer's frame
    const top = sign.top - composer.y < SUGGESTION_ROW_HEIGHT ? composer.y : sign.top;
    const end = composerEnd - sign.bottom < SUGGESTION_ROW_HEIGHT ? composerEnd : sign.bottom;
    const fits = (height: number) => top >= height + FRAME + SUGGESTER_PADDING + SUGGESTION_BOX_MAX_SAFE_DISTANCE;
    const large = measureHeightOfSuggestionRows(count, true);
    const small = measureHeightOfSuggestionRows(count, false);
    if (fits(small)) {
        return {left, width, height: fits(large) ? large : small, bottom: window.height - top + SUGGESTER_PADDING};
    }
    return {left, width, height: large, bottom: window.height - end - SUGGESTER_PADDING - large - FRAME};
}
