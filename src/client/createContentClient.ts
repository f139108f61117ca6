import { type ContentfulClientApi, createClient } from 'contentful';

export const CONTENT_TIMEOUT = 2000;

type Settings = { contentfulHost: string; contentfulAccessToken: string; contentfulSpace: string };
export type ContentClient = ContentfulClientApi<undefined>;

/** Where the service is played by another host, the parts of its address. */
function hostOf(address: string) {
  const [, scheme, host, basePath] = /^(https?):\/\/([^/]+)(.*)$/.exec(address) ?? [];
  return host && { insecure: scheme === 'http', host, basePath };
}

/** The content service's client. It is made when it is first asked for: without its settings it can't exist. */
export function createContentClient({ contentfulHost, contentfulAccessToken, contentfulSpace }: Settings) {
  let client: ContentClient | undefined;
  return () => {
    client ??= createClient({
      ...hostOf(contentfulHost),
      accessToken: contentfulAccessToken,
      space: contentfulSpace,
      timeout: CONTENT_TIMEOUT,
      retryOnError: false,
    });
    return client;
  };
}
