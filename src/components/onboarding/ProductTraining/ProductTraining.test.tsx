/*
 * Checks which hint the provider picks for a set of names and stored records, and what is sent
 * when a hint is closed. The provider runs for real over a store that is emptied before each test;
 * only the write to the server is a mock.
 */
import {act, render} from '@testing-library/react';
import {beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {write} from '@src/libs/server/API';
import {ProductTrainingContextProvider, useProductTrainingContext} from '.';
import type {TooltipName} from '.';
import {TOOLTIPS} from './tooltips';

// The rest of the module stays real. The mock sends nothing and keeps its arguments for the last
// test.
vi.mock(import('@src/libs/server/API'), async (original) => ({...(await original()), write: vi.fn<typeof write>()}));

/**
 * React prints nothing for false, so the container's text is exactly the name that may show.
 */
function Host({name}: {name: TooltipName}) {
    return useProductTrainingContext(name).shouldShowProductTrainingTooltip && name;
}

beforeEach(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.clear();
});

const DISMISSAL = {timestamp: '2026-01-01 00:00:00.000', dismissedMethod: 'click'};

// Each row holds a title, the names asked for, the stored records and the text expected.
test.each<[string, TooltipName[], Parameters<typeof Lodex.multiSet>[0], string]>([
    ['the highest priority', ['renameSavedSearch', 'accountSwitcher'], {}, 'accountSwitcher'],
    [
        'the next after a dismissal',
        ['scanTestTooltip', 'accountSwitcher'],
        {[LODEXKEYS.NVP_DISMISSED_PRODUCT_TRAINING]: {accountSwitcher: DISMISSAL}},
        'scanTestTooltip',
    ],
    ['none that its rule forbids, or that has no entry', ['valetorLHNGBR', 'outstandingFilter', 'multiScanEducationalModal'], {}, ''],
    ['no sample receipt in a paid workspace', ['scanTestTooltip'], {policy_1: {id: '1', type: 'team'}}, ''],
    [
        'no practice for a migrated user',
        ['scanTestTooltip', 'scanTestTooltipManager', 'scanTestConfirmation'],
        {[LODEXKEYS.NVP_TRY_NEW_DECK]: {nudgeMigration: {timestamp: DISMISSAL.timestamp}}},
        '',
    ],
])('shows %s', async (_title, names, records, shown) => {
    await Lodex.multiSet(records);
    const hosts = names.map((name) => <Host key={name} name={name} />);
    // The async act lets the store's values and the state updates settle before the text is read.
    const {container} = await act(async () => render(<ProductTrainingContextProvider>{hosts}</ProductTrainingContextProvider>));
    expect(container.textContent).toBe(shown);
});

test.each([
    ['renameSavedSearch', 'x'],
    ['accountSwitcher', 'click'],
] as const)('closing %s is recorded as %s', (name, dismissedMethod) => {
    // Both get the same argument, so the recorded method differs by the entry alone.
    TOOLTIPS.get(name)?.onHideTooltip(true);
    expect(write).toHaveBeenLastCalledWith('DismissProductTraining', {name, dismissedMethod}, expect.anything());
});
