import accountType from './en/accountType.json';
import activity from './en/activity.json';
import applications from './en/applications.json';
import auth from './en/auth.json';
import bookings from './en/bookings.json';
import common from './en/common.json';
import dashboard from './en/dashboard.json';
import email from './en/email.json';
import employer from './en/employer.json';
import employerOnboarding from './en/employerOnboarding.json';
import explore from './en/explore.json';
import format from './en/format.json';
import home from './en/home.json';
import interviews from './en/interviews.json';
import jobs from './en/jobs.json';
import language from './en/language.json';
import localJobs from './en/localJobs.json';
import localOnboarding from './en/localOnboarding.json';
import messages from './en/messages.json';
import navigation from './en/navigation.json';
import notifications from './en/notifications.json';
import onboarding from './en/onboarding.json';
import otp from './en/otp.json';
import permissions from './en/permissions.json';
import phone from './en/phone.json';
import postJob from './en/postJob.json';
import proOnboarding from './en/proOnboarding.json';
import profile from './en/profile.json';
import settings from './en/settings.json';
import status from './en/status.json';
import talent from './en/talent.json';
import welcome from './en/welcome.json';
import worker from './en/worker.json';
import workers from './en/workers.json';

export const en = {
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
