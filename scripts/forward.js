const { request } = require('node:http');

const addresses = /^\/(phone|sandbox|api|helper|content|psma|id-lookup|gateway|pictures)([/?]|$)/;

/** Passes the sandbox's addresses on to the sandbox, so that the app finds its services under its own address. */
exports.forwardTo = (port) => (next) => (req, res, skip) => {
  if (!addresses.test(req.url)) return next(req, res, skip);
  const { method, headers, url } = req;
  const out = request({ host: '127.0.0.1', port, path: url, method, headers }, (reply) => {
    res.writeHead(reply.statusCode, reply.headers);
    reply.pipe(res);
  });
  out.on('error', () => res.writeHead(502).end());
  return req.pipe(out);
};
