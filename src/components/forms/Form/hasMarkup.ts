import CONST from '@src/constants/CONST';

/** Whether a value holds tags. Arrows and the like only look like some. */
export function hasMarkup(value: unknown, isStrict: boolean): boolean {
    if (typeof value !== 'string' || !value.includes('<')) {
        return false;
    }
    const tags = isStrict ? CONST.STRICT_VALIDATE_FOR_HTML_TAG_REGEX : CONST.VALIDATE_FOR_HTML_TAG_REGEX;
    const found = [...(value.match(tags) ?? []), ...(value.match(CONST.VALIDATE_FOR_LEADING_SPACES_HTML_TAG_REGEX) ?? [])];
    return found.some((tag) => !CONST.WHITELISTED_TAGS.some((allowed) => allowed.exec(tag)?.[0] === tag));
}
