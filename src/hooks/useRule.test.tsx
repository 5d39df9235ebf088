/*
 * Mounts small components that consult rules reading the Lodex cache directly, changes the store
 * inside `act`, and compares the text that is shown and how often it was drawn. The tests share
 * one store, which is emptied before each of them, so record numbers can be used again. Within a
 * test the steps build on each other, as later expectations need the records that earlier ones
 * wrote. The language in `IntlStore` is not reset, and the one test that shows a translated text
 * loads its own.
 */
import {act, render, screen} from '@testing-library/react';
import {Profiler, useLayoutEffect} from 'react';
import {beforeEach, expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import '@src/languages/de';
import {IntlStore} from '@src/languages/IntlStore';
import {translateLocal} from '@src/libs/formats/Localize';
import {Freeze} from '@src/libs/Navigation/navigators/Freeze';
import {useRule} from './useRule';

const {PERSONAL_DETAILS_LIST, DARUZUZION} = LODEXKEYS;
const {REPORT, TRANSACTION} = DARUZUZION;

beforeEach(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.clear();
});

/** Shows what a rule says. */
function Answer({rule}: {rule: () => unknown}) {
    const consult = useRule();
    // A string is shown with its quotes, while `undefined` is stringified to `undefined` and draws
    // nothing, which is why an absent name is expected as ''.
    return <p>{JSON.stringify(consult(rule))}</p>;
}

/** Gives what is shown after a change, and how often it was drawn for that. */
function show(rule: () => unknown) {
    // Counts commits of the tree below the Profiler. It is set to 0 before each change, so that
    // mounting and earlier changes are not counted.
    let draws = 0;
    const {container} = render(
        <Profiler id="answer" onRender={() => (draws += 1)}>
            <Answer rule={rule} />
        </Profiler>,
    );
    return async (change: () => Promise<unknown>) => {
        draws = 0;
        await act(change);
        return [container.textContent, draws];
    };
}

/**
 * Reads the cache without a hook, so that the rule's reads are what ties a component to the
 * report.
 */
const getReport = (reportID: string) => Lodex.getCached(`${REPORT}${reportID}`);
const setTransaction = (id: string, reportID: string) => Lodex.merge(`${TRANSACTION}${id}`, {transactionID: id, reportID});

it('draws anew only when something that the rule has read gives another answer', async () => {
    const after = show(() => {
        const parentID = getReport('1')?.parentReportID;
        return parentID ? getReport(parentID)?.reportName : 'none';
    });
    // Report 1 does not exist, so the rule has read nothing but its absence. Report 9 stays in the
    // store and is needed further down.
    expect(await after(() => Lodex.merge(`${REPORT}9`, {reportName: 'Nobody asks'}))).toEqual(['"none"', 0]);
    // An absent record appears, and from then on the rule reads another one too.
    expect(await after(() => Lodex.set(`${REPORT}1`, {reportID: '1', parentReportID: '2'}))).toEqual(['', 1]);
    // Until now the answer was `undefined`, as report 2 was missing. That the change is noticed
    // shows that reads made by the second asking are watched too.
    expect(await after(() => Lodex.merge(`${REPORT}2`, {reportName: 'Travel'}))).toEqual(['"Travel"', 1]);
    // The record that was read has changed, so the rule is asked again, but its answer is equal
    // and nothing is drawn.
    expect(await after(() => Lodex.merge(`${REPORT}2`, {isPinned: true}))).toEqual(['"Travel"', 0]);
    expect(await after(() => Lodex.merge(`${REPORT}1`, {parentReportID: '9'}))).toEqual(['"Nobody asks"', 1]);
    // The rule has moved on from report 2 to report 9, so a new name for report 2 no longer
    // matters.
    expect(await after(() => Lodex.merge(`${REPORT}2`, {reportName: 'Food'}))).toEqual(['"Nobody asks"', 0]);
});

it('follows whole families and the members that share a field', async () => {
    // Reading the bare prefix gives the whole family, so a report that is added or removed changes
    // the count.
    const countReports = show(() => Object.keys(Lodex.getCached(REPORT) ?? {}).length);
    expect(await countReports(() => Lodex.set(`${REPORT}1`, {reportID: '1'}))).toEqual(['1', 1]);
    expect(await countReports(() => Lodex.set(`${REPORT}1`, null))).toEqual(['0', 1]);

    // Counts how often the rule runs, which the number of draws cannot tell: a rule may be asked
    // and still give an equal answer.
    let questions = 0;
    const listExpenses = show(() => {
        questions += 1;
        return Lodex.getCachedMembersWith(TRANSACTION, 'reportID', '1').map(({transactionID}) => transactionID);
    });
    expect(await listExpenses(() => setTransaction('7', '1'))).toEqual(['["7"]', 1]);
    questions = 0;
    // Transaction 8 belongs to report 2, so the members with report 1 stay as they were and the
    // rule is not even asked.
    expect(await listExpenses(() => setTransaction('8', '2'))).toEqual(['["7"]', 0]);
    expect(questions).toBe(0);
    expect(await listExpenses(() => setTransaction('7', '2'))).toEqual(['[]', 1]);
});

it('hears of what changes between drawing and mounting, and of another language', async () => {
    await IntlStore.load('en');
    function Changer() {
        // Such an effect comes after all is drawn, and before anything is subscribed.
        useLayoutEffect(() => void Lodex.set(PERSONAL_DETAILS_LIST, {1: {accountID: 1, displayName: 'Zoe'}}), []);
        return null;
    }
    render(
        <>
            <Answer rule={() => `${translateLocal('common.save')} ${Lodex.getCached(PERSONAL_DETAILS_LIST)?.[1]?.displayName}`} />
            <Changer />
        </>,
    );
    // The first drawing finds no name yet. Subscribing marks the answers as outdated, and React's
    // look at the snapshot afterwards has the rule asked again.
    expect(await screen.findByText('"Save Zoe"')).toBeTruthy();
    await act(() => IntlStore.load('de'));
    expect(screen.getByText('"Speichern Zoe"')).toBeTruthy();
});

it('keeps up with many rows whose questions change', async () => {
    // Every drawing creates 120 new functions, and each counts as another question. With 120 as
    // the usual number the limit is 2 * 120 + 50 = 290, so the third set, making 360, has the old
    // ones dropped.
    const ids = Array.from({length: 120}, (_, index) => String(index));
    function Rows({prefix}: {prefix: string}) {
        const consult = useRule();
        return ids.map((id) => <p key={id}>{consult(() => `${prefix}${id} ${getReport(id)?.reportName ?? ''}`)}</p>);
    }
    const {rerender} = render(<Rows prefix="a" />);
    for (const prefix of 'bcdefb') {
        rerender(<Rows prefix={prefix} />);
    }
    // The first and the last row change together, to show that the rows are still watched at both
    // ends after questions were dropped.
    await act(() =>
        Lodex.multiSet({[`${REPORT}0`]: {reportID: '0', reportName: 'first'}, [`${REPORT}119`]: {reportID: '119', reportName: 'last'}}),
    );
    expect([screen.getByText('b0 first'), screen.getByText('b119 last')]).toHaveLength(2);
    await act(() => Lodex.merge(`${REPORT}0`, {reportName: 'one'}));
    expect(screen.getByText('b0 one')).toBeTruthy();
});

it('asks a rule once after a change, and gives the others the answers that they had', async () => {
    const calls: string[] = [];
    // The rules are created outside the component, because answers are found again by the identity
    // of the function. The one with the empty ID reads no record.
    const rules = ['1', '2', ''].map((id) => () => {
        calls.push(id);
        // A new object at each call, so an answer stays the same object only if it was kept.
        return {name: id && getReport(id)?.reportName};
    });
    const answers = new Set<unknown>();
    function Both() {
        const consult = useRule();
        return rules.map((rule, index) => {
            const answer = consult(rule);
            answers.add(answer);
            return <p key={index}>{answer.name}</p>;
        });
    }
    render(<Both />);
    calls.length = 0;
    await act(() => Lodex.set(`${REPORT}1`, {reportID: '1', reportName: 'Travel'}));
    expect(screen.getByText('Travel')).toBeTruthy();
    // The answer found while looking for changes is used for the drawing as well. Otherwise '1'
    // would be here twice.
    expect(calls).toEqual(['1']);
    // Three answers from the first drawing and a new one for report 1. The other two rules give
    // back their former objects.
    expect(answers.size).toBe(4);
});

it('has a covered screen up to date when it is uncovered', async () => {
    const name = (reportName: string) => act(() => Lodex.merge(`${REPORT}1`, {reportName}));
    const rule = () => getReport('1')?.reportName ?? 'none';
    const draw = (isFrozen: boolean) => (
        <Freeze isFrozen={isFrozen}>
            <Answer rule={rule} />
        </Freeze>
    );
    const {container, rerender} = render(draw(false));
    // One change while covered, then two in a row, then none, where the text must stay at 'Rent'.
    for (const names of [['Travel'], ['Food', 'Rent'], []]) {
        await act(async () => rerender(draw(true)));
        for (const reportName of names) {
            await name(reportName);
        }
        await act(async () => rerender(draw(false)));
        // Called outside a drawing, the rule gives what the store holds now.
        expect(container.textContent).toBe(`"${rule()}"`);
    }
    // After three rounds of covering and uncovering, the screen must still follow changes while it
    // is visible.
    await name('Post');
    expect(container.textContent).toBe('"Post"');
});
