const { AndroidConfig, withAndroidManifest, withMainApplication } = require('expo/config-plugins');

/** Android only reports other apps whose link schemes the manifest declares: the game and the dialler. */
const LINKS = ['plov', 'tel'];

/** Whether the build uses plain HTTP, as local servers do. */
function usesPlainServer() {
  const settings = process.env.EXPO_PUBLIC_SETTINGS;
  return !!settings && /^http:/.test(JSON.parse(settings).SERVER_ORIGIN ?? '');
}

const withRights = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    const intents = LINKS.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const queries = (manifest.queries ??= [{}]);
    queries[0].intent = [...(queries[0].intent ?? []), ...intents];
    if (usesPlainServer()) {
      const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
      application.$['android:usesCleartextTraffic'] = 'true';
    }
    return project;
  });

const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';
const START = '    super.onCreate()\n';

/** The system's own alerts and its navigation bar are dark like the app, also on a phone in light mode. */
const withDarkSystem = (config) =>
  withMainApplication(config, (project) => {
    const { contents } = project.modResults;
    if (!contents.includes(START)) throw new Error('MainApplication has no onCreate');
    const dark = `    ${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_YES)\n`;
    if (!contents.includes(dark))
      project.modResults.contents = contents.replace(START, START + dark);
    return project;
  });

/** Adds to the Android project what `app.json` has no field for. */
module.exports = (config) => withDarkSystem(withRights(config));
