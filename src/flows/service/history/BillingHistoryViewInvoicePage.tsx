/*
 * Loads the reference of a payment's invoice, has PdfView show the document, and offers that same
 * copy for saving. load turns the payment's id into a source, PdfView hands the path of its copy
 * to keep, and the download button works only once that copy is there. What goes wrong while
 * loading or showing ends in fail, which puts LoadAgain in the document's place. A failed save
 * leaves the document on the screen and shows an alert above the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import * as errorReporter from '../../../native/errorReporter';
import type { Pdf } from '../../../native/files/types';
import { PdfView } from '../../../native/pdf';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { useRequest } from '../../../ui/hooks/useRequest';
import { Spinner } from '../../../ui/icons/Spinner';
import { LiveRegion } from '../../../ui/text/LiveRegion';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { FormPage } from '../../common/FormPage';
import { LoadAgain } from '../../common/history/LoadAgain';
import { invoiceFileName, invoiceSource } from './invoiceFile';
import { saveInvoice } from './saveInvoice';

/** Failures know of requests with the customer's token, so reports get the message and status alone. */
function report(failure: { message?: string; statusCode?: number } | string) {
  // A string is its own message and has no status. An object without a message is reported as
  // 'Unknown'.
  const { message = 'Unknown', statusCode: status } = typeof failure === 'string' ? { message: failure } : failure;
  Actioner.trigger(keyDefs.ERROR, {
    message: 'Error, could not download invoice pdf: ',
    error: { message, status },
  });
  errorReporter.captureException(Object.assign(new Error(message), { status }));
}

/** Shows the invoice of a payment and saves it. */
export function BillingHistoryViewInvoicePage() {
  const { item, canDownload = false } = useRouteParams<'BillingHistoryViewInvoicePage'>();
  const [source, setSource] = useState<ReturnType<typeof invoiceSource> | null>(null);
  /** The copy that is shown. */
  const [copy, setCopy] = useState<Pdf | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  // Null means that no save has ended yet. The alert compares with false, so it stays away until
  // one has failed.
  const [isSaved, setIsSaved] = useState<boolean | null>(null);
  const { isBusy, send } = useRequest();
  const isInFront = useIsInFront();

  // Dropping the source takes PdfView off the page, and dropping the copy disables the download. A
  // copy left over could still be saved beneath LoadAgain.
  function fail(failure: Parameters<typeof report>[0]) {
    report(failure);
    setSource(null);
    setCopy(null);
    setHasFailed(true);
  }

  // Runs on opening and again from LoadAgain. Clearing hasFailed first swaps the retry button for
  // the spinner while the request runs, as there is no source yet.
  async function load() {
    setHasFailed(false);
    if (!item) return fail('No item passed via navigation params');
    const result = await currentClient().getInvoiceFileRef(item.paymentId);
    if (!result.isOk()) return fail(result.getFailure());
    // invoiceSource throws on a reference with a piece such as '..'. Without the catch, the source
    // would stay null and the spinner would turn forever.
    try {
      setSource(invoiceSource(result.getSuccess()));
    } catch (error) {
      fail(error as Error);
    }
  }
  useOnOpen(load);

  // Once the copy is set, PdfView stays mounted even when another page comes in front, because the
  // condition below then no longer depends on isInFront.
  const keep = (path: string) => item && setCopy({ path, fileName: invoiceFileName(item.paymentId) });

  // Turns the outcome into true or false, so a failed save is reported here and doesn't reject.
  // True means that nothing went wrong, not that a file was written: saveInvoice also resolves
  // when the permission is refused.
  const save = (invoice: Pdf) =>
    saveInvoice(invoice).then(
      () => true,
      (error) => {
        report(error);
        return false;
      },
    );

  return (
    <FormPage title={`Invoice ${item?.paymentId ?? ''}`} showBackButton>
      <View style={styles.document}>
        {hasFailed && <LoadAgain onPress={load} />}
        {!hasFailed && !source && <Spinner />}
        {/* It opens only in front: on a page that closes, Android's viewer can end the app. */}
        {source && (copy || isInFront) && (
          <PdfView {...source} onLoad={keep} onError={(error) => fail(error as Error)} />
        )}
      </View>
      {canDownload && (
        <View style={styles.button}>
          {isSaved === false && (
            <LiveRegion role="alert">
              <StyledText style={styles.failure}>Something went wrong.</StyledText>
            </LiveRegion>
          )}
          <ButtonRounded disabled={!copy} isLoading={isBusy} onPress={() => copy && send(() => save(copy), setIsSaved)}>
            Download
          </ButtonRounded>
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  document: { flex: 1, margin: AppDimensions.HORIZONTAL_INSET, justifyContent: 'center' },
  failure: { ...TextStyles.body, marginBottom: 10 },
  button: { alignItems: 'center', paddingBottom: AppDimensions.BOTTOM_INSET + AppDimensions.BOTTOM_SAFETY_PADDING },
});
