import Log from './Log';

/** What the page's own profiler records. A stack is its top frame and the stack below it. */
export interface ProfilerTrace {
    resources: string[];
    frames: Array<{name: string; resourceId?: number; line?: number; column?: number}>;
    stacks: Array<{frameId: number; parentId?: number}>;
    samples: Array<{timestamp: number; stackId?: number}>;
}

interface RunningProfiler {
    stop: () => Promise<ProfilerTrace>;
}

declare const Profiler: new (options: {sampleInterval: number; maxBufferSize: number}) => RunningProfiler;

const SAMPLE_INTERVAL = 10;
const MOST_SAMPLES = 10_000;

const ROOT_ID = 1;
const IDLE_ID = 2;
const getNodeID = (stackId: number | undefined, otherwise: number) => (stackId === undefined ? otherwise : stackId + IDLE_ID + 1);

/** A trace as the developer tools read it: a tree of calls, with times in microseconds and lines counted from 0. */
export function toCPUProfile({resources, frames, stacks, samples}: ProfilerTrace) {
    const createNode = (id: number, {name, resourceId = -1, line = 0, column = 0}: ProfilerTrace['frames'][number]) => ({
        id,
        callFrame: {
            functionName: name,
            scriptId: String(resourceId + 1),
            url: resources[resourceId] ?? '',
            lineNumber: line - 1,
            columnNumber: column - 1,
        },
        children: id === ROOT_ID ? [IDLE_ID] : [],
    });
    const nodes = [
        createNode(ROOT_ID, {name: '(root)'}),
        createNode(IDLE_ID, {name: '(idle)'}),
        ...stacks.map(({frameId}, stackId) => createNode(getNodeID(stackId, ROOT_ID), frames[frameId] ?? {name: ''})),
    ];
    stacks.forEach(({parentId}, stackId) => nodes[getNodeID(parentId, ROOT_ID) - 1]?.children.push(getNodeID(stackId, ROOT_ID)));
    const times = samples.map(({timestamp}) => Math.round(timestamp * 1000));
    return {
        nodes,
        startTime: times[0] ?? 0,
        endTime: times.at(-1) ?? 0,
        samples: samples.map(({stackId}) => getNodeID(stackId, IDLE_ID)),
        timeDeltas: times.map((time, index) => time - (times[index - 1] ?? time)),
    };
}

let running: RunningProfiler | undefined;

/** Begins to sample what this window is busy with. Where the page may not do that, there is no profile. */
export function startProfiling() {
    try {
        running ??= new Profiler({sampleInterval: SAMPLE_INTERVAL, maxBufferSize: MOST_SAMPLES});
    } catch (error) {
        Log.hmmm('[ProfilingToolMenu] The profiler did not start', {error: String(error)});
    }
}

/** Gives nothing when this window has not been sampling, as after a restart. */
export async function stopProfiling() {
    const profiler = running;
    running = undefined;
    return profiler && toCPUProfile(await profiler.stop());
}
