import {expect, test} from 'vitest';
import {editTypedDate} from './typedDate';

/** A bar marks the caret. */
test.each([
    ['typed without dashes', '2026', '20261|', '2026-1|'],
    ['a month of one digit', '2026-1', '2026-1-|', '2026-01-|'],
    ['a digit into a full date', '2026-10-14', '2026-11|0-14', '2026-11-|14'],
    ['the first digit over a selected month', '2026-10-14', '2026-1|-14', '2026-1|-14'],
    ['its second digit', '2026-1-14', '2026-12|-14', '2026-12-|14'],
    ['over a selected year', '2026-10-14', '2|-10-14', '2|-10-14'],
    ['a dash taken away', '2026-10-14', '2026-10|14', '2026-10|-14'],
    ['a digit behind a full date', '2026-10-14', '2026-10-142|', '2|'],
    ['a date pasted behind a full one', '2026-10-14', '2026-10-1415.10.2026|', '2026-10-15|'],
    ['a dash behind a full date', '2026-10-14', '2026-10-14-|', '2026-10-14|'],
    ['pasted in German', '', '14.10.2026|', '2026-10-14|'],
    ['pasted in American', '', '10/9/2026|', '2026-10-09|'],
    ['being typed in German', '14.', '14.1|', '14.1|'],
])('%s', (_name, before, typed, expected) => {
    const {text, caret} = editTypedDate(typed.replace('|', ''), typed.indexOf('|'), before, 'en');
    expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected);
});
