interface PartnerSignIn {
  uri: string;
  idToken: string;
  accessToken?: string;
  staticParams?: Record<string, string>;
}

/** The form that signs a member in at a partner. A field of the partner's own never takes a token's place. */
export function buildPartnerPostRequest({ uri, idToken, accessToken, staticParams }: PartnerSignIn) {
  const { id_token: _idToken, access_token: _accessToken, ...fields } = staticParams ?? {};
  const form = new URLSearchParams({ ...fields, id_token: idToken, ...(accessToken && { access_token: accessToken }) });
  return {
    uri,
    method: 'POST' as const,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: form.toString(),
  };
}
