export { io, type Manager, type Socket } from 'socket.io-client';
