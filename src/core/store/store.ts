import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { persistStore, type PersistorOptions } from 'redux-persist';

import { onAppHidden } from '@/platform/appHiding';
import { persisted } from './persisted';
import { primaryRecord } from './records';
import { reducers } from './reducers';
import { storedShapes } from './storedShapes';
import { updateReducers } from './updateReducers';

const rootReducer = persisted(primaryRecord, combineReducers(reducers), storedShapes);

export const store = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      actionCreatorCheck: false,
      immutableCheck: false,
      serializableCheck: false,
    }),
  devTools: __DEV__,
});

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const { dispatch } = store;

export const persistor = persistStore(store, { manualPersist: true } as PersistorOptions);

// A failure to settle the version must not keep the app from starting.
void updateReducers()
  .catch(() => undefined)
  .then(persistor.persist);

// Changes are written a moment after they are made; leaving the app must not lose the last ones.
onAppHidden(() => void persistor.flush());
