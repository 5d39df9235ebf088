import {foldText} from '@commonkit/foldText';

interface StyledText {
    text: string;
    /** This part is what was typed. */
    isColored: boolean;
}

/** Marks the typed part inside a name, whatever its case and accents. */
export function getStyledTextArray(name: string, prefix: string): StyledText[] {
    const typed = foldText(prefix);
    const letters = Array.from(name.normalize('NFC'));
    const folded = letters.map(foldText);
    const place = typed ? folded.join('').indexOf(typed) : -1;
    if (place === -1) {
        return [{text: name, isColored: false}];
    }
    // "ß" and Korean letters have become several
    const origins = folded.flatMap((pieces, index) => Array.from({length: pieces.length}, () => index));
    const start = origins[place] ?? 0;
    const end = (origins[place + typed.length - 1] ?? start) + 1;
    return [
        {text: letters.slice(0, start).join(''), isColored: false},
        {text: letters.slice(start, end).join(''), isColored: true},
        {text: letters.slice(end).join(''), isColored: false},
    ].filter(({text}) => text);
}
