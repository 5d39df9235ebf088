/*
 * Renders `Image` in an `Activity` that goes from hidden to visible and back, and counts the calls
 * of `onLoad`.
 */
import {render} from '@testing-library/react';
import {Activity} from 'react';
import {expect, test, vi} from 'vitest';
import {Image} from './Image';

test('what came while its screen was made in the background is heard once that is shown, and not at each return', () => {
    // A browser that has the picture says so whenever it is asked for
    vi.spyOn(HTMLImageElement.prototype, 'complete', 'get').mockReturnValue(true);
    // Assigning `src` fires `load` at once, so the expectations needn't wait.
    vi.spyOn(HTMLImageElement.prototype, 'src', 'set').mockImplementation(function say(this: HTMLImageElement) {
        this.dispatchEvent(new Event('load'));
    });
    const onLoad = vi.fn<() => void>();
    const screen = (mode: 'hidden' | 'visible') => (
        <Activity mode={mode}>
            <Image source="/logo.svg" onLoad={onLoad} />
        </Activity>
    );
    const {rerender} = render(screen('hidden'));
    expect(onLoad).not.toHaveBeenCalled();
    // The first `visible` brings the count to one; the two steps after it must leave it there.
    for (const mode of ['visible', 'hidden', 'visible'] as const) {
        rerender(screen(mode));
        expect(onLoad).toHaveBeenCalledOnce();
    }
});
