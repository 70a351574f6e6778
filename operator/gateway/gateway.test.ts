/*
 * Tests the gateway from the caller's side: the token exchange, GraphQL, the contact of a
 * customer, the privacy profile, the configuration, and the operator's faults and resets. Each
 * test starts an operator of its own and closes it afterwards, because tests here revoke tokens,
 * change contacts, use up faults and reset customers, which would otherwise leak into the next
 * one. Most log in first and pass the headers of that login on with their calls.
 */
import { type TestOperator, build, gatewayHeaders, jsonRequest, startForTest } from '../testing';

let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

/**
 * Asks by the owning account, so the id passed in is that of a customer account and not of a
 * billing account. The operation's name is also what the fault test matches on.
 */
const billingAccounts = (id: string) => ({
  operationName: 'getBillingAccounts',
  query: `query getBillingAccounts($query: TMF666BillingAccountsQueryInput!) {
    billingAccounts: getBillingAccounts(query: $query) { id accountType }
  }`,
  variables: { query: { relatedParty: { id, role: 'owningAccount' } } },
});

/**
 * Takes the headers from the test, so that the same call can be made with a login, without one, or
 * with a login that has ended.
 */
const graphql = (headers: Record<string, string>, id: string) =>
  operator.call('/gateway/cz/graphql', jsonRequest('POST', billingAccounts(id), headers));

// Each row spoils one thing in an otherwise good exchange, first the form fields, then the
// headers. Bad fields end in a 400, a wrong credential or partner in a 401.
test.each([
  ['an unknown identity token', { subject_token: 'made-up' }, {}, 400, 'invalid_grant'],
  ['an issuer that is no host', { subject_token_iss: 'https://x/' }, {}, 400, 'invalid_request'],
  ['another grant', { grant_type: 'password' }, {}, 400, 'unsupported_grant_type'],
  ['a wrong credential', {}, { Authorization: 'Basic bm90OnRoaXM=' }, 401, 'invalid_client'],
  ['another partner', {}, { kr_ext_bp_id: 'x' }, 401, 'invalid_client'],
])('the exchange refuses %s', async (_, fields, headers, status, error) => {
  const { identityToken } = await operator.logIn('jana.malinova@example.com');
  const response = await operator.exchange(identityToken, fields, headers);
  expect(response.status).toBe(status);
  expect(await response.json()).toMatchObject({ error, error_description: expect.any(String) });
});

test('a login answer shows each person what they hold, from the top down', async () => {
  // Writes each asset as its type and id in one string; trim drops the blank that is left where an
  // asset has an empty id, as for the session. The session stands last in the list, which is why
  // its assetType is read from the end.
  const assets = async (email: string) => {
    const { user_info } = (await operator.logIn(email)).login;
    return {
      role: user_info.role,
      assets: user_info.userAssets.map((asset: { entityType: string; id: string }) =>
        [asset.entityType, asset.id].join(' ').trim(),
      ),
      session: user_info.userAssets.at(-1).assetType,
    };
  };
  // An owner gets the whole chain from customer to product, a user just the product, and someone
  // who holds nothing still gets the session.
  expect(await assets('jana.malinova@example.com')).toEqual({
    role: ['owner'],
    assets: ['customer 1000101', 'account 2000101', 'product 420609100101', 'session'],
    session: 'urn:korimo:loa:gold',
  });
  expect(await assets('radek.benda@example.com')).toMatchObject({
    role: ['user'],
    assets: ['product 420609601005', 'session'],
  });
  expect(await assets('filip.novotny@example.com')).toMatchObject({
    role: ['empty'],
    assets: ['session'],
  });
});

test('GraphQL needs a token and answers only with what its person may see', async () => {
  const { headers, login } = await operator.logIn('jana.malinova@example.com');
  // These headers carry no access token, which alone is enough for the 401.
  expect((await graphql(gatewayHeaders, '1000101')).status).toBe(401);
  expect(await (await graphql(headers, '1000101')).json()).toEqual({
    data: { billingAccounts: [{ id: '2000101', accountType: 'PRE' }] },
  });
  // The account of another customer gives an empty list and no error, since the query merely
  // filters what the caller reaches.
  expect(await (await graphql(headers, '1000202')).json()).toEqual({
    data: { billingAccounts: [] },
  });

  // The refresh token is revoked, yet the access token of the same login ends with it: the headers
  // that were answered above get a 401 below.
  await operator.call('/gateway/oauth2/revoke', {
    method: 'POST',
    headers: {
      ...gatewayHeaders,
      Authorization: `Basic ${build.orvixLogoutToken}`,
      kr_ext_bp_id: build.partnerId,
    },
    body: new URLSearchParams({ token: login.refresh_token }),
  });
  expect((await graphql(headers, '1000101')).status).toBe(401);
});

test('a change that comes again with its trace id is made once', async () => {
  const { headers } = await operator.logIn('jana.malinova@example.com');
  const cart = 'mutation { createCart(shoppingCartCreate: { cartItem: [] }) { id } }';
  // Repeats the headers of one login, its trace id included, unless a call lays others over them.
  const send = async (more = {}, query = cart) => {
    const call = jsonRequest('POST', { query }, { ...headers, ...more });
    return (await operator.call('/gateway/cz/graphql', call)).text();
  };
  const first = await send();
  expect(first).toContain('"id"');
  // The same id in the answer shows that no second cart was made.
  expect(await send()).toBe(first);
  expect(await send(gatewayHeaders)).not.toBe(first);
  // The alias changes the text of the query but not what it does, and that is enough to count as a
  // new call under the same trace id.
  expect(await send({}, cart.replace('{ id }', '{ cartId: id }'))).not.toBe(first);
  expect(await send({ 'kr-trace-transaction-id': '' })).toContain('invalidHeaders');
});

test('an owner changes the contact of the account, a phone only with its code', async () => {
  const { headers } = await operator.logIn('petr.dvoracek@example.com');
  // Builds the path exactly as the service compares it, so that just the type and the member vary.
  const patch = (type: string, member: string, value: string, more = {}) =>
    operator.call('/gateway/cz/customerManagement/v1/customer/1000202', {
      method: 'PATCH',
      headers: { ...headers, 'Content-Type': 'application/json-patch+json', ...more },
      body: JSON.stringify([
        { op: 'replace', path: `contactMedium[?(@.@type == '${type}')].${member}`, value },
      ]),
    });
  const phone = (more = {}) => patch('PhoneContactMedium', 'phoneNumber', '420609555666', more);

  expect((await patch('EmailContactMedium', 'emailAddress', 'petr@example.com')).status).toBe(200);
  const asked = await phone();
  expect(asked.status).toBe(403);
  // The refusal's message holds the transaction and the six digits of the code, which the next
  // call sends back in its headers.
  const [, id, code] = /Transaction (\S+), .* (\d{6})/.exec((await asked.json()).message) ?? [];
  expect((await phone({ 'mfa-transaction-id': id, 'mfa-value': code })).status).toBe(200);

  const read = await operator.call('/gateway/tmf-api/customerManagement/v4/customer/1000202', {
    headers,
  });
  // For an array toMatchObject also checks the length, so these are exactly three media, in the
  // order email, phone, address.
  expect((await read.json()).contactMedium).toMatchObject([
    { emailAddress: 'petr@example.com' },
    { phoneNumber: '420609555666' },
    { city: 'Olomouc' },
  ]);
  const foreign = '/gateway/tmf-api/customerManagement/v4/customer/1000101';
  // An account of another customer is not found, rather than forbidden.
  expect((await operator.call(foreign, { headers })).status).toBe(404);
});

test('a person is told only under which name the push service knows themselves', async () => {
  const { headers } = await operator.logIn('petr.dvoracek@example.com');
  const read = (person: string) => {
    // The filter expression is itself the name of the query parameter and the person its value.
    // Each is encoded on its own, or the equals signs in the filter would split the parameter in
    // the wrong place.
    const filter = encodeURIComponent("agreedByParty[?(@.role=='personalAccount')].id");
    const path = '/gateway/tmf-api/privacyManagement/v4/partyPrivacyProfile';
    return operator.call(`${path}?${filter}=${encodeURIComponent(person)}`, { headers });
  };
  const [profile] = await (await read('petr.dvoracek@example.com')).json();
  expect(profile.partyPrivacyProfileCharacteristic).toMatchObject([
    { name: '51', value: expect.stringMatching(/^[0-9A-F]{64}$/) },
  ]);
  expect((await read('jana.malinova@example.com')).status).toBe(404);
});

test('the configuration has its own credentials and can be changed while everything runs', async () => {
  const read = (credential: string) =>
    operator.call('/gateway/configurationManagement/v1/genericAppConfigs?name=APP_TARVO', {
      headers: { Authorization: `Basic ${credential}` },
    });
  const change = (value: unknown) =>
    operator.call('/operator/configuration', jsonRequest('PATCH', value));

  expect((await read('wrong')).status).toBe(401);
  // The setting is called minSupportedVersion; a name that is not known gets a 400 instead of
  // being dropped without a word.
  expect((await change({ minVersion: '13.0.0' })).status).toBe(400);
  await change({ minSupportedVersion: '13.0.0', featureFlags: { DASHBOARD: false } });
  const { name, content } = await (await read(build.cmsToken)).json();
  expect(name).toBe('APP_TARVO');
  // Values come out as text, so the object with the flags is expected as its JSON string.
  expect(content).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ keyName: 'minSupportedVersion', value: '13.0.0' }),
      expect.objectContaining({ keyName: 'featureFlags', value: '{"DASHBOARD":false}' }),
    ]),
  );
});

test('a fault hits the calls it names, as often as it says', async () => {
  const { headers } = await operator.logIn('jana.malinova@example.com');
  const other = await operator.logIn('petr.dvoracek@example.com');
  const addFault = (fault: unknown) =>
    operator.call('/operator/faults', jsonRequest('POST', fault));
  const match = { operation: 'getBillingAccounts', customer: 'jana.malinova@example.com' };

  // The misspelt member is the point here: a fault with an unknown name in it is refused.
  expect((await addFault({ operatoin: 'x', answer: { status: 500 } })).status).toBe(400);
  // All three faults match the same calls and count once, so the calls below use them up in this
  // order and the fourth is answered normally again.
  await addFault({ ...match, count: 1, answer: { graphqlError: 'Out of order' } });
  await addFault({ ...match, count: 1, answer: { status: 503, body: '{"broken' } });
  await addFault({ ...match, count: 1, answer: { refuse: true } });

  // A call of another customer passes and uses up none of the faults.
  expect((await graphql(other.headers, '1000202')).status).toBe(200);
  expect((await (await graphql(headers, '1000101')).json()).errors).toEqual([
    { message: 'Out of order' },
  ]);
  // The body of a fault goes out as it was given, even where it is no valid JSON.
  const broken = await graphql(headers, '1000101');
  expect([broken.status, await broken.text()]).toEqual([503, '{"broken']);
  // A refused call has no status at all; it shows as a rejected promise.
  await expect(graphql(headers, '1000101')).rejects.toThrow();
  expect((await graphql(headers, '1000101')).status).toBe(200);
});

test('a reset of one customer undoes their changes and ends only their logins', async () => {
  const jana = await operator.logIn('jana.malinova@example.com');
  const petr = await operator.logIn('petr.dvoracek@example.com');
  const reset = (customer: string) =>
    operator.call('/operator/reset', jsonRequest('POST', { customer }));

  expect((await reset('nobody@example.com')).status).toBe(404);
  expect((await reset('jana.malinova@example.com')).status).toBe(200);
  expect((await graphql(jana.headers, '1000101')).status).toBe(401);
  expect((await graphql(petr.headers, '1000202')).status).toBe(200);
  // Without a body the reset covers everyone, so the login that outlived the first reset ends now.
  await operator.call('/operator/reset', { method: 'POST' });
  expect((await graphql(petr.headers, '1000202')).status).toBe(401);
});
