import {isEqual} from 'es-toolkit';
import CONST from '@src/constants/CONST';

const START = '_start';
const END = '_end';
const SIDEBAR_LOADED = `${CONST.TIMING.SIDEBAR_LOADED}${END}`;
const CONTENT_TO_INTERACTION = 'contentAppeared_To_screenTTI';

/** What is measured when a phase of the launch ends. The first marks come from whatever starts the page, if it sets them. */
const LAUNCH_MEASURES: Record<string, Array<{name: string; from: string; to?: string}>> = {
    nativeLaunchEnd: [{name: 'nativeLaunch', from: 'nativeLaunchStart'}],
    downloadEnd: [{name: 'codeDownload', from: 'downloadStart'}],
    runCodeEnd: [{name: 'runCode', from: 'runCodeStart'}],
    appCreationEnd: [
        {name: 'appCreation', from: 'appCreationStart'},
        {name: 'nativeLaunchEnd_To_appCreationStart', from: 'nativeLaunchEnd', to: 'appCreationStart'},
    ],
    contentAppeared: [{name: 'appCreationEnd_To_contentAppeared', from: 'appCreationEnd'}],
};

const LAUNCH_METRICS = [
    'nativeLaunch',
    'nativeLaunchEnd_To_appCreationStart',
    'appCreation',
    'appCreationEnd_To_contentAppeared',
    CONTENT_TO_INTERACTION,
    'runCode',
    'codeDownload',
    'TTI',
    'regularAppStart',
    'appStartedToReady',
];

let markObserver: PerformanceObserver | undefined;

/** A mark that was never set leaves its measure out, and nothing else happens. */
function measureFailSafe(name: string, startMark: string, endMark?: string): void {
    try {
        performance.measure(name, startMark, endMark);
    } catch (error) {
        // eslint-disable-next-line no-console
        console.debug(error instanceof Error ? error.message : error);
    }
}

/** Measures the time until the page answers its user. */
function measureTTI(endMark?: string): void {
    const whenIdle = globalThis.requestIdleCallback ?? ((callback: () => void) => setTimeout(callback, 0));
    whenIdle(() => requestAnimationFrame(() => measureFailSafe('TTI', 'nativeLaunchStart', endMark)));
}

function handleMark(name: string) {
    for (const measure of LAUNCH_MEASURES[name] ?? []) {
        measureFailSafe(measure.name, measure.from, measure.to ?? name);
    }
    if (name.endsWith(END)) {
        const operation = name.slice(0, -END.length);
        measureFailSafe(operation, `${operation}${START}`, name);
    }
    if (name === SIDEBAR_LOADED) {
        measureFailSafe(CONTENT_TO_INTERACTION, 'contentAppeared', name);
        measureTTI(name);
    }
}

function disableMonitoring(): void {
    markObserver?.disconnect();
    markObserver = undefined;
}

function getPerformanceMetrics(): PerformanceEntry[] {
    return LAUNCH_METRICS.flatMap((name) => performance.getEntriesByName(name, 'measure')).filter(({duration}) => duration > 0);
}

function isRecord(value: unknown): value is Record<string, unknown> {
    return typeof value === 'object' && value !== null;
}

/** The members of a record that differ from those of another. */
function diffObject(object: Record<string, unknown>, base: Record<string, unknown>): Record<string, unknown> {
    return Object.fromEntries(
        Object.entries(object)
            .filter(([name, value]) => !isEqual(value, base[name]))
            .map(([name, value]) => {
                const baseValue = base[name];
                return [name, isRecord(value) && isRecord(baseValue) ? diffObject(value, baseValue) : value];
            }),
    );
}

/** Named marks on the page's timeline, and what was measured between them. */
export const Performance = {
    markStart: (name: string, detail?: unknown) => performance.mark(`${name}${START}`, {detail}),
    markEnd: (name: string, detail?: unknown) => performance.mark(`${name}${END}`, {detail}),
    measureFailSafe,
    measureTTI,
    disableMonitoring,

    /** From now on every end mark makes its measure; so do those set before. */
    enableMonitoring(): void {
        disableMonitoring();
        markObserver = new PerformanceObserver((list) => list.getEntries().forEach(({name}) => handleMark(name)));
        markObserver.observe({type: 'mark', buffered: true});
    },

    /** The phases of the launch that took any time. */
    getPerformanceMetrics,
    getPerformanceMeasures: () => performance.getEntriesByType('measure'),

    printPerformanceMetrics(): void {
        const lines = getPerformanceMetrics().map(({name, duration}) => `\u2022 ${name}: ${duration.toFixed(1)}ms`);
        if (lines.length > 0) {
            globalThis.alert(['Performance', ...lines].join('\n'));
        }
    },

    /** Calls back for every measure, past ones too. Gives the function that ends it. */
    subscribeToMeasurements(callback: (entry: PerformanceEntry) => void): () => void {
        const observer = new PerformanceObserver((list) => list.getEntries().forEach(callback));
        observer.observe({type: 'measure', buffered: true});
        return () => observer.disconnect();
    },

    diffObject,

    /** Screens can be traced on phones only; here they stay as they are. */
    withRenderTrace:
        (_trace: {id: string}) =>
        <Screen>(screen: Screen): Screen =>
            screen,
};
