/*
 * Compares whole addresses, so parameter order, separators and escaping all count. The table cases
 * go through `ROUTES` and therefore pin its templates too: renaming a path there fails here. The
 * two helpers are also called directly, for their edge cases.
 */
import {describe, expect, it} from 'vitest';
import ROUTES, {getAttachmentModalScreenRoute, getUrlWithBackToParam} from '../ROUTES';

describe('route builders', () => {
    // These builders run while the table is being made, so one that throws breaks collection of
    // the tests, not just its own row.
    it.each([
        ['parameters in order', ROUTES.PRIVATE_NOTES_EDIT.getRoute('12', 7), 'r/12/notes/7/edit'],
        ['a return target', ROUTES.REPORT_SETTINGS.getRoute('12', '/r/12'), 'r/12/settings?backTo=%2Fr%2F12'],
        ['a left-out optional parameter', ROUTES.MONEY_REQUEST_STEP_DATE.getRoute('create', 'submit', '1', '2'), 'create/submit/date/1/2'],
        [
            'names with reserved characters',
            ROUTES.WORKSPACE_CATEGORY_SETTINGS.getRoute('A', 'Food/Drink?'),
            'workspaces/A/category/Food%2FDrink%3F',
        ],
        ['named parameters', ROUTES.SEARCH_REPORT.getRoute({reportID: '3', backTo: '/search'}), 'search/view/3?backTo=%2Fsearch'],
    ])('builds an address with %s', (_name, address, expected) => {
        expect(address).toBe(expected);
    });

    it('appends the return target to a query that is there already, encoded unless told otherwise', () => {
        expect(getUrlWithBackToParam('search?q=a', 'r/1')).toBe('search?q=a&backTo=r%2F1');
        // The separator depends on the address alone; the "?" inside the target doesn't count.
        expect(getUrlWithBackToParam('home', '/r/1?x=2', false)).toBe('home?backTo=/r/1?x=2');
        expect(getUrlWithBackToParam('home', '')).toBe('home');
    });

    it("keeps a sender's file name from adding parameters", () => {
        expect(getAttachmentModalScreenRoute('attachment', {source: 'a/b', originalFileName: 'x&accountID=9#.pdf'})).toBe(
            'attachment?source=a%2Fb&originalFileName=x%26accountID=9%23.pdf',
        );
        // A numeric source is accepted, and a false flag is left out, not written as "false".
        expect(getAttachmentModalScreenRoute('attachment', {source: 1, isAuthTokenRequired: false})).toBe('attachment?source=1');
    });
});
