import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** What a refused flag or reaction leaves at its message. */
export const REFUSED = 'common.genericErrorMessage';

/** The next try ends what the last one has left, but not the error of a refused text. */
export function forgetRefusals({errors}: ReportAction) {
    const past = Object.entries(errors ?? {}).filter(([, text]) => text === REFUSED);
    return past.length > 0 ? {errors: Object.fromEntries(past.map(([time]) => [time, null]))} : {};
}
