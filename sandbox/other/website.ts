/*
 * Serves the website pages that the app links to, from texts kept in a light markup. `website`
 * turns each entry of `pages` into a finished HTML string when the app is created, with `draw`
 * making one element from each line, and registers a route for it. Prices and legal texts come
 * from the same sources as the rest of the sandbox, so the pages agree with it.
 */
import { Hono } from 'hono';
import { trimTrailingSlash } from 'hono/trailing-slash';
import { ui } from '../../src/base/texts/ui';
import { helpQuestions, stories } from '../content/entries';
import { legal } from '../content/legal';
import { plans } from '../world/catalogue';
import { dollars } from '../world/money';

/**
 * Shared by the help page and the contact page; a change shows on both.
 */
const chat = `Chat to us in the app: in *Settings*, tap *Help & Support*.
${ui.HW_ChatText_available}`;

/** The pages of the operator's website that the app links to: headline and text, written as for the content service. */
const pages: Record<string, [headline: string, text: string]> = {
  '': [
    'Mobile that’s not all talk',
    `${legal['about-tarvel'][1]}
# Our plans
${plans.map(({ name, price }) => `- ${name}: ${dollars(price!)} each month`).join('\n')}`,
  ],
  'purpose/join-tarvel': [
    'Join your friend on tarvel',
    `Get the tarvel app, choose a plan and add your friend’s code to your order.
Once your plan starts, you both get $10 towards your next renewal.`,
  ],
  'terms-policies/app-terms-of-use': legal['terms-and-conditions'],
  'plan/esim': [
    'Phones that take an eSIM',
    `Most phones sold since 2019 do, unless they are locked to a provider.
Dial *#06#: a phone that shows an EID takes an eSIM.`,
  ],
  planting: [
    'How the planting program works',
    `We plant your first tree when your plan starts, and one more each time it renews.
Local nurseries and landcare groups do the planting. If a tree dies, we replace it in the next planting season.
Once you have 30GB in your data bank, you can also donate 20GB of it for one more tree.`,
  ],
  'planting/locations': ['Where we plant', stories.map(([title, text]) => `# ${title}\n${text}`).join('\n')],
  help: [
    'How can we help?',
    `${helpQuestions.map(([question, answer]) => `# ${question}\n${answer}`).join('\n')}
# Something else?
${chat}`,
  ],
  'help/support/tickets/new': ['We would love to hear from you', chat],
  'track/TVL1024': [
    'Parcel TVL1024',
    `Your tarvel SIM card has been posted.
Cards arrive within 1-3 business days.`,
  ],
};

const style = `body { max-width: 34em; margin: 0 auto; padding: 2em 1.5em; background: #FEEBE7; color: #121252;
  font: 16px/1.5 system-ui, sans-serif } h1, h2 { line-height: 1.25 } h2 { margin: 1.5em 0 0; font-size: 1.1em }
  li { margin-left: 1em } img { width: 100%; border-radius: 20px }`;

/**
 * The first two characters choose the element: '# Our plans' becomes an `h2`, '- ' starts an `li`,
 * and anything else is a `p`. The tag is read from `line`, since `text` has already lost the mark.
 * Bold needs two asterisks within one line, so the single one in 'Dial *#06#' stays as it is.
 */
function draw(line: string) {
  const text = line.replace(/^[-#] /, '').replace(/\*([^*]+)\*/g, '<b>$1</b>');
  const tag = { '- ': 'li', '# ': 'h2' }[line.slice(0, 2)] ?? 'p';
  return `<${tag}>${text}</${tag}>`;
}

export function website() {
  const app = new Hono();
  // Routes are registered without a slash at the end; this sends a visitor of `/help/` on to
  // `/help`.
  app.use(trimTrailingSlash());
  for (const [path, [headline, text]] of Object.entries(pages)) {
    // Splitting at runs of line breaks keeps blank lines from becoming empty paragraphs.
    const body = text.split(/\n+/).map(draw).join('');
    const page = `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width">
<title>${headline}</title><style>${style}</style>
<img src="/pictures/grove.png" alt=""><h1>${headline}</h1>${body}</html>`;
    // The empty key becomes `/`, the front page. Handlers send the string made above, so later
    // changes to the plans don't show until `website` is called again.
    app.get(`/${path}`, (c) => c.html(page));
  }
  return app;
}
