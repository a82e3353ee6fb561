/*
 * Builds the steps of an e-wallet application and hands them to ApplicationForm: owner, outlets,
 * business data, bank account and summary. The owner's values live in one draft, while edits to
 * outlets are kept by outlet id and laid over the data each outlet already has. The result,
 * chosen, feeds the per-outlet pages, the summary and the request body, so all three show the same
 * values. Pages state in missing what still has to be filled in.
 */
import { useState } from 'react';
import { ADD_EWALLET_SUBMISSION, GET_PARTNER_BANK_ACTION } from '@/actions/ServiceFacade';
import { useDraft, useParams, usePicks } from '@/components/SharedComponents';
import { language } from '@/languages';
import { AccountFields, ALL_BANKS, isAccountComplete } from '../AccountFields';
import { ApplicationForm } from './ApplicationForm';
import { OutletPicks, useOutlets, type Outlet } from './outlets';
import {
  dataOf,
  isBusinessComplete,
  isOwnerComplete,
  noOwner,
  walletBody,
  type OutletData,
} from './walletApplication';
import { BusinessFields, OwnerFields, PassbookPhoto } from './walletFields';
import { WalletFees, WalletSummary } from './WalletSummary';

/** Applies for e-wallets; each outlet has its own business data and its own bank account. */
export function EwalletSubmissionForm() {
  const params = useParams('DIGITAL_PAYMENT_NAVIGATOR', 'EWALLET_SUBMISSION_FORM_SCREEN');
  const { submitAsPersonal: isPersonal = false, selectedEwalletEver } = params;
  // What remains in record is the phase and reload of the outlet reads, which ApplicationForm
  // receives.
  const { outlets, ...record } = useOutlets();
  const picks = usePicks<Outlet>(Infinity, ({ id }) => id);
  const owner = useDraft(noOwner);
  /** Edits by outlet id. */
  const [entered, setEntered] = useState<Record<string, Partial<OutletData>>>({});
  const { application, modDigitalPay } = language;
  // Edits are spread last, so they win over the outlet's own data, even where a field was cleared
  // to an empty string. An outlet without edits spreads undefined, which adds nothing.
  const chosen = picks.picked.map((outlet) => ({
    outlet,
    data: { ...dataOf(outlet), ...entered[outlet.id] },
  }));

  // Merges into the previous state instead of the rendered one, so two changes made before the
  // next render both survive. Other outlets keep their entries.
  const change = (outlet: Outlet) => (part: Partial<OutletData>) =>
    setEntered((before) => ({ ...before, [outlet.id]: { ...before[outlet.id], ...part } }));

  /** Toggling an outlet discards its edits. */
  const fresh = {
    ...picks,
    // Wraps the pick of an outlet so that its edits go whichever way it is toggled. An outlet that
    // is removed and chosen again therefore starts from dataOf once more.
    of: (outlet: Outlet) => {
      const pick = picks.of(outlet);
      const toggle = () => {
        // The computed key takes this outlet's entry out, and the rest becomes the new state
        // without changing the old object.
        setEntered(({ [outlet.id]: _forgotten, ...others }) => others);
        pick.toggle();
      };
      return { ...pick, toggle };
    },
  };

  // The text comes in two parts because the outlet's name stands between them.
  const [before, after] = modDigitalPay.completeDataFirst;
  const unless = (isComplete: boolean, { name }: Outlet) =>
    isComplete ? undefined : `${before} ${name} ${after}`;

  // The business and account steps have one page per chosen outlet, so they have no pages while
  // nothing is chosen; the outlets step reports missing in that case. An account page needs the
  // passbook photo as well as complete account fields. The summary has nothing to fill in and sets
  // no missing.
  const steps = [
    {
      title: language.roleOwner,
      pages: [
        {
          missing: isOwnerComplete(owner.values) ? undefined : modDigitalPay.completeFormContinue,
          content: <OwnerFields values={owner.values} onChange={owner.set} />,
        },
      ],
    },
    {
      title: language.outlets,
      pages: [
        {
          missing: chosen.length ? undefined : modDigitalPay.selectBranchContinue,
          content: <OutletPicks outlets={outlets} picks={fresh} />,
        },
      ],
    },
    {
      title: application.businessStep,
      pages: chosen.map(({ outlet, data }) => ({
        name: outlet.name,
        missing: unless(isBusinessComplete(data, isPersonal), outlet),
        content: <BusinessFields values={data} onChange={change(outlet)} isPersonal={isPersonal} />,
      })),
    },
    {
      title: application.accountStep,
      pages: chosen.map(({ outlet, data }) => ({
        name: outlet.name,
        missing: unless(Boolean(data.photoSavingAccount) && isAccountComplete(data), outlet),
        content: (
          <>
            <AccountFields
              readBanks={GET_PARTNER_BANK_ACTION}
              bankQuery={ALL_BANKS}
              account={data}
              onChange={change(outlet)}
            />
            <PassbookPhoto values={data} onChange={change(outlet)} />
          </>
        ),
      })),
    },
    {
      title: application.summaryStep,
      pages: [
        {
          content: (
            <>
              {chosen.map((one) => (
                <WalletSummary key={one.outlet.id} {...one} isPersonal={isPersonal} />
              ))}
              <WalletFees chosen={selectedEwalletEver} />
            </>
          ),
        },
      ],
    },
  ];

  return (
    <ApplicationForm
      type="ewallet"
      record={record}
      steps={steps}
      isChanged={owner.isChanged}
      onSend={() => ADD_EWALLET_SUBMISSION(walletBody(params, owner.values, chosen))}
    />
  );
}
