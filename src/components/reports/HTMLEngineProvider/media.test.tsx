/*
 * Checks pictures, videos and files in comment HTML: what is drawn, what a press does, and which
 * address the opened view gets. Navigation is replaced by a spy, and getOpened reads the query of
 * its last call back into an object. The providers in draw give the media their chat, report 7,
 * and the contexts for playback, volume and full screen.
 */
import {fireEvent, screen} from '@testing-library/react';
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import {fileDownload} from '@src/libs/files/fileDownload';
import Navigation from '@src/libs/Navigation/Navigation';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {FullScreenContextProvider} from '@src/components/providers/FullScreenContextProvider';
import {PlaybackContextProvider, VideoPopoverMenuContextProvider, VolumeContextProvider} from '@src/components/media/VideoPlayerContexts';
import {RenderHTML} from '../RenderHTML';
import {renderInTheme} from '@src/components/providers/renderInTheme';

// The promise never settles, so a download stays under way for the rest of the test. Vitest moves
// this call above the imports, which is why the component gets the replacement too.
vi.mock('@src/libs/files/fileDownload', () => ({fileDownload: vi.fn<() => Promise<void>>(() => new Promise(() => {}))}));

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

const navigate = vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
// Clears the recorded calls but keeps the empty implementation. Without it, the last call and the
// check that nothing was opened could reflect an earlier test.
beforeEach(() => navigate.mockClear());

const draw = (html: string) =>
    renderInTheme(
        <LocaleContextProvider>
            <AttachmentContext value={{type: 'r', reportID: '7'}}>
                <FullScreenContextProvider>
                    <PlaybackContextProvider>
                        <VolumeContextProvider>
                            <VideoPopoverMenuContextProvider>
                                <RenderHTML html={html} />
                            </VideoPopoverMenuContextProvider>
                        </VolumeContextProvider>
                    </PlaybackContextProvider>
                </FullScreenContextProvider>
            </AttachmentContext>
        </LocaleContextProvider>,
    ).container;

/** What the address of the opened view says. */
const getOpened = () => Object.fromEntries(new URL(navigate.mock.lastCall?.[0] ?? '', 'http://x').searchParams);

test('a picture opens among the others of its chat', () => {
    draw(
        '<a href="https://a.example/"><img src="https://x.example/scan.png.320.jpg" alt="Scan" data-tallivo-source="https://x.example/scan" data-attachment-id="5_1"/></a>',
    );
    // Resized pictures have lost what was see-through
    expect(screen.getByAltText<HTMLImageElement>('Scan').src).toBe('https://x.example/scan.png');
    // The button takes its name from the file name, which is also expected in the address below.
    fireEvent.click(screen.getByRole('button', {name: 'View attachment: scan.jpg'}));
    // toEqual lets no further parameter pass. The type and report ID come from the
    // AttachmentContext in draw, the link from the anchor around the picture, and the source from
    // the data attribute and not from src.
    expect(getOpened()).toEqual({
        source: 'https://x.example/scan',
        type: 'r',
        reportID: '7',
        attachmentID: '5_1',
        isAuthTokenRequired: 'true',
        originalFileName: 'scan.jpg',
        attachmentLink: 'https://a.example/',
    });
});

test('a picture may be only a picture, and a dangerous one is only its name', () => {
    draw('<img src="https://x.example/a.png" data-tallivo-preview-modal-disabled="true"/>');
    // Must be asked before the second picture is drawn, since screen looks through the whole
    // document.
    expect(screen.queryByRole('button')).toBeNull();
    expect(draw('<img src="javascript:alert(1)" alt="boo"/>').innerHTML).not.toContain('javascript');
});

test('a video plays in its place, and opens by the address it has', () => {
    // Spied on at the prototype, so it catches the call whichever element makes it, and resolves
    // without playing anything.
    const play = vi.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
    draw('<video href="https://x.example/clip.mp4" data-tallivo-duration="65">clip.mp4</video>');
    // 65 seconds are one minute and five, with the seconds padded to two digits.
    expect(screen.getByText('1:05')).toBeTruthy();
    fireEvent.click(screen.getByRole('button', {name: 'Play: clip.mp4'}));
    expect(play).toHaveBeenCalledOnce();
    // Playing must leave the reader in the chat. Only the press on Expand that follows may
    // navigate.
    expect(navigate).not.toHaveBeenCalled();
    fireEvent.click(screen.getByRole('button', {name: 'Expand'}));
    // toMatchObject leaves room for other parameters, as just the source and the file name matter
    // here.
    expect(getOpened()).toMatchObject({source: 'https://x.example/clip.mp4', originalFileName: 'clip.mp4'});
});

test('a file is saved once for two presses, and not before the service has it', async () => {
    // A blob address stands for a file that the service doesn't have yet. Nothing is checked right
    // after this press, but a download started by it would raise the count at the end to two.
    draw('<a href="blob:1" data-tallivo-source="blob:1">new.pdf</a>');
    fireEvent.click(screen.getByRole('button', {name: 'new.pdf'}));
    draw('<a href="#" data-tallivo-source="https://x.example/chat-attachments/12/a.pdf">a.pdf</a>');
    const row = screen.getByRole('button', {name: 'a.pdf'});
    fireEvent.click(row);
    // The spinner shows that the first press has been taken up. Waiting for it and for the call
    // makes sure that the second press falls into a running download.
    await vi.waitFor(() => expect(row.querySelector('[data-testid="attachment-loading-spinner"]')).toBeTruthy());
    await vi.waitFor(() => expect(fileDownload).toHaveBeenCalled());
    fireEvent.click(row);
    // Gives work queued by the second press a turn to run. Without this pause the count could be
    // read before a second download had begun.
    await new Promise((resolve) => setTimeout(resolve));
    expect(fileDownload).toHaveBeenCalledOnce();
});
