const http = require('node:http');
const { dirname } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { firebaseFiles, settingsFile } = require('./settings/read');

const config = getDefaultConfig(__dirname);

// Modules run when they are first used, not when the app starts. With live bindings, which nothing here needs, those
// would be left out whose default export is imported.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

const settings = settingsFile();
config.watchFolders.push(dirname(settings)); // Metro reads no file outside of the folders that it knows
const firebase = firebaseFiles();
config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'halwen-settings') return { type: 'sourceFile', filePath: settings }; // of this build (settings/read.js)
  // Where a phone is linked to Firebase, NAME.firebase.ts takes the place of NAME.ts.
  const sourceExts = [...(firebase[platform] ? ['firebase.ts'] : []), ...context.sourceExts];
  return context.resolveRequest({ ...context, sourceExts }, name, platform);
};

// The barcode reader of the web page is a WebAssembly file of our own.
config.resolver.assetExts.push('wasm');

// One origin while developing: what is not the app's own code is answered by the local back end (npm run dev).
const backEnd = { host: '127.0.0.1', port: Number(process.env.PORT ?? 8080) };
const answeredThere =
  /^\/(rest|authorizationserver|payment|eBucksService|maps|1|control|outside|medias|gateway|pages|halwen|help|virtual-doctor)\b/;
config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  if (!answeredThere.test(request.url)) return metro(request, response, next);
  const call = http.request(
    { ...backEnd, path: request.url, method: request.method, headers: request.headers },
    (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    },
  );
  call.on('error', (error) => {
    if (response.headersSent) return response.destroy();
    response.writeHead(502, { 'content-type': 'text/plain' });
    response.end(`The local back end does not answer: ${error.message}`);
  });
  request.pipe(call);
};

module.exports = config;
