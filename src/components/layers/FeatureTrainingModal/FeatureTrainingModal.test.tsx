/*
 * Records the order in which a training modal calls back. One case ticks the checkbox and
 * confirms, and expects the confirmation, then the closing, and a stored flag. The other keeps the
 * modal open on confirm, and expects neither a closing nor a flag.
 */
import {screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {renderWithLayers} from '../Modal/renderWithLayers';
import {FeatureTrainingModal} from '.';

async function show(props: {shouldCloseOnConfirm?: boolean}) {
    const calls: string[] = [];
    renderWithLayers(
        <FeatureTrainingModal
            title="On hold"
            confirmText="Got it"
            shouldShowDismissModalOption
            shouldGoBack={false}
            image="hold.png"
            onConfirm={(willShowAgain) => calls.push(`confirmed, again: ${willShowAgain}`)}
            onClose={() => calls.push('closed')}
            {...props}
        />,
    );
    return {calls, confirm: await screen.findByRole('button', {name: 'Got it'})};
}

test('a training that must not show again says so, and then goes', async () => {
    const {calls, confirm} = await show({});
    await userEvent.click(screen.getByRole('checkbox', {name: "Don't show me this again"}));
    await userEvent.click(confirm);
    // Right after the click just `onConfirm` has run, since `onClose` waits until the modal has
    // hidden.
    expect(calls).toEqual(['confirmed, again: false']);
    await waitFor(() => expect(calls).toEqual(['confirmed, again: false', 'closed']));
    expect(await Lodex.get(LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING)).toBe(true);
    // The next test expects the flag not to be set, so what this one stored has to go.
    await Lodex.clear();
});

test('a training can stay open until its owner has done the work', async () => {
    const {calls, confirm} = await show({shouldCloseOnConfirm: false});
    await userEvent.click(confirm);
    expect(calls).toEqual(['confirmed, again: true']);
    expect(screen.getByRole('dialog')).toBeTruthy();
    expect(await Lodex.get(LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING)).not.toBe(true);
});
