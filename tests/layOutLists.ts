/*
 * Replaces `ResizeObserver` and the `offsetParent` getter of the simulated page, so that lists
 * believe they are laid out. Both go by the same test for a row, its `data-row` attribute.
 */
import {act} from '@testing-library/react';

const ROW_HEIGHT = 40;
const LIST_HEIGHT = 800;

const isRow = (target: Element) => target instanceof HTMLElement && !!target.dataset.row;

/**
 * The simulated page has no sizes, and a list that is nowhere high has no rows. This gives lists and their rows a height;
 * the rows appear a moment after the list, as on a real page.
 */
export function layOutLists() {
    // A list of 800 has room for 20 rows of 40. Everything else measures 0, and `observe` then
    // ignores it.
    const measure = (target: Element) => {
        if (isRow(target)) {
            return ROW_HEIGHT;
        }
        return target.classList.contains('flat-list') ? LIST_HEIGHT : 0;
    };
    window.ResizeObserver = class {
        private readonly targets = new Set<Element>();

        constructor(private readonly callback: ResizeObserverCallback) {}

        observe(target: Element) {
            const height = measure(target);
            if (!height) {
                return;
            }
            this.targets.add(target);
            const contentRect = {
                width: LIST_HEIGHT,
                height,
                x: 0,
                y: 0,
                top: 0,
                left: 0,
                right: LIST_HEIGHT,
                bottom: height,
                toJSON: () => '',
            };
            // The report comes after `observe` has returned. A target dropped in between is no
            // longer in `targets` and gets none.
            queueMicrotask(() => {
                if (this.targets.has(target)) {
                    const size = [{blockSize: height, inlineSize: LIST_HEIGHT}];
                    const entry = {target, contentRect, borderBoxSize: size, contentBoxSize: size, devicePixelContentBoxSize: size};
                    // `act` lets React finish the updates this causes before the test goes on.
                    act(() => this.callback([entry], this));
                }
            });
        }

        unobserve(target: Element) {
            this.targets.delete(target);
        }

        disconnect() {
            this.targets.clear();
        }
    };
    // Taken before the property is redefined, so that elements other than rows still get the
    // former answer.
    const getOffsetParent = Object.getOwnPropertyDescriptor(HTMLElement.prototype, 'offsetParent')?.get;
    Object.defineProperty(HTMLElement.prototype, 'offsetParent', {
        configurable: true,
        get(this: HTMLElement): unknown {
            return isRow(this) ? this.parentElement : getOffsetParent?.call(this);
        },
    });
}
