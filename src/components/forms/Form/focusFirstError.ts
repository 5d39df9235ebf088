import type {ScrollViewHandle} from '@src/components/controls/ScrollView';
import {translateIfKey} from '@src/libs/formats/Localize';
import {announce} from '@src/libs/platform/announce';
import type {ErrorTexts} from './FormFields';
import type {FormControl} from './types';

const DISTANCE_FROM_TOP = 10;
const FOCUSABLE = 'input, textarea, button, a[href], [tabindex="0"]';

function getElement(control: FormControl) {
    return control instanceof HTMLElement ? control : (control.getElement?.() ?? null);
}

/**
 * Gives the focus to the first input that has an error, near the top of its scrolling area if one is given. A screen reader says the error as
 * the input's description; whoever is there already is told.
 */
export function focusFirstError(
    inputRefs: ReadonlyMap<string, FormControl | null>,
    errors: ErrorTexts,
    scrollView?: ScrollViewHandle | null,
) {
    const [inputID, control] = [...inputRefs].find(([name, ref]) => !!ref && !!errors[name]) ?? [Object.keys(errors)[0] ?? ''];
    const element = control ? getElement(control) : null;
    const area = scrollView?.getElement();
    if (element && area) {
        const distance = element.getBoundingClientRect().top - area.getBoundingClientRect().top;
        scrollView?.scrollTo({y: area.scrollTop + distance - DISTANCE_FROM_TOP, animated: false});
    }
    // A group of choices takes the focus at its first one
    const target = element && !element.matches(FOCUSABLE) ? (element.querySelector<HTMLElement>(FOCUSABLE) ?? element) : control;
    const focused = document.activeElement;
    target?.focus?.();
    if (document.activeElement === focused) {
        announce(translateIfKey(errors[inputID] ?? ''));
    }
}
