/*
 * Takes controls out of a small page and checks where a place leads that was read while its
 * control had the focus.
 */
import {beforeEach, expect, test} from 'vitest';
import {FocusPlace} from './FocusPlace';

const find = (id: string) => document.getElementById(id)!;

beforeEach(() => {
    document.body.innerHTML = `
        <button id="tab"></button>
        <main data-screen="chat">
            <div id="list">
                <article id="first" tabindex="0"><button id="reply"></button></article>
                <article id="second" tabindex="0"><button id="yes"></button><button id="no"></button></article>
                <article id="third" tabindex="0"></article>
            </div>
            <textarea id="composer"></textarea>
        </main>`;
});

// What follows the gap wins, otherwise the last control before it: without third, the list offers
// first and second, so second is taken. The search ends at main, so tab is not reached.
test.each([
    {gone: ['no'], from: 'no', to: 'yes'},
    {gone: ['yes', 'no'], from: 'no', to: 'second'},
    {gone: ['second'], from: 'second', to: 'third'},
    {gone: ['third'], from: 'third', to: 'second'},
    {gone: ['first', 'second', 'third'], from: 'second', to: 'composer'},
    {gone: ['list', 'composer'], from: 'second', to: undefined},
])('from $from, when $gone goes, the keyboard leads to $to', ({gone, from, to}) => {
    find(from).focus();
    // Read before anything goes: the range marks the spot beside the control and stays there after
    // the removal.
    const place = FocusPlace.read();
    gone.forEach((id) => find(id).remove());
    expect(place?.find()?.id).toBe(to);
});
