/*
 * Measures named operations and reports their durations. Start times are kept by name in one
 * shared record, so Timing.end needs the name given to Timing.start, and it removes the entry,
 * which makes a second end do nothing. The report then prints the duration and, outside
 * development, warns about slow operations and sends the value.
 */
import {APP_VERSION} from '@src/constants/APP_VERSION';
import {READ_COMMANDS} from '@src/constants/commands';
import {read} from '@src/libs/server/API';
import {getEnvironment, isDevelopment} from '@src/libs/platform/Environment';
import {getPlatform} from '@src/libs/platform/device/getPlatform';
import Log from '@src/libs/diagnostics/Log';
import {PerformanceTraces} from './PerformanceTraces';

type StartedTiming = {startTime: number; shouldUseFirebase: boolean};

let timings: Record<string, StartedTiming | undefined> = {};

async function report(eventName: string, secondaryName: string, eventTime: number, maxExecutionTime: number) {
    // Empty parts are dropped: staging and `open_report` without a secondary name give
    // `staging.new.tallivo.open_report`.
    const name = [await getEnvironment(), 'new.tallivo', eventName, secondaryName].filter(Boolean).join('.');
    // eslint-disable-next-line no-console
    console.debug(`Timing:${name}`, eventTime);
    if (isDevelopment()) {
        return;
    }
    // A limit of 0, the default, means no limit.
    if (maxExecutionTime && eventTime > maxExecutionTime) {
        Log.warn(`${eventName} exceeded max execution time of ${maxExecutionTime}.`, {eventTime, eventName});
    }
    read(READ_COMMANDS.SEND_PERFORMANCE_TIMING, {name, value: eventTime, platform: getPlatform(), version: APP_VERSION});
}

/** Measures named operations and tells the service how long they took. */
export const Timing = {
    /** With `shouldUseFirebase`, a trace of the same name runs along. */
    start(eventName: string, shouldUseFirebase = true): void {
        // Starting a name again replaces its start time, so the duration counts from the latest
        // start.
        timings[eventName] = {startTime: performance.now(), shouldUseFirebase};
        if (shouldUseFirebase) {
            PerformanceTraces.startTrace(eventName);
        }
    },

    /** Does nothing for an operation that was never started. With a `maxExecutionTime`, taking longer is worth a warning. */
    end(eventName: string, secondaryName = '', maxExecutionTime = 0): void {
        const timing = timings[eventName];
        if (!timing) {
            return;
        }
        // Taken first, so that stopping the trace does not add to the duration.
        const eventTime = performance.now() - timing.startTime;
        timings[eventName] = undefined;
        if (timing.shouldUseFirebase) {
            PerformanceTraces.stopTrace(eventName);
        }
        // Callers do not wait for the report; its failure is logged here instead of becoming an
        // unhandled rejection.
        report(eventName, secondaryName, eventTime, maxExecutionTime).catch((error: unknown) =>
            Log.hmmm('[Timing] A duration was not reported', {eventName, error}),
        );
    },

    clearData(): void {
        timings = {};
    },
};
