/*
 * Checks the steps as a user meets them: limits for a date of birth, drafts while typing, the
 * round trip to the state page, and where the focus goes between steps. Rendering goes through
 * renderWithLayers, and answers are typed and pressed with userEvent. Lodex is the one store
 * shared between the tests, so it is emptied after each. Navigation is replaced by small stubs,
 * which lets a test play the part of the other page.
 */
import {NavigationContext, NavigationRouteContext} from '@react-navigation/core';
import {act, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {addDays, format, startOfToday, subYears} from 'date-fns';
import {useEffect, useState} from 'react';
import {afterEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Navigation from '@src/libs/Navigation/Navigation';
import {Button} from '@src/components/controls/Button';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {getDateOfBirthError} from './getDateOfBirthError';
import {SingleFieldStep, StateSelector, StepHeading} from '.';

const FORM_ID = LODEXKEYS.FORMS.ADD_PAYMENT_CARD_FORM;
const write = (day: Date) => format(day, 'yyyy-MM-dd');

// Drafts written by one case would otherwise be there when the next one types into the same form.
afterEach(() => Lodex.clear());

test('a date of birth lies in the past, far enough for somebody who handles money', () => {
    // The cases are computed from today, so they keep testing the exact limit: a birthday eighteen
    // years ago today passes, and one a day later is still too young.
    const eighteenYearsAgo = subYears(startOfToday(), 18);
    // Tomorrow is refused as a date before age matters. "2001-02-30" has the right shape but names
    // no day, and "soon" has not even the shape.
    const cases = [
        [write(eighteenYearsAgo), undefined],
        [write(addDays(eighteenYearsAgo, 1)), 'bankAccount.error.age'],
        [write(addDays(startOfToday(), 1)), 'bankAccount.error.dob'],
        ['2001-02-30', 'bankAccount.error.dob'],
        ['soon', 'bankAccount.error.dob'],
    ] as const;
    expect(cases.map(([day]) => getDateOfBirthError(day))).toEqual(cases.map(([, error]) => error));
});

test.each([
    ['is kept while it is typed', false, 'Next', {nameOnCard: 'Ilse'}],
    ['that is being changed is not kept before it is confirmed', true, 'Confirm', null],
])('an answer %s', async (_case, isEditing, buttonText, draft) => {
    const onSubmit = vi.fn<(values: object) => void>();
    renderWithLayers(
        <SingleFieldStep
            formID={FORM_ID}
            formTitle="Who are you?"
            inputId="nameOnCard"
            inputLabel="Name"
            isEditing={isEditing}
            onSubmit={onSubmit}
        />,
    );
    await userEvent.type(await screen.findByRole('textbox', {name: 'Name'}), 'Ilse');
    // Read before the button is pressed, because the point is what typing alone has stored. The
    // key is the form's ID followed by "Draft", and null means that nothing was stored.
    expect(await Lodex.get(`${FORM_ID}Draft`)).toEqual(draft);
    await userEvent.click(screen.getByRole('button', {name: buttonText}));
    expect(onSubmit).toHaveBeenCalledWith({nameOnCard: 'Ilse'});
});

test('a state comes back from its page, or the field counts as left', async () => {
    // The navigation is swallowed, so the component stays mounted and the test itself acts out
    // leaving and returning.
    const navigate = vi.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    const [onInputChange, onBlur] = [vi.fn<(state: string) => void>(), vi.fn<() => void>()];
    const setParams = vi.fn<(params: object) => void>();
    let isFocused = true;
    const listeners = new Set<() => void>();
    const navigation = {
        isFocused: () => isFocused,
        setParams,
        // Ignores the event's name, so listeners for any event land in one set and turnTo calls
        // them all. The returned function unsubscribes, as the hooks expect.
        addListener: (_event: string, listener: () => void) => {
            listeners.add(listener);
            return () => listeners.delete(listener);
        },
    };
    // Replaced by the setter of Page once its effect has run. Calling it then changes the route's
    // parameters as the state page would.
    let bringBack: (params: object) => void = () => {};
    function Page() {
        const [params, setRouteParams] = useState<object>();
        useEffect(() => {
            bringBack = setRouteParams;
        }, []);
        return (
            // Only these operations of a navigator are asked for
            <NavigationContext value={navigation as never}>
                <NavigationRouteContext value={{key: 'address', name: 'address', params}}>
                    <StateSelector value="TX" onInputChange={onInputChange} onBlur={onBlur} />
                </NavigationRouteContext>
            </NavigationContext>
        );
    }
    // The focus flag has to change before the listeners run, since they may ask isFocused.
    const turnTo = (isThisScreen: boolean) =>
        act(() => {
            isFocused = isThisScreen;
            listeners.forEach((listener) => listener());
        });

    renderWithLayers(<Page />);
    await userEvent.click(await screen.findByRole('button', {name: /Texas/}));
    expect(navigate).toHaveBeenCalledWith(expect.stringContaining('?state=TX'));
    // Away and back with no state in the parameters: the field counts as left, exactly once.
    turnTo(false);
    turnTo(true);
    expect(onBlur).toHaveBeenCalledOnce();

    act(() => bringBack({state: 'CA'}));
    // Comparing all calls also proves that the earlier return reported no state and that "CA" was
    // handed over only once.
    expect(onInputChange.mock.calls).toEqual([['CA']]);
    // The parameter is cleared after use, so the same choice is not taken up again later.
    expect(setParams).toHaveBeenCalledWith({state: undefined});
});

test('the keyboard goes on at the question of the next step, or in its field', async () => {
    const finish = vi.fn<() => void>();
    // Three steps, each with another candidate for the focus: a plain button, a field with
    // autoFocus, and a button that answers to Enter without being focused. The key makes each
    // heading a new one.
    function Flow() {
        const [index, setIndex] = useState(0);
        const goOn = () => setIndex(index + 1);
        return (
            <>
                <StepHeading key={index}>{`Question ${index + 1}`}</StepHeading>
                {index === 0 && <button onClick={goOn}>Go on</button>}
                {index === 1 && <input autoFocus aria-label="Name" onChange={goOn} />}
                {index === 2 && <Button pressOnEnter text="Finish" onPress={finish} />}
            </>
        );
    }
    // StepHeading takes the focus only on a screen that has finished opening, so this flag must be
    // true here.
    const status = {didScreenTransitionEnd: true, isSafeAreaTopPaddingApplied: false, isSafeAreaBottomPaddingApplied: false};
    renderWithLayers(
        <ScreenWrapperStatusContext value={status}>
            <Flow />
        </ScreenWrapperStatusContext>,
    );
    await userEvent.click(await screen.findByRole('button', {name: 'Go on'}));
    // The pressed button is gone, but the new field has claimed the focus, and the heading must
    // not take it away.
    expect(document.activeElement).toBe(screen.getByRole('textbox', {name: 'Name'}));
    // One letter fires onChange and removes the field, which leaves the focus to the third
    // heading.
    await userEvent.keyboard('I');
    expect(document.activeElement?.textContent).toBe('Question 3');
    // Enter is pressed with the heading focused and must still reach the step's button.
    await userEvent.keyboard('{Enter}');
    expect(finish).toHaveBeenCalledOnce();
});
