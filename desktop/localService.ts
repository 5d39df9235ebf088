import {spawn} from 'node:child_process';

/** Ends the service when this process is gone, however it ended. */
const END_WITH_PARENT = `data:text/javascript,process.once('disconnect', () => process.kill(process.pid, 'SIGTERM'))`;

/** Starts the local service as a process of its own. Resolves with its address once it listens; its words go to the terminal. */
export function startLocalService(script: string, dataFolder: string): Promise<string> {
    const service = spawn(
        process.execPath,
        [...process.execArgv, '--import', END_WITH_PARENT, script, '--port', '0', '--data', dataFolder],
        {
            stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
        },
    );
    process.once('exit', () => service.kill());
    return new Promise((resolve, reject) => {
        service.once('error', reject);
        service.once('exit', (code) => reject(new Error(`The local service ended with code ${code}`)));
        service.stdout?.on('data', (chunk: Buffer) => {
            process.stdout.write(chunk);
            const address = /http:\/\/127\.0\.0\.1:\d+/.exec(chunk.toString())?.[0];
            if (address) {
                resolve(address);
            }
        });
    });
}
