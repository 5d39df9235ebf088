/*
 * Follows an error message through the picker: a rejected file brings it up, a picture arriving
 * from elsewhere leaves it standing, and removing the picture clears it.
 */
import {screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {useState} from 'react';
import {expect, test} from 'vitest';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {ChatAvatarPicker} from './ChatAvatarPicker';

test('what was wrong with a file is said until the picture is removed, also when the one before it arrives meanwhile', async () => {
    // The page owns the source, as a real caller does, so both the picker and the extra button can
    // change it.
    function Page() {
        const [source, setSource] = useState<string>();
        return (
            <>
                <ChatAvatarPicker source={source} groupName="Team" reportID="1" onChange={(file) => setSource(file?.name)} />
                <button type="button" onClick={() => setSource('/files/team.png')}>
                    Arrive
                </button>
            </>
        );
    }
    renderWithLayers(<Page />);
    // By default user-event drops files that the input's accept attribute rules out, and the text
    // file would never reach the picker's own check.
    const user = userEvent.setup({applyAccept: false});
    await user.click(await screen.findByRole('button', {name: 'Upload photo'}));
    await user.upload(screen.getByLabelText('Upload photo', {selector: 'input'}), new File(['words'], 'words.txt'));
    await screen.findByText(/must be one of the following types/);
    // The arriving source also brings up the remove button that is pressed next.
    await user.click(screen.getByText('Arrive'));
    // getByText throws when nothing matches, so this line is a check in itself.
    screen.getByText(/must be one of the following types/);
    await user.click(screen.getByRole('button', {name: 'Remove photo'}));
    expect(screen.queryByText(/must be one of the following types/)).toBeNull();
});
