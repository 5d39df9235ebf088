/*
 * Drives AddressSearch with keys and clicks, as a user would, and checks what reaches the form,
 * the page and the store. Each test that searches puts its own stub in place of fetch, and the
 * browser's position comes from stubPosition. After each test the fetch stub is taken off and
 * Lodex is emptied, so that stored values do not leak into the next one.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {afterEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {FormProvider, InputWrapper} from '../Form';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {TextInput} from '@src/components/controls/TextInput';
import {AddressSearch} from '.';

const FORM_ID = LODEXKEYS.FORMS.ADD_PAYMENT_CARD_FORM;
/**
 * Only street and zip code have an input in the test's form. The parts with an empty name are left
 * out, so they must not turn up in what is submitted.
 */
const INPUT_NAMES = {
    street: 'addressStreet',
    zipCode: 'addressZipCode',
    street2: '',
    city: '',
    state: '',
    country: '',
    lat: '',
    lng: '',
    address: '',
    name: '',
};
/**
 * The keys are the ends of request paths, by which the first test picks its answer. The house
 * number and the street come as separate components, which the field has to join.
 */
const ANSWERS = {
    'place/autocomplete/json': {
        predictions: [
            {description: '1 Pine Road, Boston, USA', place_id: 'a', terms: []},
            {description: '2200 Pine Street, San Francisco, USA', place_id: 'b', terms: []},
        ],
    },
    'place/details/json': {
        status: 'OK',
        result: {
            address_components: [
                {long_name: '2200', types: ['street_number']},
                {long_name: 'Pine Street', types: ['route']},
                {long_name: '94115', types: ['postal_code']},
            ],
        },
    },
};

afterEach(async () => {
    vi.unstubAllGlobals();
    await Lodex.clear();
});

/**
 * Without a code the position is found, with one the request fails with that code. Either callback
 * runs at once, before getCurrentPosition returns. The property is configurable so that one test
 * can define it twice.
 */
function stubPosition(code?: number) {
    const coords = {latitude: 60.4, longitude: 5.3};
    const getCurrentPosition = (onSuccess: (position: object) => void, onError: (error: object) => void) =>
        code ? onError({code, message: ''}) : onSuccess({coords});
    Object.defineProperty(navigator, 'geolocation', {configurable: true, value: {getCurrentPosition}});
}

test('an address chosen by keys fills in the inputs that it has names for', async () => {
    const asked: URL[] = [];
    vi.stubGlobal('fetch', (address: string) => {
        // The base lets a relative address be parsed too; an absolute one ignores it.
        const url = new URL(address, 'http://localhost');
        asked.push(url);
        const answer = Object.entries(ANSWERS).find(([path]) => url.pathname.endsWith(path))?.[1];
        return Promise.resolve(Response.json(answer));
    });
    const onSubmit = vi.fn<(values: object) => void>();
    renderWithLayers(
        <FormProvider formID={FORM_ID} submitButtonText="Save" onSubmit={onSubmit}>
            <InputWrapper formID={FORM_ID} InputComponent={AddressSearch} inputID="addressStreet" label="Street" inputNames={INPUT_NAMES} />
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="addressZipCode" label="Zip code" />
        </FormProvider>,
    );
    const street = await screen.findByRole<HTMLInputElement>('combobox', {name: 'Street'});
    await userEvent.type(street, 'Pine');
    await screen.findAllByRole('option');
    // The first arrow goes from no active option to 1 Pine Road, the second to 2200 Pine Street,
    // and Enter chooses that.
    await userEvent.keyboard('{ArrowDown}{ArrowDown}{Enter}');
    await waitFor(() => expect(street.value).toBe('2200 Pine Street'));
    // The Enter that chooses a place must not submit the form as well.
    expect(onSubmit).not.toHaveBeenCalled();
    // Four letters lead to a single search, and the choice to a single request for details. The
    // street that is then filled in is not searched for.
    expect(asked.map(({searchParams}) => searchParams.get('input') ?? searchParams.get('placeid'))).toEqual(['Pine', 'b']);

    // The list is closed by now, so the field leaves this Enter alone and the form submits.
    await userEvent.keyboard('{Enter}');
    expect(onSubmit).toHaveBeenCalledWith({addressStreet: '2200 Pine Street', addressZipCode: '94115'});
});

test('Enter takes the address that the arrow keys have led to, also when others are found meanwhile', async () => {
    const [one = {}, other = {}] = ANSWERS['place/autocomplete/json'].predictions;
    const asked: Array<string | null> = [];
    vi.stubGlobal('fetch', (address: string) => {
        const {searchParams} = new URL(address, 'http://localhost');
        asked.push(searchParams.get('placeid'));
        // The text Pine finds Pine Road first, while other texts find Pine Street first, so the
        // order turns round between the two searches.
        return Promise.resolve(Response.json({predictions: searchParams.get('input') === 'Pine' ? [one, other] : [other, one]}));
    });
    renderWithLayers(<AddressSearch label="Start" />);
    const field = await screen.findByRole('combobox', {name: 'Start'});
    await userEvent.type(field, 'Pine');
    await screen.findAllByRole('option');
    // The letters clear the active option, then the arrow makes the first one active. That is
    // still place a, as the new order has not come in yet.
    await userEvent.type(field, ' S{ArrowDown}');
    await waitFor(() => expect(screen.getAllByRole('option')[0]?.textContent).toContain('2200'));
    await userEvent.keyboard('{Enter}');
    // Place a has moved to the second row meanwhile. If the field remembered the row and not the
    // key, Enter would ask for b.
    await waitFor(() => expect(asked.at(-1)).toBe('a'));
});

test('a text that is no known address says so, and offers nothing that fitted the one before', async () => {
    const {predictions} = ANSWERS['place/autocomplete/json'];
    vi.stubGlobal('fetch', (address: string) => Promise.resolve(Response.json({predictions: address.includes('Pine') ? predictions : []})));
    renderWithLayers(<AddressSearch label="Start" />);
    const field = await screen.findByRole('combobox', {name: 'Start'});
    await userEvent.type(field, 'Pine');
    await screen.findAllByRole('option');
    await userEvent.clear(field);
    await userEvent.type(field, 'Nowhere');
    // Checked without waiting: the old options have to be gone before the new answer is in.
    expect(screen.queryAllByRole('option')).toEqual([]);
    expect(await screen.findByText('No results found')).toBeTruthy();
});

test('the current position stands in for an address, or the field says why it cannot', async () => {
    const onSelect = vi.fn<(place: object) => void>();
    renderWithLayers(<AddressSearch label="Start" canUseCurrentLocation onSelect={onSelect} />);
    // In the browser's geolocation interface 1 stands for a denied permission, which is the case
    // whose message has the link.
    stubPosition(1);
    await userEvent.click(await screen.findByRole('combobox', {name: 'Start'}));
    await userEvent.click(screen.getByRole('button', {name: 'Use current location'}));
    await screen.findByRole('link', {name: 'allow location access in settings'});
    expect(onSelect).not.toHaveBeenCalled();
    // The button has left the focus in the field, so the key lands there, and typing takes the
    // message away.
    await userEvent.keyboard('1');
    expect(screen.queryByRole('alert')).toBeNull();
    // The button is offered only while the field is empty.
    await userEvent.keyboard('{Backspace}');

    stubPosition();
    await userEvent.click(screen.getByRole('button', {name: 'Use current location'}));
    expect(onSelect).toHaveBeenCalledWith({lat: 60.4, lng: 5.3, address: 'Your Location', name: 'Your Location'});
    expect(screen.queryByRole('alert')).toBeNull();
    // The position found is also kept in the store, without the address and name that onSelect
    // gets.
    expect(await Lodex.get(LODEXKEYS.USER_LOCATION)).toEqual({latitude: 60.4, longitude: 5.3});
});
