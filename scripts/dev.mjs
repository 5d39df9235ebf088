/** `npm run dev`: the client with hot reload, talking to the local service. */
import {spawn} from 'node:child_process';
import {ensurePackages, ROOT, toolPath} from './setup.mjs';

// toolPath reads each tool's package.json below node_modules, so the packages must be there before
// the first start.
ensurePackages();

const SERVICE_PORT = '4170';
const start = (tool, ...args) =>
    spawn(process.execPath, [toolPath(tool), ...args], {
        cwd: ROOT,
        stdio: 'inherit',
        env: {...process.env, SERVICE_URL: `http://127.0.0.1:${SERVICE_PORT}`},
    });

const processes = [start('tsx', 'watch', 'service/main.ts', '--port', SERVICE_PORT, '--data', '.data/dev'), start('vite')];
// Service and client live together: when either exits, both are told to stop, so neither keeps
// running alone.
for (const child of processes) {
    child.on('exit', (code) => {
        processes.forEach((other) => other.kill());
        process.exitCode = code ?? 0;
    });
}
