const { request } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not all of them before the first screen.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// In development the page comes from this server and the operator's services from their own.
const services = /^\/(gateway|identity|flags|esim|web|icons|operator)(\/|\?|$)/;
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

module.exports = config;
