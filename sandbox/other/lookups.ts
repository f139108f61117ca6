/*
 * Stands in for two look-up services, each as its own Hono app. `psma` searches a fixed list of
 * places, which is built once on loading, and gives suggestions whose ids lead to the details of
 * one place. `idLookup` derives an id from an e-mail address and stores nothing.
 */
import { Hono } from 'hono';

type Place = {
  id: string;
  number: string;
  street: string;
  type: string;
  suburb: string;
  state: string;
  postcode: string;
};

const streets = [
  ['WATTLE', 'STREET', 'ULTIMO', 'NSW', '2007'],
  ['GEORGE', 'STREET', 'SYDNEY', 'NSW', '2000'],
  ['COLLINS', 'STREET', 'MELBOURNE', 'VIC', '3000'],
  ['BANKSIA', 'AVENUE', 'BRUNSWICK', 'VIC', '3056'],
  ['EAGLE', 'TERRACE', 'AUCHENFLOWER', 'QLD', '4066'],
  ['JETTY', 'ROAD', 'GLENELG', 'SA', '5045'],
  ['HAY', 'STREET', 'PERTH', 'WA', '6000'],
  ['SALAMANCA', 'PLACE', 'HOBART', 'TAS', '7000'],
  ['MITCHELL', 'STREET', 'DARWIN CITY', 'NT', '0800'],
  ['LONDON', 'CIRCUIT', 'CANBERRA', 'ACT', '2601'],
];
/**
 * Ten streets with five numbers each make 50 places. The id holds both positions: `A03` is street
 * 0 with number 3, which is 25 WATTLE STREET. Reordering either list changes the ids.
 */
const places: Place[] = streets.flatMap(([street, type, suburb, state, postcode], s) =>
  ['1', '12', '18', '25', '101'].map((number, n) => ({
    id: `A${s}${n}`,
    number,
    street,
    type,
    suburb,
    state,
    postcode,
  })),
);
const line = ({ number, street, type, suburb, state, postcode }: Place) =>
  `${number} ${street} ${type}, ${suburb} ${state} ${postcode}`;

/** The address look-up: finds a place by the beginnings of its words. */
export function psma() {
  const app = new Hono();
  app.use(async (c, next) => {
    const key = c.req.header('API-KEY');
    // The key has to come twice, in both headers and alike; in Authorization it stands without a
    // prefix.
    if (!key || c.req.header('Authorization') !== key) return c.json({ fault: { faultstring: 'Invalid ApiKey' } }, 401);
    return next();
  });
  app.get('/predictive/address', (c) => {
    const words = c.req.query('query')?.toUpperCase().replace(/,/g, '').split(/\s+/).filter(Boolean) ?? [];
    // Counts the cleaned words with single spaces between them, so '1 W' is long enough. A missing
    // query counts as empty and gets the 400.
    if (words.join(' ').length < 3) return c.json({ messages: 'At least 3 characters' }, 400);
    const found = places.filter((place) => {
      const parts = line(place).replace(/,/g, '').split(' ');
      // Each word must begin some part of the address, in any order: 'syd 12 geo' finds 12 GEORGE
      // STREET, SYDNEY, and '1 hay' finds the numbers 1, 12, 18 and 101 in HAY STREET. Commas are
      // taken out on both sides, as they would spoil the match.
      return words.every((word) => parts.some((part) => part.startsWith(word)));
    });
    const limit = Number(c.req.query('maxNumberOfResults') ?? 10);
    return c.json({ suggest: found.slice(0, limit).map((place) => ({ address: line(place), id: place.id })) });
  });
  app.get('/predictive/address/:id', (c) => {
    const place = places.find(({ id }) => id === c.req.param('id'));
    if (!place) return c.json({ messages: 'Unknown address' }, 404);
    const properties = {
      formatted_address: line(place),
      locality_name: place.suburb,
      postcode: place.postcode,
      state_territory: place.state,
      street_name: place.street,
      street_type: place.type,
      street_number_1: place.number,
    };
    return c.json({ address: { properties } });
  });
  return app;
}

/** The id look-up: one marketing id for each e-mail address. */
export function idLookup() {
  const app = new Hono();
  app.get('/:list/:email', (c) => {
    if (!c.req.header('Authorization')?.startsWith('Basic ')) return c.json({}, 401);
    // Six bytes in hex make twelve digits: `ada@ex` gives 616461406578. The same address gets the
    // same id again, also after a restart.
    return c.json({ aws_id: `marketing-${Buffer.from(c.req.param('email')).toString('hex').slice(0, 12)}` });
  });
  return app;
}
