/*
 * The screen that creates or edits a discount campaign. The stored campaign and the master periods
 * yield the starting values, the fields edit one draft, and saving turns that draft into a request
 * body. The discount type from the navigation parameters shapes the form: type 4 asks for a free
 * item, while the others ask for a value, a cap and a scope. On saving, the start is adjusted
 * against the current time, so checking, saving and building the body all go through the same
 * adjustment.
 */
import { useState } from 'react';
import {
  ADD_GRAB_FOOD_CAMPAIGN_ACTION,
  GET_GRAB_FOOD_CAMPAIGN_ACTION,
  GET_GRAB_FOOD_MASTER_PERIOD_ACTION,
  GET_GRAB_FOOD_MIN_MENUS_ACTION,
  UPDATE_GRAB_FOOD_CAMPAIGN_ACTION,
  type GrabFoodCampaignRecord,
  type GrabFoodShortItem,
  type GrabFoodPeriodRecord,
} from '@/actions/ServiceFacade';
import {
  FindField,
  FormScreen,
  FormSection,
  Input,
  InputDate,
  InputList,
  InputTime,
  Pair,
  useDraft,
  useConfirmLeave,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { formatWithLocale, newDate } from '@/utils';
import {
  campaignBody,
  endOf,
  startAhead,
  startOf,
  campaignValues,
  type CampaignValues,
} from './campaignForm';
import { DurationBanner } from './DurationBanner';
import { QuotaField } from './QuotaField';
import { firstSchedule, scheduleBody } from './schedule';
import { ScheduleField } from './ScheduleField';
import { ScopeField } from './ScopeField';

export function GrabFoodDiscount() {
  const params = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_DISCOUNT_SCREEN');
  const { disc_type, campaign, grabFoodStore } = params;
  const record = useRecord<GrabFoodPeriodRecord[]>(GET_GRAB_FOOD_MASTER_PERIOD_ACTION);
  // Taken once when the screen mounts, so that the default values, the earliest start date and the
  // banner agree across renders.
  const [opened] = useState(() => new Date());
  const periods = record.data ?? [];
  // Serves both the first draft and the saver, so a campaign read later is turned into values by
  // the same rules as the one opened.
  const valuesOf = (stored?: GrabFoodCampaignRecord) => ({
    ...campaignValues(disc_type, stored, opened),
    ...firstSchedule(periods, stored),
  });
  const draft = useDraft(valuesOf(campaign));
  // Leaving goes through this hook, which is told whether the draft has changed; its question is
  // rendered at the end of the form.
  const { leave, question } = useConfirmLeave(draft.isChanged);
  const { values, set, text } = draft;
  const { modGlobal, modMarketplace, partnerListing } = language;
  const amount = { decimal: true, currency: true } as const;
  const percent = { decimal: true, maxNumber: 100, rightPlaceholder: '%' } as const;

  // Works from the time of the call, not from when the screen was opened, since the form may have
  // been open for a while. It returns only the adjusted part, which callers lay over the values.
  const movedSpan = (all: CampaignValues = values) => startAhead(all, new Date(), { isNew: !campaign });

  // Returns the message of the first failed check, or undefined if the form can be saved.
  function check() {
    if (!values.name.trim()) return partnerListing.nameFirst;
    if (disc_type !== 4 && !values.value) return partnerListing.valueFirst;
    // Type 4 needs its free item. Other types need at least one item unless the discount covers
    // the whole order.
    const lacksItem = disc_type === 4 ? !values.freeItem : !values.isWholeOrder && !values.items.length;
    if (lacksItem) return modMarketplace.selectItemF;
    // Both the span as entered and the span as it will be sent are checked, because moving the
    // start can push it past an end that was valid before. An end equal to the start is refused
    // too.
    const spans = [values, { ...values, ...movedSpan() }];
    if (spans.some((span) => endOf(span) <= startOf(span))) return partnerListing.endsFirst;
    return values.slots.length ? undefined : modMarketplace.nAvailablePeriod;
  }

  // Shared by creating and updating. The adjusted span comes after the values so that it replaces
  // the entered start.
  const bodyOf = (all: typeof values) => ({
    store_grabfood_id: grabFoodStore.id,
    ...campaignBody({ ...all, ...movedSpan(all) }, disc_type),
    ...scheduleBody(periods, all),
  });
  // Each pair under choices joins two fields that make up one setting, such as a date with its
  // time or a limit with its unlimited switch.
  const saveCampaign = update(UPDATE_GRAB_FOOD_CAMPAIGN_ACTION, {
    read: (id: Id) => readRow(GET_GRAB_FOOD_CAMPAIGN_ACTION, id),
    values: valuesOf,
    body: (all) => bodyOf(all),
    choices: [
      ['startDate', 'startTime'],
      ['endDate', 'endTime'],
      ['total', 'isUnlimited'],
      ['perCustomer', 'isUnlimitedPerCustomer'],
    ],
  });

  async function save(): Promise<{ status: boolean }> {
    // This puts the adjusted start into the form, but values in this closure stay as they were.
    // That is why bodyOf adjusts the span again instead of relying on this call.
    set(movedSpan());
    return campaign ? saveCampaign(draft, campaign.id) : ADD_GRAB_FOOD_CAMPAIGN_ACTION(bodyOf(values));
  }

  // Binds a date field to the draft key of the same name, so each picker changes only its own part
  // of the span.
  const date = (name: 'startDate' | 'endDate') => ({
    value: values[name],
    formatText: 'd MMM yyyy',
    onChange: (day: string) => set({ [name]: day }),
  });
  const time = (name: 'startTime' | 'endTime') => ({
    value: values[name],
    onChange: (moment: string) => set({ [name]: moment }),
  });

  // Types 2 and 4 alter the fields: 2 takes a percentage of at most 100, and 4 replaces value and
  // cap with a search for the free item and drops the scope section. The earliest start date
  // applies only to new campaigns, so one that began in the past can still be edited.
  return (
    <FormScreen record={record} check={check} onSave={save} onCancel={leave}>
      <FormSection title={params.title}>
        <Input title={partnerListing.campaignName} {...text('name')} />
        {disc_type === 4 ? (
          <FindField<GrabFoodShortItem>
            title={modMarketplace.freeItem}
            placeholder={partnerListing.chooseItems}
            read={GET_GRAB_FOOD_MIN_MENUS_ACTION}
            query={{ per_page: '15', page: '1' }}
            debounceMs={350}
            textOf={({ alias_name }) => alias_name}
            value={values.freeItem?.alias_name}
            onPick={(freeItem) => set({ freeItem })}
          />
        ) : (
          <Pair>
            <Input
              title={partnerListing.value}
              {...(disc_type === 2 ? percent : amount)}
              {...text('value')}
            />
            <Input title={partnerListing.cap} {...amount} {...text('cap')} />
          </Pair>
        )}
        <Input title={modGlobal.minOrder} {...amount} {...text('minimum')} />
      </FormSection>
      {disc_type !== 4 && (
        <FormSection title={partnerListing.scope}>
          <ScopeField isWholeOrder={values.isWholeOrder} items={values.items} onChange={set} />
        </FormSection>
      )}
      <FormSection title={modGlobal.period}>
        <Pair>
          <InputDate
            title={modGlobal.startDate}
            minimumDate={campaign ? undefined : formatWithLocale(opened)}
            {...date('startDate')}
          />
          <InputTime title={language.startTime} {...time('startTime')} />
        </Pair>
        <Pair>
          <InputDate title={modGlobal.endDate} minimumDate={values.startDate} {...date('endDate')} />
          <InputTime title={language.endTime} {...time('endTime')} />
        </Pair>
        <DurationBanner start={newDate(startOf(values))} end={newDate(endOf(values))} now={opened} />
        <ScheduleField
          periods={periods}
          schedule={{ days: values.days, slots: values.slots }}
          onChange={set}
        />
      </FormSection>
      <FormSection title={partnerListing.forWhom}>
        <InputList
          title={partnerListing.customers}
          data={[
            { id: 'all', value: partnerListing.everyone },
            { id: 'new', value: partnerListing.newcomers },
          ]}
          value={{ id: values.eater_type }}
          onChange={({ id }) => set({ eater_type: id })}
        />
        <QuotaField
          title={partnerListing.inAll}
          isUnlimited={values.isUnlimited}
          onSwitch={(isUnlimited) => set({ isUnlimited })}
          value={values.total}
          onChange={(total) => set({ total })}
        />
        <QuotaField
          title={partnerListing.perCustomer}
          isUnlimited={values.isUnlimitedPerCustomer}
          onSwitch={(isUnlimitedPerCustomer) => set({ isUnlimitedPerCustomer })}
          value={values.perCustomer}
          onChange={(perCustomer) => set({ perCustomer })}
        />
      </FormSection>
      {question}
    </FormScreen>
  );
}
