const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

/** Both systems tell whether another app is installed only for the link schemes that are declared. */
module.exports = (config, { schemes }) => {
  config = withInfoPlist(config, (plist) => {
    plist.modResults.LSApplicationQueriesSchemes = schemes;
    return plist;
  });
  return withAndroidManifest(config, (android) => {
    const [queries] = (android.modResults.manifest.queries ??= [{}]);
    const isOurs = ({ data }) => schemes.includes(data?.[0]?.$['android:scheme']);
    queries.intent = [
      ...(queries.intent ?? []).filter((intent) => !isOurs(intent)),
      ...schemes.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    ];
    return android;
  });
};
