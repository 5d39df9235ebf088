/*
 * Runs the wrapper against a real local store with the fetch replaced by a mock, so each test puts
 * the report there itself. One test follows a report from missing to drawn to not found; the other
 * has a route without an ID.
 */
import {act, screen, waitFor} from '@testing-library/react';
import {beforeAll, beforeEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {openReport} from '@src/libs/actions/reports/ReportChatActions/open';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {withReportOrNotFound} from './withReportOrNotFound';

vi.mock('@src/libs/actions/reports/ReportChatActions/open', () => ({openReport: vi.fn<typeof openReport>()}));
// The rest of the module stays real. Focus is fixed to true, as no navigator surrounds the screen
// here.
vi.mock('@react-navigation/core', async (load) => ({...(await load<object>()), useIsFocused: () => true}));
vi.mock('@src/components/screen/NotFoundPage', () => ({NotFoundPage: () => <p>not here</p>}));

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
// The calls are counted per test, so those of an earlier one must go.
beforeEach(() => vi.mocked(openReport).mockClear());

const Details = withReportOrNotFound()(function ReportDetails({report}) {
    return <p>{report?.reportName}</p>;
});

it('fetches the report that a route names, and shows the screen once it is there', async () => {
    renderInTheme(
        <LocaleContextProvider>
            <Details route={{params: {reportID: '5'}}} />
        </LocaleContextProvider>,
    );
    await waitFor(() => expect(openReport).toHaveBeenCalledExactlyOnceWith('5'));
    // With no metadata stored, the report still counts as loading.
    expect(screen.queryByText('not here')).toBeNull();

    await act(() => Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}5`, {reportID: '5', reportName: 'October client visit'}));
    expect(screen.getByText('October client visit')).toBeTruthy();
    // The screen has been drawn by now; without focus, nothing at all would show instead of this
    // page.
    await act(() => Lodex.merge(`${LODEXKEYS.DARUZUZION.REPORT}5`, {errorFields: {notFound: {'1': 'gone'}}}));
    expect(screen.getByText('not here')).toBeTruthy();
});

it('asks for nothing where the route names no report', async () => {
    // As long as this flag is unset, the wrapper shows the loading view and not the not-found
    // page.
    await Lodex.set(LODEXKEYS.IS_LOADING_REPORT_DATA, false);
    renderInTheme(
        <LocaleContextProvider>
            <Details route={{}} />
        </LocaleContextProvider>,
    );
    expect(await screen.findByText('not here')).toBeTruthy();
    expect(openReport).not.toHaveBeenCalled();
});
