import {act, screen} from '@testing-library/react';
import {beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {openReport} from '@src/libs/actions/reports/ReportChatActions/open';
import MembersPage from './MembersPage';

vi.mock('@src/libs/actions/reports/ReportChatActions/open', () => ({openReport: vi.fn<typeof openReport>()}));
// The real module is spread first so that the three hooks after it win. They let the page render
// without a navigation container around it.
vi.mock('@react-navigation/core', async (load) => ({
    ...(await load<object>()),
    useIsFocused: () => true,
    // addListener has to return a function, because callers use the result to unsubscribe.
    useNavigation: () => ({addListener: () => () => undefined, isFocused: () => true}),
    useRoute: () => ({name: 'Members', key: 'members'}),
}));

// The store gets its keys before anything is written to it, and the English texts are loaded
// before the first render.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    await Lodex.multiSet({
        session: {accountID: 1, email: 'me@harborandpine.studio'},
        personalDetailsList: {
            1: {accountID: 1, displayName: 'Me'},
            2: {accountID: 2, displayName: 'Ann'},
            3: {accountID: 3, displayName: 'Bo'},
        },
        report_1: {
            reportID: '1',
            type: 'chat',
            chatType: 'group',
            participants: {
                1: {notificationPreference: 'always'},
                2: {notificationPreference: 'always'},
                3: {notificationPreference: 'always'},
            },
        },
    });
});

it('calls a group by the names that its members have now', async () => {
    renderInTheme(
        <LocaleContextProvider>
            <MembersPage route={{params: {reportID: '1'}}} />
        </LocaleContextProvider>,
    );
    expect(await screen.findByText('Ann, Bo, Me')).toBeTruthy();
    // Awaiting act lets the re-render finish, so the getByText calls below can look at once. The
    // new name also moves the member from first to last place in the title.
    await act(() => Lodex.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, {2: {displayName: 'Zoe'}}));
    // A string matches the full text of an element, so the title 'Bo, Me, Zoe' does not count
    // here. Only the member's own row can satisfy this.
    expect(screen.getByText('Zoe')).toBeTruthy();
    expect(screen.getByText('Bo, Me, Zoe')).toBeTruthy();
});

it('shows the number of a member without a name once', async () => {
    // Login and display name hold the same number, which could put it in a row twice. The report
    // name 'Crew' keeps the number out of the title, where it would be another match.
    await Lodex.multiSet({
        personalDetailsList: {4: {accountID: 4, login: '+4915112345678@tallivo.sms', displayName: '+4915112345678'}},
        report_2: {
            reportID: '2',
            type: 'chat',
            chatType: 'group',
            reportName: 'Crew',
            participants: {4: {notificationPreference: 'always'}},
        },
    });
    renderInTheme(
        <LocaleContextProvider>
            <MembersPage route={{params: {reportID: '2'}}} />
        </LocaleContextProvider>,
    );
    expect(await screen.findAllByText('+49 1511 2345678')).toHaveLength(1);
});
