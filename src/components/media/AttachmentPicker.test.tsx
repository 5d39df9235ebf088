/*
 * Takes one picker through opening, choosing, opening again and cancelling. The steps share its
 * state, so their order matters.
 */
import {fireEvent, screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {expect, test, vi} from 'vitest';
import type {FileObject} from '@src/libs/files/FileUtils';
import {AttachmentPicker} from './AttachmentPicker';
import {renderInTheme} from '@src/components/providers/renderInTheme';

test('files come with an address, a second press waits for the first, and a dialog that is left says so', async () => {
    const onPicked = vi.fn<(files: FileObject[]) => void>();
    const onCanceled = vi.fn<() => void>();
    renderInTheme(
        <AttachmentPicker acceptedFileTypes={['pdf', 'msword']} accessibilityLabel="File">
            {({openPicker}) => (
                <button type="button" onClick={() => openPicker({onPicked, onCanceled})}>
                    Choose
                </button>
            )}
        </AttachmentPicker>,
    );
    const input = screen.getByLabelText<HTMLInputElement>('File');
    // "pdf" has no entry among the media types and becomes an extension, while "msword" is
    // replaced by its media type.
    expect(input.accept).toBe('.pdf,application/msword');
    const open = vi.spyOn(input, 'click');
    const button = screen.getByText('Choose');
    fireEvent.click(button);
    fireEvent.click(button);
    // The first press still waits for its files, so the second never reaches the input.
    expect(open).toHaveBeenCalledOnce();

    await userEvent.upload(input, new File(['a'], 'a.pdf'));
    expect(onPicked.mock.lastCall?.[0]).toMatchObject([{name: 'a.pdf', uri: expect.stringMatching(/^blob:/) as string}]);

    // The upload ended the first request, so this press registers its callbacks anew. Without it
    // the cancel event would find nobody to tell.
    fireEvent.click(button);
    fireEvent(input, new Event('cancel'));
    expect(onCanceled).toHaveBeenCalledOnce();
    // Still the one call from the upload: cancelling hands over no files.
    expect(onPicked).toHaveBeenCalledOnce();
});
