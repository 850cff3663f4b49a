// Used by app.json. Android tells an app only of those others that it names beforehand.
const { withAndroidManifest } = require('expo/config-plugins');

const schemes = ['tel', 'mailto', 'whatsapp', 'geo', 'upi'];

const intent = (scheme) => ({
  action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
  data: [{ $: { 'android:scheme': scheme } }],
});

module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const { manifest } = changed.modResults;
    manifest.queries ??= [{}];
    const [queries] = manifest.queries;
    queries.intent = [...(queries.intent ?? []), ...schemes.map(intent)];
    return changed;
  });
