import '@/core/start/appEntry';
