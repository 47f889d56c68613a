export { ExplorePeopleScreen as default } from '@/features/explore/ExplorePeopleScreen';
