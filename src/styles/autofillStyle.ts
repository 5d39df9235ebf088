/**
 * Writes one rule for autofilled fields into a style element that later calls find by its id and
 * refill.
 */
const STYLE_ID = 'autofill-input';

const FIELDS = ['input', 'textarea', 'select'];
const MARKS = ['[chrome-autofilled]', ':-webkit-autofill'];
const STATES = ['', ':hover', ':focus'];

/**
 * 2 marks, 3 fields and 3 states give 18 selectors, such as `input:-webkit-autofill:hover`.
 */
const selectors = MARKS.flatMap((mark) => FIELDS.flatMap((field) => STATES.map((state) => `${field}${mark}${state}`)));

/** Keeps fields that the browser filled in the colours of the theme. */
export function updateAutofillStyle(color: string) {
    let style = document.getElementById(STYLE_ID);
    if (!style) {
        style = document.createElement('style');
        style.id = STYLE_ID;
        document.head.append(style);
    }
    style.textContent = `${selectors.join(', ')} {
    -webkit-background-clip: text;
    -webkit-text-fill-color: ${color};
    caret-color: ${color};
}`;
}
