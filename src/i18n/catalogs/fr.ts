import accountType from './fr/accountType.json';
import activity from './fr/activity.json';
import applications from './fr/applications.json';
import auth from './fr/auth.json';
import bookings from './fr/bookings.json';
import common from './fr/common.json';
import dashboard from './fr/dashboard.json';
import email from './fr/email.json';
import employer from './fr/employer.json';
import employerOnboarding from './fr/employerOnboarding.json';
import explore from './fr/explore.json';
import format from './fr/format.json';
import home from './fr/home.json';
import interviews from './fr/interviews.json';
import jobs from './fr/jobs.json';
import language from './fr/language.json';
import localJobs from './fr/localJobs.json';
import localOnboarding from './fr/localOnboarding.json';
import messages from './fr/messages.json';
import navigation from './fr/navigation.json';
import notifications from './fr/notifications.json';
import onboarding from './fr/onboarding.json';
import otp from './fr/otp.json';
import permissions from './fr/permissions.json';
import phone from './fr/phone.json';
import postJob from './fr/postJob.json';
import proOnboarding from './fr/proOnboarding.json';
import profile from './fr/profile.json';
import settings from './fr/settings.json';
import status from './fr/status.json';
import talent from './fr/talent.json';
import welcome from './fr/welcome.json';
import worker from './fr/worker.json';
import workers from './fr/workers.json';

export const fr = {
  accountType,
  activity,
  applications,
  auth,
  bookings,
  common,
  dashboard,
  email,
  employer,
  employerOnboarding,
  explore,
  format,
  home,
  interviews,
  jobs,
  language,
  localJobs,
  localOnboarding,
  messages,
  navigation,
  notifications,
  onboarding,
  otp,
  permissions,
  phone,
  postJob,
  proOnboarding,
  profile,
  settings,
  status,
  talent,
  welcome,
  worker,
  workers,
};
