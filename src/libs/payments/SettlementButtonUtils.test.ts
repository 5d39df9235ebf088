/*
 * Puts the user on various pages, with chat 12 and report 7, and checks which verification page is
 * opened, if one is.
 */
import {expect, test, vi} from 'vitest';
import Navigation from '@src/libs/Navigation/Navigation';
import {handleUnvalidatedUserNavigation} from './SettlementButtonUtils';

test.each([
    ['/search?q=type:expense', 'search/verify-account'],
    ['/search/r/7?backTo=%2Fsearch', 'search/r/7/verify-account'],
    ['/search/view/7/99', 'search/view/7/verify-account'],
    ['/create/pay/confirmation/1/12', 'create/pay/confirmation/1/12/verify-account'],
    ['/r/12', 'r/12/verify-account'],
    ['/r/7', 'r/7/verify-account'],
    ['/r/123', undefined],
])('from %s the account is verified at %s', (route, target) => {
    vi.spyOn(Navigation, 'getActiveRoute').mockReturnValue(route);
    // Spying again on the same method yields the same spy, so earlier calls are cleared; otherwise
    // `calls[0]` would belong to the first case that navigated.
    const navigate = vi.spyOn(Navigation, 'navigate').mockReturnValue().mockClear();
    handleUnvalidatedUserNavigation('12', '7');
    expect(navigate.mock.calls[0]?.[0]).toBe(target);
});
