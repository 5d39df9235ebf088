/*
 * Draws the page and the in-page block that ask for a magic code, with the real store and the
 * English texts, and notes in one shared list which operations they call. The tests compare that
 * whole list, so a call too many or in the wrong order fails just as a missing one does. What the
 * store says about a code already sent is set before drawing, because the page decides by it and
 * the block does not.
 */
import {act, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type {ReactNode} from 'react';
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {ValidateCodeActionContent, ValidateCodeActionForm} from '.';

const calls: string[] = [];
/**
 * The value is written as JSON after the name: log('submit')('123456') adds 'submit "123456"',
 * while log('send')() adds plain 'send'.
 */
const log = (name: string) => (value?: unknown) => {
    calls.push(value === undefined ? name : `${name} ${JSON.stringify(value)}`);
};
const operations = {handleSubmitForm: log('submit'), sendValidateCode: log('send'), clearError: log('clear')};
const page = {...operations, title: 'Add a phone', descriptionPrimary: 'Enter the code', validateCodeActionErrorField: 'addedLogin'};

const show = (children: ReactNode) => renderInTheme(<LocaleContextProvider>{children}</LocaleContextProvider>);

// The locale provider draws nothing until a language is in use. With the texts loaded here, a test
// may look at the block straight after show, without waiting.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
beforeEach(async () => {
    // Emptied in place, since the functions made by log go on writing to this same array.
    calls.length = 0;
    await Lodex.set(LODEXKEYS.VALIDATE_ACTION_CODE, null);
});

test('a page sends a code unless one is on its way, and clears up before it closes', async () => {
    const {unmount} = show(<ValidateCodeActionContent {...page} onClose={log('close')} />);
    // The page holds back until the stored record has loaded, so the call may come after the first
    // drawing.
    await waitFor(() => expect(calls).toEqual(['send']));
    await userEvent.click(screen.getByRole('button', {name: 'Back'}));
    // The error is cleared first, as closing may take the page away.
    expect(calls).toEqual(['send', 'clear', 'close']);
    unmount();

    await Lodex.merge(LODEXKEYS.VALIDATE_ACTION_CODE, {validateCodeSent: true});
    // Drops what the first visit left, so that the empty list below speaks for the second visit
    // alone.
    calls.length = 0;
    show(<ValidateCodeActionContent {...page} />);
    expect(await screen.findByText('Enter the code')).toBeTruthy();
    expect(calls).toEqual([]);
});

test('a block in a page always sends a fresh code, and clears up when it goes', async () => {
    await Lodex.merge(LODEXKEYS.VALIDATE_ACTION_CODE, {validateCodeSent: true});
    const {unmount} = show(<ValidateCodeActionForm {...operations} descriptionPrimary="Enter the code" />);
    // The stored validateCodeSent makes no difference here: the block sends without looking at it,
    // and needs no waitFor.
    expect(calls).toEqual(['send']);
    unmount();
    expect(calls).toEqual(['send', 'clear']);
    show(<ValidateCodeActionForm {...operations} descriptionPrimary="Enter the code" shouldSkipInitialValidation />);
    // The list has not grown: with the flag set, opening calls nothing.
    expect(calls).toEqual(['send', 'clear']);
});

test('a complete code goes off once; a refused one says why, and another can be had at once', async () => {
    const {rerender, unmount} = show(<ValidateCodeActionContent {...page} />);
    const confirm = await screen.findByRole('button', {name: 'Confirm'});
    // Confirming an empty field brings the hint and no submit, and the link for a new code is not
    // there yet.
    await userEvent.click(confirm);
    expect(screen.getByText('Please enter your magic code')).toBeTruthy();
    expect(screen.queryByRole('link', {name: 'Request a new code'})).toBeNull();
    calls.length = 0;

    // The last digit completes the code and Enter confirms it, yet just one submit may come of the
    // two.
    await userEvent.type(screen.getByRole('textbox'), '123456{Enter}');
    expect(calls).toEqual(['submit "123456"']);

    const refused = <ValidateCodeActionContent {...page} validateError={{1: 'validateCodeForm.error.incorrectMagicCode'}} />;
    // A whole new element is passed, so the locale provider has to be repeated for the page to
    // keep its place in the tree, and its state with it.
    rerender(<LocaleContextProvider>{refused}</LocaleContextProvider>);
    expect(screen.getByText(/Incorrect or invalid magic code/)).toBeTruthy();
    await userEvent.click(screen.getByRole('link', {name: 'Request a new code'}));
    // The old refusal goes before the new code is asked for.
    expect(calls).toEqual(['submit "123456"', 'clear', 'send']);
    // This failure lies under actionVerified, not under the addedLogin that the page was given,
    // and has to show all the same.
    await act(() => Lodex.merge(LODEXKEYS.VALIDATE_ACTION_CODE, {errorFields: {actionVerified: {1: 'Failed to send'}}}));
    expect(screen.getByText('Failed to send')).toBeTruthy();

    calls.length = 0;
    unmount();
    // The last drawing still carried validateError, so leaving must clear it even though Back was
    // not pressed.
    expect(calls, 'the refusal does not wait for the next visit').toEqual(['clear']);
});
