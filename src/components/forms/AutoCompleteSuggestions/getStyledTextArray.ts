import {Str} from '@commonkit/str';
import {StringUtils} from '@src/libs/text/StringUtils';

interface StyledText {
    text: string;
    /** This part is what was typed. */
    isColored: boolean;
}

/** Marks the typed part inside a name, whatever its case and accents. */
export function getStyledTextArray(name: string, prefix: string): StyledText[] {
    const typed = StringUtils.normalizeAccents(prefix);
    const plain = StringUtils.normalizeAccents(name);
    const place = typed ? plain.search(new RegExp(Str.escapeForRegExp(typed), 'i')) : -1;
    if (place === -1) {
        return [{text: name, isColored: false}];
    }
    // Korean and some Japanese letters stand there in pieces
    const start = plain.slice(0, place).normalize('NFC').length;
    const end = start + prefix.length;
    return [
        {text: name.slice(0, start), isColored: false},
        {text: name.slice(start, end), isColored: true},
        {text: name.slice(end), isColored: false},
    ].filter(({text}) => text);
}
