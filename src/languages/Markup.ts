import {escapeText} from '@commonkit/escapeText';

/** HTML that is safe as it stands, and that `translateHTML` therefore does not escape. */
export class Markup {
    constructor(readonly html: string) {}
}

/** Makes markup from a template, whose values are escaped: markup`<strong>${name}</strong>`. */
export function markup(parts: TemplateStringsArray, ...values: ReadonlyArray<string | number | Markup>): Markup {
    return new Markup(
        String.raw({raw: parts}, ...values.map((value) => (value instanceof Markup ? value.html : escapeText(String(value))))),
    );
}
