import {spawn} from 'node:child_process';

/** Ends the service when this process is gone, however it ended. */
const END_WITH_PARENT = `data:text/javascript,process.once('disconnect', () => process.kill(process.pid, 'SIGTERM'))`;

const RESTART_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** Runs the service once. Says where it listens, and how it ended; its words go to the terminal. */
function runService(parameters: string[], onListening: (address: string) => void, onEnd: (reason: string) => void) {
    const service = spawn(process.execPath, [...process.execArgv, '--import', END_WITH_PARENT, ...parameters], {
        stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
    });
    const stop = () => service.kill();
    process.once('exit', stop);
    service.once('error', (error) => console.error(error));
    service.once('close', (code, signal) => {
        process.off('exit', stop);
        onEnd(`The local service ended with ${signal ?? `code ${code}`}`);
    });
    service.stdout?.on('data', (chunk: Buffer) => {
        process.stdout.write(chunk);
        const address = /http:\/\/127\.0\.0\.1:\d+/.exec(chunk.toString())?.[0];
        if (address) {
            onListening(address);
        }
    });
}

/** Starts the local service as a process of its own, and again at the same address when it ends. Resolves with that address. */
export function startLocalService(script: string, dataFolder: string): Promise<string> {
    return new Promise((resolve, reject) => {
        let port: string | undefined;
        let pause = RESTART_PAUSE;
        const start = () => runService([script, '--port', port ?? '0', '--data', dataFolder], handleListening, handleEnd);

        function handleListening(address: string) {
            port ??= new URL(address).port;
            pause = RESTART_PAUSE;
            resolve(address);
        }
        function handleEnd(reason: string) {
            if (!port) {
                reject(new Error(reason));
                return;
            }
            // The pause also lets this process end first, when one signal has reached both.
            setTimeout(() => {
                console.error(`${reason}. Starting it again.`);
                start();
            }, pause);
            pause = Math.min(pause * 2, LONGEST_PAUSE);
        }
        start();
    });
}
