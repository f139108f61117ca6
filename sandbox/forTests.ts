import { createClient, defaultTarvelClientConfig } from '../src/client/Client';
import { SDKContext } from '../src/client/SDKContext';
import { customerOf, happen } from './people/happen';
import { startSandbox } from './server';
import { DEMO_PASSWORD } from './world/demoCustomers';
import { type Switches, World } from './world/World';

type Running = Awaited<ReturnType<typeof startSandbox>>;

/** Gives a test file a sandbox of its own, with the app's client pointed at it; each test begins with a new world. */
export function sandboxForTests(switches?: Partial<Switches>) {
  let running: Running;
  beforeAll(async () => {
    running = await startSandbox();
  });
  beforeEach(() => {
    Object.assign(running.world, new World(switches));
    const { clientRef } = SDKContext.getState();
    const { url } = running;
    clientRef.current = createClient({
      ...clientRef.current.config,
      requestTimeout: defaultTarvelClientConfig.requestTimeout, // a test may have let the last one wait for less
      baseURL: `${url}/api/v3/`,
      contentfulHost: `${url}/content`,
      contentfulAccessToken: 'token',
      contentfulSpace: 'space',
      psmaBaseURL: `${url}/psma`,
      awsBaseURL: `${url}/id-lookup`,
    });
  });
  afterEach(() => SDKContext.getState().clearHALMAdapterAuthentication());
  afterAll(() => running.close());

  return {
    get world() {
      return running.world;
    },
    get url() {
      return running.url;
    },
    /** See `goesWrong`. */
    goWrong: (...mishap: Parameters<Running['goWrong']>) => running.goWrong(...mishap),
    goRight: () => running.goRight(),
    /** The record of a demo customer, by the first name. */
    customer: (name: string) => customerOf(running, name),
    /** Sends a request as it stands, such as "POST service/activate", and gives back the body of the reply with its status. */
    async ask(request: string, body?: object) {
      const [method, path] = request.split(' ');
      const token = SDKContext.getState().halmAuthCredentialsRef.current?.token;
      const headers = { 'Content-Type': 'application/json', ...(token && { Authorization: `Bearer ${token}` }) };
      const reply = await fetch(`${running.url}/api/v3/${path}`, { method, headers, body: JSON.stringify(body) });
      return { status: reply.status, ...(await reply.json()) };
    },
    /** See `happen`. */
    happen: (name: string, event: string) => happen(running, name, event),
    /** Signs the client in as a demo customer. */
    async signIn(name: string) {
      const { clientRef, authenticateHALMAdapter } = SDKContext.getState();
      const result = await clientRef.current.login(`${name}@demo.example`, DEMO_PASSWORD);
      authenticateHALMAdapter(result.getSuccess()!);
    },
  };
}
