/*
 * Loses a picture while offline and expects a new element for it once the connection is back.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LinkPreviewer} from './LinkPreviewer';

test('a picture that was lost with the connection loads again', async () => {
    Lodex.init({keys: LODEXKEYS});
    const image = {url: 'https://a.co/pier.png', type: 'image/png', width: 300, height: 150};
    renderInTheme(<LinkPreviewer linkMetadata={[{url: 'https://a.co', image}]} />);
    const lost = screen.getByRole('presentation');
    await act(() => Lodex.merge(LODEXKEYS.NETWORK, {isOffline: true}));
    fireEvent.error(lost);
    await act(() => Lodex.merge(LODEXKEYS.NETWORK, {isOffline: false}));
    // Compares elements, not addresses: the source is still the same, so a different element is
    // what shows that the picture was mounted anew.
    expect(screen.getByRole('presentation')).not.toBe(lost);
});
