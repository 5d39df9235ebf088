/*
 * Checks how a small recorded trace of frames, stacks and samples becomes a profile tree.
 */
import {expect, test} from 'vitest';
import {toCPUProfile} from './cpuProfile';

test('samples name the nodes of one tree of calls, and a sample without a stack is idle time', () => {
    const {nodes, samples, timeDeltas, startTime, endTime} = toCPUProfile({
        resources: ['app.js'],
        frames: [{name: 'draw', resourceId: 0, line: 8, column: 1}, {name: 'main'}],
        stacks: [{frameId: 1}, {frameId: 0, parentId: 0}],
        samples: [{timestamp: 5, stackId: 1}, {timestamp: 15.5}, {timestamp: 25.5, stackId: 0}],
    });
    const nameOf = (id: number) => nodes.find((node) => node.id === id)?.callFrame.functionName;
    // Each text is a node followed by its children. Stacks 0 and 1 become nodes 3 and 4, after the
    // root and idle nodes.
    expect(nodes.map(({id, children}) => [nameOf(id), ...children.map(nameOf)].join(' '))).toEqual([
        '(root) (idle) main',
        '(idle)',
        'main draw',
        'draw',
    ]);
    expect(nodes.at(-1)?.callFrame).toMatchObject({url: 'app.js', lineNumber: 7, columnNumber: 0});
    expect(samples.map(nameOf)).toEqual(['draw', '(idle)', 'main']);
    // From 5 to 15.5 ms is 10,500 microseconds; the first sample has no predecessor and gets 0.
    expect({startTime, endTime, timeDeltas}).toEqual({startTime: 5000, endTime: 25_500, timeDeltas: [0, 10_500, 10_000]});
});
