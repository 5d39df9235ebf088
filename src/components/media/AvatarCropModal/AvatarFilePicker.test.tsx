/*
 * Puts AvatarFilePicker into a small page that can open the picker and swap its picture, has a
 * text file refused, then swaps the picture and looks for the message again.
 */
import {screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {useState} from 'react';
import {expect, test} from 'vitest';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {AvatarFilePicker} from './AvatarFilePicker';

test('what was wrong with a file is put away once another picture stands there', async () => {
    function Page() {
        const [picture, setPicture] = useState('first.png');
        return (
            <AvatarFilePicker picture={picture} accessibilityLabel="Picture" onPicked={() => {}}>
                {({openPicker, errorText}) => (
                    <>
                        <button type="button" onClick={openPicker}>
                            Upload
                        </button>
                        <button type="button" onClick={() => setPicture('second.png')}>
                            Preset
                        </button>
                        {errorText}
                    </>
                )}
            </AvatarFilePicker>
        );
    }
    renderWithLayers(<Page />);
    // By default user-event drops files that do not match the accept attribute, and words.txt
    // would not get as far as the check.
    const user = userEvent.setup({applyAccept: false});
    await user.click(await screen.findByText('Upload'));
    await user.upload(screen.getByLabelText('Picture'), new File(['words'], 'words.txt'));
    // The check is asynchronous, so the message has to be waited for before the picture is
    // swapped.
    await screen.findByText(/must be one of the following types/);
    await user.click(screen.getByText('Preset'));
    expect(screen.queryByText(/must be one of the following types/)).toBeNull();
});
