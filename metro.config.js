const { createHash } = require('node:crypto');
const { request } = require('node:http');
const { join } = require('node:path');
const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const { withBrowserFiles } = require('./scripts/metro/withBrowserFiles');

const config = getDefaultConfig(__dirname);

// The settings are compiled into a library, which the cache would else keep from an earlier build.
const settings = JSON.stringify(getConfig(__dirname).exp.extra ?? {});
config.cacheVersion += createHash('sha256').update(settings).digest('hex');

// Modules run when they are first used, not all of them before the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The workshop is a second build for the browser, in which these modules stand in for the app's.
const workshop = {
  '@/app/register': './tests/workshop/register.tsx',
  './fixedFlags': './tests/workshop/fixedFlags.ts',
};

if (process.env.WORKSHOP) {
  config.resolver.resolveRequest = (context, name, platform) =>
    Object.hasOwn(workshop, name)
      ? { type: 'sourceFile', filePath: join(__dirname, workshop[name]) }
      : context.resolveRequest(context, name, platform);
}

// In development the page comes from this server and the operator's services from their own.
const services = /^\/(gateway|identity|flags|esim|video|web|icons|operator)(\/|\?|$)/;
const operatorPort = process.env.OPERATOR_PORT;

if (operatorPort) {
  config.server.enhanceMiddleware = (metro) => (incoming, outgoing, next) => {
    if (!services.test(incoming.url)) return metro(incoming, outgoing, next);
    const { url: path, method, headers } = incoming;
    const forwarded = request({ port: operatorPort, path, method, headers }, (answer) => {
      outgoing.writeHead(answer.statusCode, answer.headers);
      answer.pipe(outgoing);
    });
    forwarded.on('error', next);
    return incoming.pipe(forwarded);
  };
}

module.exports = process.env.BROWSER_BUILD ? withBrowserFiles(config) : config;
