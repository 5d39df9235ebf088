/*
 * Posts commands to the running service as HTTP forms and hands back the parsed JSON. Signing in
 * stores the session token, which later calls of `send` then carry by themselves.
 */
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {RunningService} from './index';

export interface Reply {
    jsonCode: number;
    message?: string;
    lodexData: LodexUpdate[];
    previousUpdateID?: number;
    lastUpdateID?: number;
    [field: string]: unknown;
}

/** Speaks to a running service as a client would, without being one. */
export class TestClient {
    authToken = '';

    constructor(private readonly service: RunningService) {}

    /** Signs a person in, and up before when nobody has this login. */
    static async signIn(service: RunningService, email: string): Promise<TestClient> {
        const client = new TestClient(service);
        await client.send('BeginSignIn', {email});
        // No code after the first command is taken to mean that the login is new.
        if (!service.codes.has(email)) {
            await client.send('SignUpUser', {email});
        }
        const reply = await client.send('SigninUser', {email, validateCode: service.codes.get(email) ?? ''});
        client.authToken = String(reply.authToken);
        return client;
    }

    /**
     * A refusal resolves like a success, so callers must look at `jsonCode`; a body that isn't
     * JSON rejects.
     */
    async send(command: string, parameters: Record<string, string | number | File> = {}): Promise<Reply> {
        const form = new FormData();
        // Parameters come last, so a test can pass its own `authToken`.
        for (const [name, value] of Object.entries({authToken: this.authToken, ...parameters})) {
            form.set(name, typeof value === 'object' ? value : String(value));
        }
        const response = await fetch(`${this.service.url}/api/${command}?`, {method: 'POST', body: form});
        return response.json();
    }
}
