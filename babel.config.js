module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest runs CommonJS, which cannot load a screen with import() by itself.
  plugins: api.env('test') ? ['dynamic-import-node'] : [],
});
