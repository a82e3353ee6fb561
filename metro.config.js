const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { homeOf } = require('./scripts/lists');

const config = getDefaultConfig(__dirname);
// What the builds leave behind is no source.
config.resolver.blockList = [new RegExp(`^${__dirname}/(dist|android|ios|test-results)/.*`)];
// Other plug-ins write other files, so what the old ones have left in the cache is of no use.
config.cacheVersion = ['lists', 'nameActions']
  .map((name) => readFileSync(`${__dirname}/scripts/${name}.js`, 'utf8'))
  .join('');

config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, homeOf(name), platform);

// While developing, the page's host is not the service, which knows the settings.
const service = process.env.ZEMTAK_SERVICE;
config.server.enhanceMiddleware = (serve) => (request, response, next) =>
  service && request.url === '/config.json'
    ? response.writeHead(302, { Location: `${service}/config.json` }).end()
    : serve(request, response, next);

module.exports = config;
