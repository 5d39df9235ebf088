/*
 * Follows the text store from a visitor's start to texts beyond the visitor sections.
 */
import {expect, it, vi} from 'vitest';
import {IntlStore} from './IntlStore';
import {translate} from './translate';

it('a visitor gets the texts of the first pages, and all others as soon as one of them is missing', async () => {
    const onChange = vi.fn<() => void>();
    IntlStore.onLocaleChange(onChange);
    IntlStore.startForVisitors();
    await IntlStore.load('en');
    expect(translate('en', 'common.save')).toBe('Save');

    const ask = () => translate('en', 'statusPage.untilTime', {time: '6:00 PM'});
    // Asking for a text outside the visitor sections first gives an empty string and sets off the
    // load that the second onChange call reports.
    expect(ask()).toBe('');
    await vi.waitFor(() => expect(onChange).toHaveBeenCalledTimes(2));
    expect(ask()).toBe('Until 6:00 PM');
    expect(() => translate('en', 'noSuchText' as 'common.save')).toThrow('noSuchText was not found');
});
