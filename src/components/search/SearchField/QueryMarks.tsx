/*
 * Paints a background behind each person's filter by laying out a transparent copy of the text.
 * The parser gives ranges, those whose key takes a user are kept, and the text is cut into plain
 * and marked pieces from one range to the next. An effect keeps the copy's horizontal scroll equal
 * to that of the input.
 */
import {useEffect, useRef} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {parse} from '@src/libs/SearchParser/autocompleteParser';
import {FontUtils, toCSS, variables} from '@src/styles';

/** Lies under the text of the search field and marks the people in it. It scrolls along with a text that is too long. */
export function QueryMarks({text, input}: {text: string; input: RefObject<HTMLElement | null>}) {
    const theme = useTheme();
    const marks = useRef<HTMLDivElement>(null);
    useEffect(() => {
        const field = input.current;
        const follow = () => {
            if (marks.current && field) {
                marks.current.scrollLeft = field.scrollLeft;
            }
        };
        // A new text runs the effect again, and this call copies the position at once instead of
        // waiting for the next scroll event.
        follow();
        field?.addEventListener('scroll', follow);
        return () => field?.removeEventListener('scroll', follow);
    }, [input, text]);

    const people = parse(text).ranges.filter(({key}) => CONST.USER_VALUED_FILTER_KEYS.includes(key));
    // Without people this is undefined and the layer stays empty, as nothing needs a place to be
    // held for it.
    const last = people.at(-1);
    return (
        <div
            ref={marks}
            aria-hidden
            dir="auto"
            style={toCSS([
                FontUtils.fontFamily.platform.TLV_NEUE,
                {
                    position: 'absolute',
                    inset: 0,
                    overflow: 'hidden',
                    textAlign: 'left',
                    whiteSpace: 'pre',
                    color: 'transparent',
                    fontSize: variables.fontSizeNormal,
                    lineHeight: `${variables.lineHeightNormal}px`,
                },
            ])}
        >
            {people.map(({key, start, length}, index) => {
                // Looks backwards from the value for its key, so that the mark covers both. In
                // "type:chat from:ada" a range with key "from", start 15 and length 3 finds the
                // key at 10, and the mark runs from 10 to 18.
                const previous = people[index - 1];
                // The name may be typed in capitals, and what follows it may begin alike
                const from = text.toLowerCase().lastIndexOf(key, start - 1);
                // In "from:ada,bob" both values find the key at 0. Math.max starts the second
                // piece where the first ended, at 8, so ",bob" is marked and no letter is written
                // twice, which would push all later marks aside.
                return (
                    <span key={start}>
                        {text.slice(
                            previous ? previous.start + previous.length : 0,
                            Math.max(from, previous ? previous.start + previous.length : 0),
                        )}
                        <mark
                            style={{
                                color: 'transparent',
                                backgroundColor: theme.mentionBG,
                                borderRadius: variables.componentBorderRadiusSmall,
                            }}
                        >
                            {text.slice(Math.max(from, previous ? previous.start + previous.length : 0), start + length)}
                        </mark>
                    </span>
                );
            })}
            {/* What follows them counts too where the text scrolls or runs from right to left */}
            {last && text.slice(last.start + last.length)}
        </div>
    );
}
