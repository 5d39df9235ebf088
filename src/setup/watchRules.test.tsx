/*
 * Draws one component that asks through useRule and one that reads directly, and expects a report
 * for the second alone.
 */
import {render} from '@testing-library/react';
import {expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useRule} from '@src/hooks/useRule';
import {watchRules} from './watchRules';

const getCountry = () => Lodex.getCached(LODEXKEYS.COUNTRY) ?? 'none';

it('hears of a rule that is called past useRule while React draws, and of no other', () => {
    Lodex.init({keys: LODEXKEYS});
    const report = vi.fn<(error: Error) => void>();
    watchRules(report);
    function Consulting() {
        const consult = useRule();
        return <button onClick={getCountry}>{consult(getCountry)}</button>;
    }
    const {getByRole, unmount} = render(<Consulting />);
    // The click and the bare call below read the same record outside of drawing, which must not
    // count.
    getByRole('button').click();
    getCountry();
    expect(report).not.toHaveBeenCalled();
    unmount();

    // This one reads during its drawing without useRule, as the watcher is meant to notice.
    const Forgetful = () => <p>{getCountry()}</p>;
    render(<Forgetful />);
    expect(report).toHaveBeenCalledOnce();
});
