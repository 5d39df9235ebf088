/*
 * Checks that a failed logo is replaced by the plain card and that the failure doesn't carry over
 * to a different address.
 */
import {fireEvent} from '@testing-library/react';
import {expect, test} from 'vitest';
import {useState} from 'react';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {ThemeIllustrationsProvider} from '@src/components/providers/ThemeIllustrationsProvider';
import {PlaidCardFeedIcon} from './PlaidCardFeedIcon';

/**
 * Keeps the same icon mounted while its address changes, so the state left by the first logo is
 * still there when the second is asked for.
 */
function TwoBanks() {
    const [url, setUrl] = useState('/one.svg');
    return (
        <button type="button" aria-label="Next bank" onClick={() => setUrl('/other.svg')}>
            <PlaidCardFeedIcon plaidUrl={url} />
        </button>
    );
}

test('a logo that fails gives way to a plain card, until another is asked for', () => {
    const {container, getByRole} = renderInTheme(
        <ThemeIllustrationsProvider>
            <TwoBanks />
        </ThemeIllustrationsProvider>,
    );
    const getLogo = (url: string) => container.querySelector(`img[src="${url}"]`);
    // The failure is fired by hand on the image, so the test depends on no real load.
    fireEvent.error(getLogo('/one.svg') ?? container);
    expect(getLogo('/one.svg')).toBeNull();
    fireEvent.click(getByRole('button'));
    expect(getLogo('/other.svg')).not.toBeNull();
});
