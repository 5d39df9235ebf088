/*
 * Tests useFilesValidation through a small screen: a button starts the check, the dialogs are
 * answered as a user would, and a mock records which files reach the callback. The helper check
 * renders and clicks; confirm closes the dialog in view. The keys and the English texts have to be
 * loaded first, because the tests find dialogs by their wording.
 */
import {fireEvent, screen} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import type {FileObject} from '@src/libs/files/FileUtils';
import {useFilesValidation} from './useFilesValidation';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

const text = (name: string, size = 500) => new File(['x'.repeat(size)], name, {type: 'text/plain'});

/** Starts a check, and gives the names that come through. */
function check(files: File[], isValidatingReceipts = false, folder = -1) {
    // Every hand-over is recorded here, so a test can also see that the callback ran just once.
    const onValidated = vi.fn<(accepted: FileObject[]) => void>();
    // The hook pairs items with files by index, so there is one for each file. With the default of
    // -1 no index matches and nothing is a folder.
    const items = files.map((_, index) => ({webkitGetAsEntry: () => ({isDirectory: index === folder})}) as DataTransferItem);
    function Screen() {
        const {validateFiles, errorModal} = useFilesValidation(onValidated);
        return (
            <>
                <button type="button" onClick={() => validateFiles(files, items, {isValidatingReceipts})}>
                    Check
                </button>
                {errorModal}
            </>
        );
    }
    renderInTheme(
        <LocaleContextProvider>
            <Screen />
        </LocaleContextProvider>,
    );
    fireEvent.click(screen.getByText('Check'));
    // Returns a function rather than names, because the check is asynchronous: waitFor calls it
    // again until the names are there.
    return () => onValidated.mock.calls.map(([accepted]) => accepted.map(({name}) => name));
}

/**
 * Waits for the button, since a dialog appears only after the files have been checked.
 */
const confirm = async () => fireEvent.click(await screen.findByRole('button', {name: 'Got it'}));

test('good files come through at once, in their order', async () => {
    const getNames = check([text('b.txt'), text('a.txt')]);
    // The outer list has one entry for each call of the callback, the inner one the names in that
    // call.
    await vi.waitFor(() => expect(getNames()).toEqual([['b.txt', 'a.txt']]));
});

test('each kind of fault is told once, then the rest goes on', async () => {
    // Four files give three faults but two dialogs: both exe files yield the same error, which is
    // told once, and index 3 is the folder.
    const getNames = check([text('1.exe'), text('a.txt'), text('2.exe'), text('folder')], true, 3);
    expect(await screen.findByText(/^exe files aren't supported/)).toBeTruthy();
    await confirm();
    expect(await screen.findByText(/^Folders can't be uploaded/)).toBeTruthy();
    // Escape cancels the dialog instead of confirming it, and the good file must come through all
    // the same.
    fireEvent.keyDown(document.body, {key: 'Escape'});
    await vi.waitFor(() => expect(getNames()).toEqual([['a.txt']]));
});

test('of too many files the first ones are taken, after a word', async () => {
    // 31 is one more than the 30 expected below. The dialog comes before any file is checked.
    const getNames = check(Array.from({length: 31}, (_, index) => text(`${index}.txt`)));
    expect(await screen.findByText(/^You've chosen too many files/)).toBeTruthy();
    await confirm();
    // Until the callback has run, the first entry is undefined and the expectation fails, so
    // waitFor tries again.
    await vi.waitFor(() => expect(getNames()[0]).toHaveLength(30));
});
