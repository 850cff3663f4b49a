module.exports = (api) => {
  // jest runs plain CommonJS, where a lazily loaded screen's import() has to become a require().
  const plugins = api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [];
  return { presets: ['babel-preset-expo'], plugins };
};
