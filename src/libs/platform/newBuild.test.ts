/*
 * Takes `reloadUnnoticed` through two refusals and then one success, in a single test with
 * `location.reload` stubbed.
 */
import {expect, it, vi} from 'vitest';
import {holdWindowOpen} from './holdWindowOpen';
import {followTyping, reloadUnnoticed} from './newBuild';

it('loads the window anew once a minute, and never while a write is on its way to the disk or something is typed', async () => {
    const reload = vi.spyOn(window.location, 'reload').mockImplementation(() => {});
    followTyping();
    sessionStorage.clear();

    let finish = () => {};
    const held = holdWindowOpen(new Promise<void>((resolve) => (finish = resolve)));
    expect(reloadUnnoticed()).toBe(false);
    finish();
    await held;

    const field = document.body.appendChild(document.createElement('textarea'));
    field.value = 'Half a thought';
    field.dispatchEvent(new Event('input', {bubbles: true}));
    expect(reloadUnnoticed()).toBe(false);
    // Emptying the field is enough. It still counts as typed in, but a field without text has
    // nothing to lose.
    field.value = '';

    // The first call stores its time, so the second falls within the 60,000 ms interval.
    expect([reloadUnnoticed(), reloadUnnoticed()]).toEqual([true, false]);
    expect(reload).toHaveBeenCalledOnce();
});
