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
    const start = typed ? StringUtils.normalizeAccents(name).search(new RegExp(Str.escapeForRegExp(typed), 'i')) : -1;
    if (start === -1) {
        return [{text: name, isColored: false}];
    }
    const end = start + prefix.length;
    return [
        {text: name.slice(0, start), isColored: false},
        {text: name.slice(start, end), isColored: true},
        {text: name.slice(end), isColored: false},
    ].filter(({text}) => text);
}
