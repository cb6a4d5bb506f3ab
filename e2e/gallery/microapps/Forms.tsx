/*
 * Renders two gallery pages: a form with one of nearly every input in the kit, and a three-step
 * flow with a document upload. The inputs that can be changed are mostly controlled, with their
 * values held in the page's state and written back by the change callbacks. In the flow, the
 * uploader and the action sheet don't know each other: the page keeps the uploader's callback and
 * runs it with the action that the sheet reports.
 */
import {
  AttachmentActionSheet,
  Button,
  Checkbox,
  DatePickerInput,
  DocumentUploader,
  Dropdown,
  FormStepper,
  RadioGroup,
  Slider,
  type SourceHandler,
  StepNavigationButtons,
  TextInput,
  TimePicker,
  type TimeValue,
  type UploadedFile,
} from '@microapps/ui';
import { useState } from 'react';

import type { GalleryPageProps } from '../pages/types';

export function Form({ t }: GalleryPageProps) {
  // Starts incomplete on purpose of the sample: the error shows at first, and typing 'example.com'
  // at the end clears it.
  const [email, setEmail] = useState('maria@');
  const [agrees, setAgrees] = useState(false);
  const [channel, setChannel] = useState('mail');
  const [patient, setPatient] = useState<number | string>('');
  // An array, because this dropdown runs in multi mode, while the patient dropdown holds a single
  // value.
  const [services, setServices] = useState<(number | string)[]>(['dental']);
  // Months count from zero in Date, so 2 is March and this is March 4, 2026. It lies within the
  // picker's limits below, January 1 to December 31, 2026.
  const [date, setDate] = useState<Date | undefined>(new Date(2026, 2, 4));
  const [time, setTime] = useState<TimeValue>();
  // A fraction from 0 to 1 that the slider shows as a percentage, so 0.4 reads '40 %'. Rounding is
  // needed because products such as 0.29 * 100 come out slightly off a whole number.
  const [zoom, setZoom] = useState(0.4);
  const hasError = !/^\S+@\S+\.\S+$/.test(email);

  // Each list with choices that can't be taken marks them as disabled: Pharmacy among the services
  // and Email among the ways to send.
  return (
    <>
      <TextInput label={t('Member ID', 'ID de miembro')} disabled value="ZGP123456789" />
      <TextInput
        error={hasError}
        helperText={hasError ? t('Enter a complete address.', 'Ingrese una dirección completa.') : undefined}
        keyboardType="email-address"
        label={t('Email', 'Correo electrónico')}
        onChangeText={setEmail}
        value={email}
      />
      <TextInput
        helperText={t('Up to 200 characters', 'Hasta 200 caracteres')}
        label={t('What happened?', '¿Qué ocurrió?')}
        mode="outlined"
        multiline
      />
      <Dropdown
        items={['Maria Alvarez', 'Leo Alvarez', 'Ana Alvarez'].map((label) => ({ label, value: label }))}
        label={t('Patient', 'Paciente')}
        onChange={setPatient}
        placeholder={t('Choose', 'Elegir')}
        testID="patient"
        value={patient}
      />
      <Dropdown
        items={[
          { label: 'Dental', value: 'dental' },
          { label: t('Vision', 'Visión'), value: 'vision' },
          { disabled: true, label: t('Pharmacy', 'Farmacia'), value: 'pharmacy' },
        ]}
        label={t('Services', 'Servicios')}
        mode="multi"
        onChange={setServices}
        testID="services"
        value={services}
      />
      <DatePickerInput
        label={t('Date of service', 'Fecha del servicio')}
        maxDate={new Date(2026, 11, 31)}
        minDate={new Date(2026, 0, 1)}
        onChange={setDate}
        testID="date"
        value={date}
      />
      <TimePicker onChange={setTime} value={time} />
      <RadioGroup
        accessibilityLabel={t('Send it by', 'Enviar por')}
        onValueChange={setChannel}
        options={[
          { label: t('Mail', 'Correo postal'), subText: t('Takes a week', 'Tarda una semana'), value: 'mail' },
          { label: 'Fax', value: 'fax' },
          { disabled: true, label: t('Email', 'Correo electrónico'), value: 'email' },
        ]}
        value={channel}
      />
      <Checkbox
        label={t('I have read the terms.', 'He leído los términos.')}
        onPress={() => setAgrees(!agrees)}
        status={agrees ? 'checked' : 'unchecked'}
      />
      <Checkbox label={t('All services', 'Todos los servicios')} status="indeterminate" />
      <Slider
        accessibilityLabel="Zoom"
        formatValue={(value) => `${Math.round(value * 100)} %`}
        max={1}
        onValueChange={setZoom}
        step={0.01}
        value={zoom}
        variant="xxSmall"
      />
      <Slider accessibilityLabel={t('Distance', 'Distancia')} disabled onValueChange={() => {}} value={30} />
    </>
  );
}

export function Steps({ t }: GalleryPageProps) {
  const [current, setCurrent] = useState(0);
  // Kept here and not in the uploader, which is unmounted whenever the step isn't 1. That is why
  // the files are still there after going forward and back.
  const [files, setFiles] = useState<UploadedFile[]>([]);
  // The callback is wrapped in an object because a React state setter calls a bare function as an
  // updater instead of storing it. The value also decides whether the action sheet is visible:
  // undefined means closed.
  const [handler, setHandler] = useState<{ run: SourceHandler }>();
  const titles = [t('Patient', 'Paciente'), t('Documents', 'Documentos'), t('Review', 'Revisión')];
  // Covers the steps other than the current one, which the caller checks first. At step 1 the
  // three steps read completed, current, pending.
  const statusOf = (index: number) => (index < current ? 'completed' : 'pending');

  // Next is capped at the last index, so with three titles a press at index 2 stays at 2. The size
  // limit works out to 5,242,880 bytes.
  return (
    <>
      <FormStepper
        currentStepIndex={current}
        steps={titles.map((title, order) => ({
          order,
          status: order === current ? 'current' : statusOf(order),
          stepId: `step${order}`,
          title,
        }))}
        testId="claim"
      >
        {current === 1 && (
          <DocumentUploader
            allowedTypes={['application/pdf', 'image/*']}
            info={[t('PDF or picture', 'PDF o imagen'), t('Up to 5 MB in all', 'Hasta 5 MB en total')]}
            maxFileSizeBytes={5 * 1024 * 1024}
            onActionsheetOpen={(run) => setHandler({ run })}
            onFilesChange={setFiles}
            testId="uploader"
            value={files}
          />
        )}
        <StepNavigationButtons
          firstStep={current === 0}
          lastStep={current === titles.length - 1}
          onNextPress={() => setCurrent(Math.min(current + 1, titles.length - 1))}
          onPreviousPress={() => setCurrent(current - 1)}
        />
      </FormStepper>
      <AttachmentActionSheet
        onActionSelect={(action) => handler?.run(action)}
        onClose={() => setHandler(undefined)}
        visible={handler !== undefined}
      />
      <Button label={t('Start again', 'Empezar de nuevo')} onPress={() => setCurrent(0)} variant="text" />
    </>
  );
}
