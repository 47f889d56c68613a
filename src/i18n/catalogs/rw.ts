import accountType from './rw/accountType.json';
import activity from './rw/activity.json';
import applications from './rw/applications.json';
import auth from './rw/auth.json';
import bookings from './rw/bookings.json';
import common from './rw/common.json';
import dashboard from './rw/dashboard.json';
import email from './rw/email.json';
import employer from './rw/employer.json';
import employerOnboarding from './rw/employerOnboarding.json';
import explore from './rw/explore.json';
import format from './rw/format.json';
import home from './rw/home.json';
import interviews from './rw/interviews.json';
import jobs from './rw/jobs.json';
import language from './rw/language.json';
import localJobs from './rw/localJobs.json';
import localOnboarding from './rw/localOnboarding.json';
import messages from './rw/messages.json';
import navigation from './rw/navigation.json';
import notifications from './rw/notifications.json';
import onboarding from './rw/onboarding.json';
import otp from './rw/otp.json';
import permissions from './rw/permissions.json';
import phone from './rw/phone.json';
import postJob from './rw/postJob.json';
import proOnboarding from './rw/proOnboarding.json';
import profile from './rw/profile.json';
import settings from './rw/settings.json';
import status from './rw/status.json';
import talent from './rw/talent.json';
import welcome from './rw/welcome.json';
import worker from './rw/worker.json';
import workers from './rw/workers.json';

export const rw = {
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
