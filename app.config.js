/** Over-the-air updates. Only a test build runs downloaded code whose signature it can't check. */
function updatesOf(settings) {
  const { APP_ENV, HOT_UPDATE_URL: url, HOT_UPDATE_CERTIFICATE: certificate } = settings;
  if (!url) return { enabled: false };
  if (!certificate)
    return ['dev', 'test'].includes(APP_ENV) ? { enabled: true, url } : { enabled: false };
  return {
    enabled: true,
    url,
    codeSigningCertificate: certificate,
    codeSigningMetadata: {
      keyid: settings.HOT_UPDATE_CERTIFICATE_KEY_ID || 'main',
      alg: 'rsa-v1_5-sha256',
    },
  };
}

/** Adds to `app.json` what depends on the build's settings. */
module.exports = ({ config }) => {
  const settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
  return { ...config, updates: { ...config.updates, ...updatesOf(settings) } };
};
