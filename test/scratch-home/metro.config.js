const { join } = require('node:path');
const config = require('../../metro.config');
const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, name, platform) =>
  name === './pages' ? { type: 'sourceFile', filePath: join(__dirname, 'pages.tsx') }
  : name === '../../shell/LaterPage' && context.originModulePath.endsWith('AuthNavigator.tsx') ? { type: 'sourceFile', filePath: join(__dirname, 'Walk.tsx') }
  : resolveRequest(context, name, platform);
module.exports = config;
