const CONTROLS = 'input, textarea, button, a[href], [tabindex="0"]';

/** Those that can be reached; without what lies in others, as the buttons of a message do. */
const findControls = (area: Element) =>
    [...area.querySelectorAll<HTMLElement>(CONTROLS)].filter((control) => {
        const outer = control.parentElement?.closest(CONTROLS);
        return (!outer || outer.contains(area)) && control.checkVisibility({visibilityProperty: true}) && !control.closest('[inert]');
    });

/** Where a control stands that has the focus. The place outlives the control. */
export class FocusPlace {
    /** Whether the user works by keyboard; a field counts as that too. */
    isByKey: boolean;
    /** Whether the control only has the focus because another one has gone, and nobody has pressed it. What comes next may take it. */
    isStandIn = false;
    private readonly frame: Element | null;
    private readonly range = document.createRange();

    constructor(readonly control: HTMLElement | SVGElement) {
        this.isByKey = control.matches(':focus-visible');
        this.frame = control.closest('[data-screen], [data-focus-trap]');
        this.range.setStartBefore(control);
    }

    /** The place of what has the focus at this moment. */
    static read(): FocusPlace | null {
        const focused = document.activeElement;
        const isControl = focused instanceof HTMLElement || focused instanceof SVGElement;
        return isControl && focused !== document.body ? new FocusPlace(focused) : null;
    }

    isGone() {
        return !this.control.isConnected;
    }

    private findNearby(): HTMLElement | undefined {
        for (let area: Node | null = this.range.startContainer; area && this.frame?.contains(area); area = area.parentNode) {
            const controls = area instanceof Element ? findControls(area) : [];
            const nearest = controls.find((control) => this.range.comparePoint(control, 0) > 0) ?? controls.at(-1);
            if (nearest) {
                return nearest;
            }
            if (area instanceof HTMLElement && area.matches(CONTROLS)) {
                return area;
            }
        }
        return undefined;
    }

    /** The control. If it has gone, whoever works by keyboard goes on with what stands nearest to its place. */
    find() {
        if (!this.isGone()) {
            return this.control;
        }
        return this.isByKey ? this.findNearby() : undefined;
    }
}
