import {act} from '@testing-library/react';
import {createRef} from 'react';
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {fileDownload} from '@src/libs/files/fileDownload';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {QRShareWithDownload} from '.';
import type {QRShareWithDownloadHandle} from '.';

vi.mock('@src/libs/files/fileDownload', () => ({fileDownload: vi.fn<typeof fileDownload>()}));
vi.mock('@src/libs/files/drawQRPicture', () => ({drawQRPicture: () => Promise.resolve('data:image/png;base64,')}));

// A missing title falls back to a default name, while an empty one stays empty. In the last case
// the leading dots go, and each slash and the line break become an underscore.
test.each([
    [undefined, 'QRCode-ShareCode.png'],
    ['', '-ShareCode.png'],
    ['../../Ilse/Brandt\n', '_.._Ilse_Brandt_-ShareCode.png'],
])('the code of %j is saved as %s', async (title, fileName) => {
    const card = createRef<QRShareWithDownloadHandle>();
    renderWithLayers(<QRShareWithDownload ref={card} url="https://example.com" title={title} />);
    await vi.waitFor(() => expect(card.current).not.toBeNull());
    await card.current?.download();
    expect(fileDownload).toHaveBeenLastCalledWith('data:image/png;base64,', fileName);
});

test('a picture that would have to be fetched is left out offline', async () => {
    const {container} = renderWithLayers(<QRShareWithDownload url="https://example.com" logo="https://example.com/ilse.png" />);
    // The picture must be seen first, or its absence later would prove nothing.
    await vi.waitFor(() => expect(container.querySelector('img')).not.toBeNull());
    await act(() => Lodex.set(LODEXKEYS.NETWORK, {isOffline: true, networkStatus: 'offline'}));
    expect(container.querySelector('img')).toBeNull();
});
