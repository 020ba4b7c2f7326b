// The web page's build with the gallery in place of the app (npm run gallery).
const { join } = require('node:path');
const config = require('../../metro.config');

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === './index.ts' && context.originModulePath.endsWith('index.web.ts')
    ? { type: 'sourceFile', filePath: join(__dirname, 'index.tsx') }
    : resolveRequest(context, name, platform);

module.exports = config;
