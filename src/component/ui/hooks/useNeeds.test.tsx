/*
 * Tests that a request which failed is repeated when the connection returns, and no longer once it
 * has succeeded.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { of } from 'rxjs';
import { renderInApp } from '@/component/ui/testKit';
import { ApiError, ApiResponseSuccess } from '@/network/http/types';
import { loadDetails } from '@/store/loadDetails';
import { fetchLoadFuelPrice } from '@/store/loadDetails/actions';
import { toast } from '@/store/toast';
import { displayToast } from '@/store/toast/actions';
import { useSelector } from './store';
import { useDispatch } from './store';
import { askOnReturn, useKeepAsking } from './useNeeds';

/** Wants the price only later, and asks for it by itself. */
const Price = () => {
  const dispatch = useDispatch();
  const isWanted = useSelector(state => Boolean(state.toast.messageToDisplay));
  useEffect(() => {
    if (isWanted) dispatch(fetchLoadFuelPrice('1', 'TX'));
  }, [dispatch, isWanted]);
  // Only repeats what failed; the first request comes from the effect above. While the price is
  // not wanted the entry is false and is skipped.
  useKeepAsking(() => [isWanted && fetchLoadFuelPrice('1', 'TX')]);
  return null;
};

test('what was wanted only later, and failed, is asked for when the line is back, until it has come', async () => {
  // The first request fails and each later one succeeds.
  const { store, requests } = await renderInApp(<Price />, [loadDetails, toast], (_, index) =>
    of(index === 0 ? new ApiError(-1) : new ApiResponseSuccess(200, {})),
  );
  // The message makes the price wanted, which sends the first request.
  act(() => void store.dispatch(displayToast('wanted', 1)));
  expect(requests).toHaveLength(1);
  act(askOnReturn);
  // Finds the answer already there, so the count stays at two.
  act(askOnReturn);
  expect(requests).toHaveLength(2);
});
