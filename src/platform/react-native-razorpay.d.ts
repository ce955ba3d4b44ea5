declare module 'react-native-razorpay' {
  const RazorpayCheckout: {
    open(options: object): Promise<Record<string, unknown> | null>;
  };
  export default RazorpayCheckout;
}
