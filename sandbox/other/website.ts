import { Hono } from 'hono';
import { legal } from '../content/legal';

/** The pages of the operator's website that the app links to: headline and text. */
const pages: Record<string, [headline: string, text: string]> = {
  'terms-policies/app-terms-of-use': legal['terms-and-conditions'],
  'plan/esim': [
    'Phones that take an eSIM',
    `Most phones since 2019 do, unless they are locked to a provider.
Dial *#06#: a phone that shows an EID takes an eSIM.`,
  ],
};

export function website() {
  const app = new Hono();
  for (const [path, [headline, text]] of Object.entries(pages)) {
    const lines = text.split('\n').map((line) => `<p>${line.replace(/^[-#] |\*(?!#)/g, '')}</p>`);
    app.get(`/${path}`, (c) =>
      c.html(`<!doctype html><html lang="en"><title>${headline}</title><h1>${headline}</h1>${lines.join('')}</html>`),
    );
  }
  return app;
}
