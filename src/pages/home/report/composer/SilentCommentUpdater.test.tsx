import {act, render} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {SilentCommentUpdater} from './SilentCommentUpdater';

test('a language that arrives while somebody writes takes no letters away', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`, 'Ho');
    await IntlStore.load('en');
    const updateComment = vi.fn<(comment: string) => void>();
    const isCommentPendingSaved = {current: false};
    const commentRef = {current: 'Ho'};
    render(
        <LocaleContextProvider>
            <SilentCommentUpdater reportID="1" value="Ho" {...{commentRef, updateComment, isCommentPendingSaved}} />
        </LocaleContextProvider>,
    );
    commentRef.current = 'Hola';
    isCommentPendingSaved.current = true;
    await act(() => IntlStore.load('es'));
    expect(updateComment).not.toHaveBeenCalled();

    isCommentPendingSaved.current = false;
    await act(() => Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`, 'Hello'));
    expect(updateComment).toHaveBeenCalledExactlyOnceWith('Hello');
});
