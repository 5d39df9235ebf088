/*
 * Drives the selection lists through the rendered page with keys, typing and clicks, then checks
 * which rows reach onSelectRow and where the focus ends up. Most tests go through show, which
 * renders the four default rows with a fresh mock and returns a reader for the chosen texts
 * together with a user. Tests that need several sections, or rows that change while the list
 * stands, render a tree of their own. Several expectations depend on the order of the rows,
 * because arrow keys are counted from one row to the next.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {flushSync} from 'react-dom';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {ChoiceListItem, MultiSelectListItem, SelectionList, SingleSelectListItem} from '.';
import type {ListItem, SelectionListProps} from '.';
import {SelectionListWithSections} from '../SelectionListWithSections';

// Runs once for all the tests here. The load is awaited so that the English texts are there before
// the first list is drawn.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

/**
 * The order counts: Airfare is place 0 and Parking place 3, and the traces of arrow keys below
 * start from that. Each name serves as both key and text.
 */
const names = ['Airfare', 'Lodging', 'Meals', 'Parking'];

/**
 * The remaining props are spread after the defaults, so a test can replace data or ListItem. With
 * data of its own, selected and disabled do nothing, since they only shape the default rows.
 */
function show(props: Partial<SelectionListProps<ListItem>> & {selected?: string[]; disabled?: string[]}) {
    const {selected = [], disabled = [], ...rest} = props;
    const onSelectRow = vi.fn<(item: ListItem) => void>();
    const data = names.map((text) => ({keyForList: text, text, isSelected: selected.includes(text), isDisabled: disabled.includes(text)}));
    renderInTheme(
        <LocaleContextProvider>
            <SelectionList ListItem={SingleSelectListItem} data={data} onSelectRow={onSelectRow} {...rest} />
        </LocaleContextProvider>,
    );
    // A function rather than an array, because the calls must be read at the moment of the
    // assertion and not when the list is rendered.
    return {chosen: () => onSelectRow.mock.calls.map(([{text}]) => text), user: userEvent.setup()};
}

test('arrow keys pass over disabled rows, go round the ends, and Enter chooses', async () => {
    const {chosen, user} = show({disabled: ['Meals', 'Airfare'], initiallyFocusedItemKey: 'Lodging'});
    await screen.findByText('Parking');
    // From Lodging at place 1 the first arrow skips the disabled Meals and reaches Parking at 3.
    // The second goes round to 0, skips the disabled Airfare and is back at Lodging.
    await user.keyboard('{ArrowDown}{Enter}{ArrowDown}{Enter}');
    expect(chosen()).toEqual(['Parking', 'Lodging']);
    // The ground of the reached row must not take seconds to show
    expect(screen.getByTestId('Lodging').style.transition).toBe('');
    // A click on a disabled row must add no call, so the count stays at the two that Enter made.
    await user.click(screen.getByText('Meals'));
    expect(chosen()).toHaveLength(2);
});

test('Tab stops in one row only, and at the button that it has', async () => {
    const {user} = show({
        ListItem: ChoiceListItem,
        // The row tells its button whether it is the tab stop. With -1 on the other rows' buttons,
        // Tab skips them.
        rightHandSideComponent: ({text}, isTabStop) => (
            <button type="button" tabIndex={isTabStop ? 0 : -1}>
                Add {text}
            </button>
        ),
    });
    await screen.findByText('Parking');
    const stops: Array<string | null | undefined> = [];
    for (let press = 1; press <= 3; press += 1) {
        await user.tab();
        stops.push(document.activeElement === document.body ? 'out' : document.activeElement?.textContent);
    }
    // The first stop is the row itself, whose text includes that of its button, the second is the
    // button, and the third is outside. Were Lodging a tab stop as well, it would show up in place
    // of 'out'.
    expect(stops).toEqual(['AirfareAdd Airfare', 'Add Airfare', 'out']);
});

test('Tab enters the list beside a row that can be reached no more', async () => {
    // The list begins at a row that is disabled, so the tab stop has to move to one that can be
    // used, here Parking just after it.
    const {user} = show({disabled: ['Meals'], initiallyFocusedItemKey: 'Meals'});
    await screen.findByText('Parking');
    await user.tab();
    expect(document.activeElement?.textContent).toBe('Parking');
});

test('Tab finds its row also where the list has been scrolled away from it', async () => {
    const data = Array.from({length: 500}, (_, index) => ({keyForList: String(index), text: `Country ${index}`}));
    const {user} = show({data, initiallyFocusedItemKey: '400'});
    await screen.findByText('Country 400');
    // The absence of row 300 shows that only part of the 500 rows is drawn. Tab can therefore
    // reach row 400 only if the list keeps that row in the page.
    expect(screen.queryByText('Country 300')).toBeNull();
    await user.tab();
    expect(document.activeElement?.textContent).toBe('Country 400');
});

test('Enter in the search field chooses the row that typing has led to, and only then confirms', async () => {
    const onConfirm = vi.fn<() => void>();
    const {chosen, user} = show({
        ListItem: MultiSelectListItem,
        canSelectMultiple: true,
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', disableAutoFocus: true},
        confirmButtonConfig: {showButton: true, text: 'Save', onConfirm},
    });
    await screen.findByText('Parking');
    const field = screen.getByRole('textbox', {name: 'Search'});
    // Nothing filters the data here, so typing leads to the first row, Airfare.
    await user.type(field, 'a');
    // fireEvent returns false when a handler has called preventDefault, which the list does when
    // it takes Enter for itself.
    const isLeftToOthers = fireEvent.keyDown(field, {key: 'Enter'});
    expect(isLeftToOthers, 'a composer that gets the focus now would begin a new line').toBe(false);
    expect([chosen(), onConfirm.mock.calls.length]).toEqual([['Airfare'], 0]);
    // The focus returns in a microtask, after the key has been dealt with, so it has to be waited
    // for.
    await vi.waitFor(() => expect(document.activeElement, 'the next name can be typed at once').toBe(field));
    // Choosing has ended the offer of the row. This Enter goes to the confirm button, so the
    // confirmations rise from 0 to 1 while the choices stay at one.
    await user.keyboard('{Enter}');
    expect([chosen(), onConfirm.mock.calls.length]).toEqual([['Airfare'], 1]);

    field.focus();
    // Where several rows can be picked, a click made while the field has the focus must leave it
    // there, ready for more typing.
    await user.click(screen.getByText('Meals'));
    expect([chosen().at(-1), document.activeElement]).toEqual(['Meals', field]);
});

test('the search field tells which row Enter would take, and the row whether it is selected', async () => {
    const {user} = show({
        selected: ['Lodging'],
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', disableAutoFocus: true},
    });
    const field = await screen.findByRole('textbox', {name: 'Search'});
    // The focus itself stays in the field, so aria-activedescendant is what names the reached row
    // to assistive technology. The attribute is looked up again on each call, as it changes with
    // every step.
    const getOffered = () => document.getElementById(field.getAttribute('aria-activedescendant') ?? '');
    await user.type(field, 'a');
    expect(getOffered()).toBe(screen.getByRole('option', {name: 'Airfare', selected: false}));
    await user.keyboard('{ArrowDown}');
    // Being reached and being selected are separate: Airfare was offered above with selected
    // false, while Lodging is offered here with selected true.
    expect(getOffered()).toBe(screen.getByRole('option', {name: 'Lodging', selected: true}));
});

test('a second Enter leaves the chosen row ticked, for a button outside the list', async () => {
    const {chosen, user} = show({
        ListItem: MultiSelectListItem,
        canSelectMultiple: true,
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', disableAutoFocus: true},
    });
    const field = await screen.findByRole('textbox', {name: 'Search'});
    await user.type(field, 'a{Enter}');
    // This list has no confirm button of its own, yet the second Enter is not taken by it either.
    // The event is left untouched, hence true, and something outside can act on it.
    expect(fireEvent.keyDown(field, {key: 'Enter'}), 'the button hears the key').toBe(true);
    expect(chosen()).toEqual(['Airfare']);
    await vi.waitFor(() => expect(document.activeElement).toBe(field));
    // New text would offer a row again, but emptying the field takes that offer back, so the last
    // Enter adds no second choice.
    await user.type(field, 'b');
    await user.clear(field);
    await user.keyboard('{Enter}');
    expect(chosen(), 'nor does Enter choose anything once the field is emptied').toEqual(['Airfare']);
});

test('Enter in an emptied search field leaves the current choice, and the keyboard leads on from there', async () => {
    const {chosen, user} = show({
        initiallyFocusedItemKey: 'Meals',
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', disableAutoFocus: true},
    });
    const field = await screen.findByRole('textbox', {name: 'Search'});
    await user.type(field, 'a');
    await user.clear(field);
    await user.keyboard('{Enter}');
    // An emptied field leads to no row, not even to Meals where the list began, so Enter chooses
    // nothing and the focus stays in the field.
    expect([chosen(), document.activeElement]).toEqual([[], field]);
    // With no row reached, the arrow starts at the top and gives Airfare. Going on from Meals
    // would have given Parking.
    await user.keyboard('{ArrowDown}{Enter}');
    expect(chosen()).toEqual(['Airfare']);
});

// Without rows the search text alone decides. 'nobody' has found nothing and must not confirm
// earlier picks, whereas an empty field lets Enter go on to the button.
test.each([
    {value: 'nobody', confirmations: 0},
    {value: '', confirmations: 1},
])('Enter over an empty list confirms $confirmations times with "$value" in the search field', async ({value, confirmations}) => {
    const onConfirm = vi.fn<() => void>();
    const {user} = show({
        data: [],
        canSelectMultiple: true,
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', value},
        confirmButtonConfig: {showButton: true, text: 'Invite', onConfirm},
    });
    await user.click(await screen.findByRole('textbox', {name: 'Search'}));
    await user.keyboard('{Enter}');
    expect(onConfirm).toHaveBeenCalledTimes(confirmations);
});

test('Enter chooses the row that is called what was typed, though others are found before it', async () => {
    // The value is fixed at 'meal' for the whole test. Capitals are ignored in the match, but
    // 'Meal' at place 2 still wins over the accented 'Méal' at place 1 and over 'Client meal',
    // which merely contains the text.
    const {chosen, user} = show({
        shouldShowTextInput: true,
        searchInputOptions: {label: 'Search', value: 'meal', disableAutoFocus: true},
        data: ['Client meal', 'Méal', 'Meal', 'Team meal'].map((text) => ({keyForList: text, text})),
    });
    await screen.findByText('Team meal');
    const field = screen.getByRole('textbox', {name: 'Search'});
    await user.type(field, 's');
    await user.keyboard('{Enter}');
    await user.type(field, 's');
    // The arrow moves on from the matched row at place 2 to Team meal at 3, and Enter follows the
    // arrow rather than the match.
    await user.keyboard('{ArrowDown}{Enter}');
    expect(chosen()).toEqual(['Meal', 'Team meal']);
});

// The first three cases must find Ann Lee in the second section: by name despite the no-break
// space, by the alternate text, and by name without regard to the accent. 'ann' is nobody's full
// name, so the first row that was found, Joann Lee, is taken.
test.each([
    {typed: 'Ann Lee', name: 'Ann\u00A0Lee'},
    {typed: 'ann@pine.example', name: 'Ann\u00A0Lee'},
    {typed: 'Änn Lee', name: 'Ann\u00A0Lee'},
    {typed: 'ann', name: 'Joann Lee'},
])('Enter after "$typed" chooses $name, whichever section comes first', async ({typed, name}) => {
    const onSelectRow = vi.fn<(item: ListItem) => void>();
    const toRow = (text: string, alternateText?: string) => ({keyForList: text, text, alternateText});
    // The last section offers the typed text itself as a new name. That row equals the search
    // exactly, yet it must not win over a contact who already exists.
    renderInTheme(
        <LocaleContextProvider>
            <SelectionListWithSections
                sections={[
                    {title: 'Recent', data: [toRow('Joann Lee', 'joann@pine.example')]},
                    {title: 'Contacts', data: [toRow('Ann\u00A0Lee', 'ann@pine.example')]},
                    {data: [{...toRow(typed), keyForList: 'new', isNewName: true}]},
                ]}
                ListItem={SingleSelectListItem}
                textInputLabel="Search"
                textInputValue={typed}
                disableAutoFocus
                onSelectRow={onSelectRow}
            />
        </LocaleContextProvider>,
    );
    await userEvent.type(await screen.findByRole('textbox', {name: 'Search'}), 'x{Enter}');
    expect(onSelectRow.mock.calls.map(([{text}]) => text)).toEqual([name]);
});

test('the next name can also be typed at once where Enter finds only rows that nobody may choose', async () => {
    const search = {shouldShowTextInput: true, searchInputOptions: {label: 'Search', disableAutoFocus: true, value: 'Air'}};
    // Every row is disabled and the search text is not blank, so Enter neither chooses nor
    // confirms. The list still takes the key and sends the focus back to the field.
    const {chosen, user} = show({...search, disabled: names});
    const field = screen.getByRole('textbox', {name: 'Search'});
    await user.type(field, '{Enter}');
    await vi.waitFor(() => expect(document.activeElement).toBe(field));
    expect(chosen()).toEqual([]);
});

test('a search field lets go of the focus when Enter opens the page of a row', async () => {
    const search = {shouldShowTextInput: true, searchInputOptions: {label: 'Search', disableAutoFocus: true}};
    // With onCheckboxPress given, only the checkbox picks and choosing a row counts as opening
    // something. The list then does not call the focus back, unlike in the tests above.
    const {chosen, user} = show({...search, canSelectMultiple: true, onCheckboxPress: () => {}});
    await screen.findByText('Parking');
    const field = screen.getByRole('textbox', {name: 'Search'});
    await user.type(field, 'a{Enter}');
    expect(chosen()).toEqual(['Airfare']);
    expect(document.activeElement).not.toBe(field);
});

// The disabled Airfare is left out of the reckoning. Lodging, Meals and Parking are all that can
// be selected, so together they give 'true', while Meals alone gives 'mixed'.
test.each([
    {selected: [], state: 'false'},
    {selected: ['Meals'], state: 'mixed'},
    {selected: ['Lodging', 'Meals', 'Parking'], state: 'true'},
])('the box for all rows says $state with $selected selected', async ({selected, state}) => {
    const onSelectAll = vi.fn<() => void>();
    const {user} = show({selected, disabled: ['Airfare'], ListItem: MultiSelectListItem, canSelectMultiple: true, onSelectAll});
    const box = await screen.findByRole('checkbox', {name: 'Select all'});
    expect(box.getAttribute('aria-checked')).toBe(state);
    await user.click(box);
    expect(onSelectAll).toHaveBeenCalledOnce();
});

test('a search that still runs does not say that nothing was found', () => {
    const searchInputOptions = {headerMessage: 'No results found'};
    // The two renders differ only in isLoadingNewOptions, so that flag must be what holds the
    // message back.
    show({data: [], isLoadingNewOptions: true, searchInputOptions});
    expect(screen.queryByText('No results found')).toBeNull();
    show({data: [], searchInputOptions});
    expect(screen.getByText('No results found')).toBeTruthy();
});

test('the focus stays with its row while others come and go, in the list when that row goes, and in a field beside it', async () => {
    let setNames: (shown: string[]) => void = () => {};
    const onSelectRow = vi.fn<(item: ListItem) => void>();
    function Changing() {
        const [shown, setShown] = useState(names);
        // Hands the setter out of the component, so that the test can change the rows while the
        // list stays mounted.
        setNames = setShown;
        return (
            <>
                <input />
                <SelectionList
                    ListItem={SingleSelectListItem}
                    data={shown.map((text) => ({keyForList: text, text}))}
                    onSelectRow={onSelectRow}
                />
            </>
        );
    }
    renderInTheme(
        <LocaleContextProvider>
            <Changing />
        </LocaleContextProvider>,
    );
    await screen.findByText('Parking');
    const user = userEvent.setup();
    // No row is reached at first, so the three arrows go to Airfare, Lodging and Meals.
    await user.keyboard('{ArrowDown}{ArrowDown}{ArrowDown}');
    expect(document.activeElement?.textContent).toBe('Meals');
    // Accounting pushes Meals from place 2 to 3. A focus tied to the place instead of the key
    // would now choose Lodging.
    act(() => setNames(['Accounting', ...names]));
    await user.keyboard('{Enter}');
    expect(onSelectRow.mock.calls.map(([{text}]) => text)).toEqual(['Meals']);
    // A pane gives the focus back in the moment in which another row goes
    act(() =>
        flushSync(() => {
            // The focus moves before the rows change within the same flush, so the list has to
            // notice the new row even though no render lies between.
            screen.getByRole('option', {name: 'Parking'}).focus();
            setNames(names);
        }),
    );
    expect(document.activeElement?.textContent).toBe('Parking');
    // Parking held the focus at place 3 and goes together with Meals. Lodging, now the last row,
    // must take over, or the focus would fall to the page body.
    act(() => setNames(['Airfare', 'Lodging']));
    expect(document.activeElement?.textContent).toBe('Lodging');
    const field = screen.getByRole('textbox');
    act(() => field.focus());
    // Lodging was the reached row, but the focus is in the field beside the list, so its removal
    // must not pull the focus back.
    act(() => setNames(['Airfare']));
    expect(document.activeElement).toBe(field);
});

test('a choice that changes the rows does not move them while their pane leaves', async () => {
    function Pane() {
        const [recent, setRecent] = useState('Meals');
        // Clicking Meals turns recent into 'Lodging', and clicking Airfare empties it. That one
        // change both marks the pane as leaving and filters Lodging out of the data.
        return (
            <LeavingContext value={!recent}>
                <SelectionList
                    ListItem={SingleSelectListItem}
                    data={[recent, 'Airfare'].filter(Boolean).map((text) => ({keyForList: text, text}))}
                    onSelectRow={({text}) => setRecent(text === 'Meals' ? 'Lodging' : '')}
                />
            </LeavingContext>
        );
    }
    renderInTheme(
        <LocaleContextProvider>
            <Pane />
        </LocaleContextProvider>,
    );
    await userEvent.click(await screen.findByText('Meals'));
    await userEvent.click(await screen.findByText('Airfare'));
    // Lodging is gone from the data by now, so finding it proves that the list still shows the
    // rows it had before the pane began to leave.
    expect(screen.queryByText('Lodging')).not.toBeNull();
});

test.each(['add', 'delete'] as const)('a row that is disabled and whose "%s" was refused can be read', async (pendingAction) => {
    show({data: [{keyForList: 'Meals', text: 'Meals', isDisabled: true, pendingAction, errors: {1: 'In use'}}]});
    await screen.findByText('In use');
    // An empty value means that no inline opacity dims the row, although it is both disabled and
    // pending, so the error and its row stay legible.
    expect(screen.getByTestId('Meals').style.opacity).toBe('');
});
