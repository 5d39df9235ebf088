import {translateLocal} from '@src/libs/formats/Localize';

/** As long as screen readers may take to get to a text. */
const LIFETIME = 10_000;
/** By then the focus is where it goes when a page or pane opens or closes. */
const ARRIVAL_TIME = 500;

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

/** For what belongs to a page or pane that opens or closes: what the focus meets at its new place would cut it short. */
export const announceOnArrival = (text: string) => setTimeout(() => announce(text), ARRIVAL_TIME);

let confirmation: ReturnType<typeof setTimeout> | undefined;

/** For flows that end by closing their pane. To the eye that says enough. */
export function announceDone() {
    confirmation = announceOnArrival(translateLocal('common.done'));
}

/** What has been refused by then isn't done, and its error is what was to be heard. */
export const withdrawDone = () => clearTimeout(confirmation);
