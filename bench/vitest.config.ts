/*
 * Configures the benchmark run and reports it. Tests leave their figures in their metadata; once
 * the run ends, the reporter gathers them from there, prints one table, then the errors, and sets
 * the exit code. The table goes to standard output, while progress and errors go to standard
 * error, so the table can be piped away by itself.
 */
import path from 'node:path';
import {defineConfig} from 'vitest/config';
import type {Reporter, TestModule} from 'vitest/node';
import type {Figure} from './figures';

const HEADS = ['', 'Ratio', 'Aim', '', 'Measured'];

/**
 * The verdict uses the exact ratio, not the rounded one: 1.504 against an aim of 1.5 shows as 1.50
 * and still as TOO MUCH.
 */
const toRow = ({what, ratio, aim, detail}: Figure) => [what, ratio.toFixed(2), `≤ ${aim}`, ratio <= aim ? 'holds' : 'TOO MUCH', detail];

function print(rows: readonly string[][]) {
    // A column is as wide as its longest cell, heading included. Ratios are padded on the left so
    // that their decimals line up: under "Ratio", five wide, 1.20 becomes " 1.20".
    const widths = HEADS.map((_, column) => Math.max(...rows.map((row) => row[column]?.length ?? 0)));
    for (const row of rows) {
        console.log(
            row
                .map((cell, column) => (column === 1 ? cell.padStart(widths[1] ?? 0) : cell.padEnd(widths[column] ?? 0)))
                .join('  ')
                .trimEnd(),
        );
    }
}

/** Prints all figures of a run as one table. The run fails when one misses its aim. */
class TableReporter implements Reporter {
    onTestModuleStart(module: TestModule) {
        // Leaves the bare name: bench/store.bench.ts becomes store.
        console.error(`Measuring ${module.relativeModuleId.replace(/^bench\/|\.bench\.ts$/g, '')}`);
    }

    onTestRunEnd(modules: readonly TestModule[], errors: readonly unknown[]) {
        // Sorted by module, the table keeps its order from run to run, whatever order the modules
        // ran in. toSorted copies, as the list is read-only.
        const inOrder = modules.toSorted((one, other) => one.moduleId.localeCompare(other.moduleId));
        const tests = inOrder.flatMap((module) => [...module.children.allTests()]);
        const figures = tests.flatMap((test) => test.meta().figures ?? []);
        print([HEADS, ...figures.map(toRow)]);
        // This reporter takes the place of the default one, so a failed test would go unexplained
        // without these lines.
        for (const test of tests) {
            test.result().errors?.forEach((error) =>
                console.error(`\n${test.fullName} could not be measured: ${error.stack ?? error.message}`),
            );
        }
        // Errors outside the tests, such as a module that cannot be imported, belong to no test
        // and are collected separately.
        for (const error of [...errors, ...modules.flatMap((module) => module.errors())]) {
            console.error(error);
        }
        if (figures.some(({ratio, aim}) => ratio > aim)) {
            // Setting the code instead of exiting lets the runner finish its own shutdown.
            process.exitCode = 1;
        }
    }
}

/**
 * The root is the folder above this one, so the include pattern and the module names begin with
 * bench/. A test has five minutes, a hook two.
 */
export default defineConfig({
    root: path.resolve(import.meta.dirname, '..'),
    resolve: {tsconfigPaths: true},
    test: {
        include: ['bench/*.bench.ts'],
        environment: 'node',
        // One after the other: two measurements at a time would measure each other.
        fileParallelism: false,
        testTimeout: 300_000,
        hookTimeout: 120_000,
        reporters: [new TableReporter()],
    },
});
