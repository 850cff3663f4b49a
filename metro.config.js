const { request } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

// Metro's progress line takes it in a terminal, and Node.js 20 lacks it.
Promise.withResolvers ??= () => {
  const parts = {};
  parts.promise = new Promise((resolve, reject) => Object.assign(parts, { resolve, reject }));
  return parts;
};

const config = getDefaultConfig(__dirname);

// The settings are written into the code, which the bundler keeps: other settings need code of their own.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

// A phone holds the code of every feature from the start, and runs a module when something of it is first used.
// A browser gains nothing by that: there each feature comes in files of its own.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});

// Expo's own first runs what is there of a late part, though files that it needs may still be on their way.
config.transformer.asyncRequireModulePath = 'metro-runtime/src/modules/asyncRequire';

// In the browser `Animated` would bring all code of lists into the first file. Who animates a list there writes
// Animated.createAnimatedComponent(FlatList) in place of Animated.FlatList.
const animatedList = /\/components\/Animated(FlatList|SectionList)$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && animatedList.test(name) && context.originModulePath.includes('react-native-web')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Under `npm run dev` the pages reach the local back-end at their own address, as those of a build do.
const backend = process.env.VANTIRO_DEV_BACKEND;
const isCall = /^\/(user|policy|catalog|third-party|lead|dezizeri|files|jssdk|__test)\//;
if (backend) {
  config.server.enhanceMiddleware = (bundler) => (asked, reply, next) => {
    if (!isCall.test(asked.url)) return bundler(asked, reply, next);
    const { method, headers } = asked;
    const call = request(backend + asked.url, { method, headers }, (answer) => {
      reply.writeHead(answer.statusCode, answer.headers);
      answer.pipe(reply);
    });
    call.on('error', () => reply.destroy());
    asked.pipe(call);
  };
}

module.exports = config;
