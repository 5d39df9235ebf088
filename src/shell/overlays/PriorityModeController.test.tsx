/*
 * Fills a Lodex store to one chat below the limit, renders the controller, then adds chats to
 * cross it. The action, the route, the dialog and the translations are mocked, so the test is
 * about when the switch is asked for and whether the notice follows.
 */
import {act, render} from '@testing-library/react';
import {range} from 'es-toolkit';
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {updateChatPriorityMode} from '@src/libs/actions/people/PriorityMode';
import {PriorityModeController} from './PriorityModeController';

vi.mock('@src/libs/actions/people/PriorityMode', () => ({updateChatPriorityMode: vi.fn<() => void>()}));
vi.mock('@src/hooks/navigation/useRootNavigationState', () => ({useRootNavigationState: () => SCREENS.REPORT}));
vi.mock('@src/components/layers/ConfirmModal', () => ({ConfirmModal: () => <p>Notice</p>}));
vi.mock('@src/hooks/useLocalize', () => ({useLocalize: () => ({translate: String, translateHTML: String, localeCompare: () => 0})}));

/**
 * An empty text spreads to nothing, so such a chat gets neither a last message nor a time.
 */
const addChat = (id: number, text = 'Hello') =>
    Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}${id}`, {
        reportID: String(id),
        type: 'chat',
        reportName: 'Chat',
        participants: {7: {notificationPreference: 'always'}},
        ...(text && {lastMessageText: text, lastVisibleActionCreated: '2026-05-01 10:00:00.000'}),
    });

test('the chat that makes them many switches to focus mode, once, and says so', async () => {
    const many = CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE;
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 7});
    await Lodex.set(LODEXKEYS.IS_LOADING_REPORT_DATA, false);
    // It has to be an explicit false: the controller compares with === false, and undefined would
    // keep it from counting.
    await Lodex.set(LODEXKEYS.NVP_TRY_FOCUS_MODE, false);
    // The range leaves out its end, so this makes ids 1 to many - 1, one chat too few.
    await Promise.all(range(1, many).map((id) => addChat(id)));
    // The inbox doesn't list what nobody has said anything in
    await Promise.all(range(2 * many, 3 * many).map((id) => addChat(id, '')));
    const {findByText} = render(<PriorityModeController />);
    expect(updateChatPriorityMode).not.toHaveBeenCalled();

    await act(() => addChat(many));
    await findByText('Notice');
    // This changes the count once more, so a switch that could repeat would show up as a second
    // call below.
    await act(() => addChat(many + 1));
    expect(updateChatPriorityMode).toHaveBeenCalledExactlyOnceWith(CONST.PRIORITY_MODE.GSD, true);
});
