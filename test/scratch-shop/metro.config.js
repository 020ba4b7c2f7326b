const { join } = require('node:path');
const config = require('../../metro.config');
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === './pages' ? { type: 'sourceFile', filePath: join(__dirname, 'pages.ts') } : resolveRequest(context, name, platform);
module.exports = config;
