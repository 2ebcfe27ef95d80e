import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What the identity token says of the member; beside these it holds claims that the app doesn't read. */
export interface IdentityClaims {
  sub?: string;
  membership_number?: string;
  [claim: string]: unknown;
}

/** An empty text means that there is no such token. */
export interface AuthState {
  accessToken: string;
  refreshToken: string;
  idToken: string;
  user: IdentityClaims | null;
}

const initialState: AuthState = { accessToken: '', refreshToken: '', idToken: '', user: null };

const tokens = ['accessToken', 'refreshToken', 'idToken'] as const;

/** The tokens are kept here and nowhere else, and written to the encrypted store only. */
export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    /** New tokens bring their own user, even none; the same tokens only fill in a user that is missing. */
    setCredentials(state, { payload }: PayloadAction<AuthState>) {
      const hasNewToken = tokens.some((token) => payload[token] !== state[token]);
      if (hasNewToken) for (const token of tokens) state[token] = payload[token];
      if (hasNewToken || !state.user) state.user = payload.user;
    },
    clearAuth(state) {
      Object.assign(state, initialState);
    },
    setAccessToken(state, { payload }: PayloadAction<string>) {
      state.accessToken = payload;
    },
    setRefreshToken(state, { payload }: PayloadAction<string>) {
      state.refreshToken = payload;
    },
    setIdToken(state, { payload }: PayloadAction<string>) {
      state.idToken = payload;
    },
  },
  selectors: {
    selectAccessToken: (state) => state.accessToken,
    selectRefreshToken: (state) => state.refreshToken,
    selectIdToken: (state) => state.idToken,
    selectUser: (state) => state.user,
  },
});

export const { setCredentials, clearAuth, setAccessToken, setRefreshToken, setIdToken } = authSlice.actions;
export const { selectAccessToken, selectRefreshToken, selectIdToken, selectUser } = authSlice.selectors;
