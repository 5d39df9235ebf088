import {act, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {expect, it, vi} from 'vitest';
import {Freeze} from './Freeze';

it('keeps a frozen screen with its state, hidden and without updates, and shows its latest when it thaws', async () => {
    const draw = vi.fn<(text: string) => void>();
    function Screen({text}: {text: string}) {
        const [first] = useState(text);
        draw(text);
        return <p>{`${first} ${text}`}</p>;
    }
    const frame = (isFrozen: boolean, text: string) => (
        <Freeze isFrozen={isFrozen}>
            <Screen text={text} />
        </Freeze>
    );
    const {rerender} = render(frame(false, 'one'));
    for (const text of ['two', 'three']) {
        await act(async () => rerender(frame(true, text)));
    }
    expect([screen.getByText('one one').style.display, draw.mock.calls]).toEqual(['none', [['one']]]);
    await act(async () => rerender(frame(false, 'four')));
    expect(screen.getByText('one four').style.display).toBe('');
});
