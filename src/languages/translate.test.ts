/*
 * Tests how translate and translateHTML fill in a text: escaping, plural wording, and what happens
 * without a language or an entry. The texts come from the real English and Japanese tables, so
 * rewording those entries can fail a test here. English is loaded once before the tests, because
 * translate itself is synchronous and can't wait for it.
 */
import {beforeAll, expect, it, vi} from 'vitest';
import CONFIG from '@src/constants/CONFIG';
// Fetched here, so that the time it takes does not count as the time of a test.
import './en';
import {IntlStore} from './IntlStore';
import {markup} from './Markup';
import {handleMissingTexts, translate, translateHTML} from './translate';
import type {TranslationPath} from './types';

/**
 * The cast gets a key past the compiler that TranslationPath doesn't include.
 */
const MISSING = 'common.notAKey' as TranslationPath;

beforeAll(() => IntlStore.load('en'));

it('escapes what people typed in texts with markup, and only there', () => {
    const workspaceName = '<img src=x> & Sons';
    const withMarkup = translate('en', 'reportActionsView.beginningOfChatHistoryPolicyExpenseChat', {
        workspaceName,
        submitterDisplayName: 'Ann',
    });
    expect(withMarkup).toContain('<strong>&lt;img src=x&gt; &amp; Sons</strong>');
    // This text has no tag of its own, so the same name comes back unescaped.
    expect(translate('en', 'statusPage.untilTime', {time: workspaceName})).toBe(`Until ${workspaceName}`);
});

it('escapes every parameter of a text that is drawn as HTML, but for ready markup', () => {
    const typed = '<img src=x>';
    expect(translateHTML('en', 'workspace.companyCards.assignedCard', {assignee: typed, link: markup`<b>${typed}</b>`})).toContain(
        'assigned &lt;img src=x&gt; a <b>&lt;img src=x&gt;</b>!',
    );
});

it('chooses the plural wording by the count', () => {
    const forCount = (count: number) => translate('en', 'iou.receiptScanning', {count});
    // English uses the plural for 0, so only the middle result is singular.
    expect([0, 1, 2].map(forCount)).toEqual(['Receipts scanning...', 'Receipt scanning...', 'Receipts scanning...']);
    // @ts-expect-error The count is missing on purpose.
    expect(() => translate('en', 'iou.receiptScanning')).toThrow("Invalid plural form for 'iou.receiptScanning'");
});

it('gives the key without a language', () => {
    expect(translate(undefined, 'common.save')).toBe('common.save');
});

it('throws for a missing text while developing, and reports it once to customers', () => {
    // This must run before IS_IN_PRODUCTION is mocked, since a missing text no longer throws after
    // that.
    expect(() => translate('en', MISSING)).toThrow('common.notAKey was not found in the en locale');

    const report = vi.fn<(message: string) => void>();
    const isStaff = vi.fn<() => boolean>(() => false);
    handleMissingTexts({report, isStaff});
    vi.spyOn(CONFIG, 'IS_IN_PRODUCTION', 'get').mockReturnValue(true);
    expect(translate('en', MISSING)).toBe('common.notAKey');
    isStaff.mockReturnValue(true);
    expect(translate('en', MISSING)).toBe('MISSING TRANSLATION');
    // Two lookups lead to one report, because translate.ts remembers each message it has reported.
    expect(report).toHaveBeenCalledExactlyOnceWith('common.notAKey was not found in the en locale');
});

it.each([
    [1, 'この経費を削除してもよろしいですか？'],
    [2, 'これらの経費を削除してもよろしいですか？'],
])('tells one thing from %i in a language without plurals', async (count, text) => {
    // Each language has to be loaded before use; beforeAll fetched only English.
    await IntlStore.load('ja');
    expect(translate('ja', 'iou.deleteConfirmation', {count})).toBe(text);
});
