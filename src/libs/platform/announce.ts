import {translateLocal} from '@src/libs/formats/Localize';

/** As long as screen readers may take to get to a text. */
const LIFETIME = 10_000;
/** By then the focus has left a pane that closes. What it meets there would cut short what is being said. */
const CLOSING_TIME = 500;

let region: HTMLElement | null = null;

/** Where announcements are written. It is there before them, since screen readers miss a text that comes together with its region. */
export function hostAnnouncements(element: HTMLElement | null) {
    region = element;
}

/** Lets a screen reader say what otherwise only the eye is told, as soon as it has finished its sentence. */
export function announce(text: string) {
    if (!region) {
        return;
    }
    const line = document.createElement('p');
    line.textContent = text;
    region.append(line);
    window.setTimeout(() => line.remove(), LIFETIME);
}

/** For flows that end by closing their pane. To the eye that says enough. */
export const announceDone = () => setTimeout(() => announce(translateLocal('common.done')), CLOSING_TIME);
