import type {ScrollViewHandle} from '@src/components/controls/ScrollView';
import type {FormControl} from './types';

const DISTANCE_FROM_TOP = 10;
const FOCUSABLE = 'input, textarea, button, a[href], [tabindex="0"]';

function getElement(control: FormControl) {
    return control instanceof HTMLElement ? control : (control.getElement?.() ?? null);
}

/** Brings the first input that has an error into view and gives it the focus. */
export function focusFirstError(
    inputRefs: ReadonlyMap<string, FormControl | null>,
    errors: Readonly<Partial<Record<string, unknown>>>,
    scrollView: ScrollViewHandle | null,
) {
    const control = [...inputRefs].find(([inputID, ref]) => !!ref && !!errors[inputID])?.[1];
    if (!control) {
        return;
    }
    const element = getElement(control);
    const area = scrollView?.getElement();
    if (element && area) {
        const distance = element.getBoundingClientRect().top - area.getBoundingClientRect().top;
        scrollView?.scrollTo({y: area.scrollTop + distance - DISTANCE_FROM_TOP, animated: false});
    }
    // A group of choices takes the focus at its first one
    const target = element && !element.matches(FOCUSABLE) ? (element.querySelector<HTMLElement>(FOCUSABLE) ?? element) : control;
    target.focus?.();
}
