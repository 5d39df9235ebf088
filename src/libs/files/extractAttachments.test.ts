// @vitest-environment happy-dom
import {expect, test} from 'vitest';
import CONST from '@src/constants/CONST';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {extractAttachments} from './extractAttachments';

/**
 * Taken from the constants, so that the test follows the same values by which the code chooses
 * what to read.
 */
const {ATTACHMENT_TYPE} = CONST;
const HOST = 'https://www.tallivo.example';

/**
 * The ID also serves as the day of `created`: '3' gives 2026-01-03. Messages are thus as old as
 * their IDs say, which works for one digit only. `changes` come last and replace the defaults,
 * such as the whole `message`.
 */
function action(reportActionID: string, html: string, changes: Partial<ReportAction<'ADDCOMMENT'>> = {}): ReportAction {
    return {
        reportActionID,
        actionName: 'ADDCOMMENT',
        created: `2026-01-0${reportActionID} 10:00:00.000`,
        message: [{type: 'COMMENT', html, text: 'text'}],
        ...changes,
    };
}

test('a report gives its pictures and films in the order of their messages', () => {
    const reportActions = {
        3: action('3', `<video data-tallivo-source="${HOST}/chat-attachments/3/clip.mp4" data-tallivo-duration="2.5">clip.mp4</video>`),
        2: action('2', '', {
            message: [
                {
                    type: 'COMMENT',
                    html: '<a href="https://a.example"><img src="https://x.example/scan"/></a><img src="https://x.example/b.png" data-tallivo-width="640px" data-tallivo-height="0" />',
                    text: 'text',
                    moderationDecision: {decision: 'pendingHide'},
                },
            ],
        }),
        4: action('4', 'Only words'),
    };
    // The parent is handed over apart from the others. Its small picture and its full one have
    // different addresses, so that the two can be told apart below.
    const parentReportAction = action('1', '<img src="/small.jpg" data-tallivo-source="/full.png" data-name="first.png"/>');
    const found = extractAttachments(ATTACHMENT_TYPE.REPORT, {reportActions, parentReportAction});

    // Message 4 has no file and leaves no trace. The address ending in `scan` has no extension,
    // and its name gets `.jpg`.
    expect(found.map(({reportActionID, file}) => [reportActionID, file?.name])).toEqual([
        ['1', 'first.png'],
        ['2', 'scan.jpg'],
        ['2', 'b.png'],
        ['3', 'clip.mp4'],
    ]);
    const [first, linked, plain, film] = found;
    expect(first).toMatchObject({attachmentID: '1_1', isAuthTokenRequired: true, hasBeenFlagged: false});
    expect(first?.source).toMatch(/full\.png$/);
    expect(first?.previewSource).toMatch(/small\.jpg$/);
    expect(linked).toMatchObject({attachmentLink: 'https://a.example', isAuthTokenRequired: false, hasBeenFlagged: true});
    // The link of the picture before it has ended, so none is left over. "640px" is read as 640,
    // while a height of "0" counts as unknown.
    expect(plain).toMatchObject({attachmentLink: '', file: {width: 640, height: undefined}});
    expect(film).toMatchObject({duration: 2.5, isAuthTokenRequired: true});
});

test('notes and descriptions are read by themselves', () => {
    const inputs = {
        privateNotes: {7: {note: '<img src="https://x.example/note.png"/>'}},
        report: {reportID: '1', description: '<img src="https://x.example/about.png"/>'},
        reportActions: {1: action('1', '<img src="https://x.example/chat.png"/>')},
    };
    // Each call gets all the inputs, so a name from another source would show that the type was
    // not heeded.
    const getNames = (type: 'n' | 'o', accountID: string) => extractAttachments(type, {...inputs, accountID}).map(({file}) => file?.name);
    expect(getNames(ATTACHMENT_TYPE.NOTE, '7')).toEqual(['note.png']);
    // Account 8 has no note: the list is empty, and nothing else stands in for it.
    expect(getNames(ATTACHMENT_TYPE.NOTE, '8')).toEqual([]);
    expect(getNames(ATTACHMENT_TYPE.ONBOARDING, '7')).toEqual(['about.png']);
});
