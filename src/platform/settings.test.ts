// Checks how outsideUrl treats sample domains: a bare domain replaces just that part of the host,
// a full address replaces the whole URL, and null leaves it alone.
test('a partner’s sample domain gives way to the real one, wherever it is a domain', () => {
  process.env.EXPO_PUBLIC_PARTNER_DOMAINS = JSON.stringify({
    'agency.example': 'https://www.agency.test/renew?now',
    'nobody.example': null,
    'partner.example': 'partner.test',
  });
  // Loads a fresh copy of the settings after the variable is set, so an earlier load cannot hide
  // these domains.
  jest.isolateModules(() => {
    const { outsideUrl }: typeof import('./settings') = require('./settings');
    const urls = [
      'https://partner.example',
      'https://www.partner.example/visit?from=partner.example',
      'https://medicaid.agency.example/',
      'https://nobody.example/page',
      'https://notpartner.example/',
      'https://partner.example.evil.test/',
    ];
    // The last three stay unchanged: a null entry, a host that merely ends in the sample's
    // letters, and one that merely begins with it.
    expect(urls.map(outsideUrl)).toEqual([
      'https://partner.test',
      'https://www.partner.test/visit?from=partner.example',
      'https://www.agency.test/renew?now',
      ...urls.slice(3),
    ]);
  });
});
