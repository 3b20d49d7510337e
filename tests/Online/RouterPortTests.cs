/*
 * Tests RouterPort against a pretended router that answers both as an INatDevice and over a
 * loopback UDP socket. look() plays the search and hands the router to the port; the port also
 * receives it as a callback. open() builds the port and waits for the first outside address. The
 * tests then change the router's address or switch it off and on, and wait until the port has
 * noticed.
 */
using System.Net;
using System.Net.Sockets;
using Mono.Nat;

namespace Qvx.Tests.Online;

/// <summary>A router on this machine gives every port, until it is switched off.</summary>
public sealed class RouterPortTests : IDisposable
{
    sealed class Router : INatDevice
    {
        readonly UdpClient socket = new(new IPEndPoint(IPAddress.Loopback, 0));
        public IPAddress Home = IPAddress.Parse("81.2.3.4"), HomeWhenFound = IPAddress.None;
        public bool IsOff;
        public int Mapped;

        public Router() => _ = answer();

        async Task answer()
        {
            while (true)
            {
                var question = await socket.ReceiveAsync();
                // Eight fixed bytes and the four of Home make the 12 that are sent. A router that
                // is off stays silent, so whoever asks gets no error here, just no answer.
                if (!IsOff) await socket.SendAsync([0, 128, 0, 0, 0, 0, 0, 1, .. Home.GetAddressBytes()], 12, question.RemoteEndPoint);
            }
        }

        /// <summary>
        /// Lets the address query and the mapping fail with a timeout while the router is off, so
        /// Mapped cannot grow in that time.
        /// </summary>
        void work()
        {
            if (IsOff) throw new TimeoutException();
        }

        public IPEndPoint DeviceEndpoint => (IPEndPoint)socket.Client.LocalEndPoint!;
        public DateTime LastSeen => default;
        public NatProtocol NatProtocol { get; set; }

        public async Task<IPAddress> GetExternalIPAsync()
        {
            // For Pmp the result is the address copied by the last look(), so a new Home shows
            // only in the socket's answer or after another look().
            work();
            // so the library does it
            return NatProtocol == NatProtocol.Pmp ? HomeWhenFound : Home;
        }

        public async Task<Mapping> CreatePortMapAsync(Mapping mapping)
        {
            work();
            Mapped++;
            return mapping;
        }

        public async Task<Mapping> DeletePortMapAsync(Mapping mapping) => mapping;
        public async Task<Mapping[]> GetAllMappingsAsync() => [];
        public async Task<Mapping> GetSpecificMappingAsync(Protocol protocol, int publicPort) => throw new MappingException();
    }

    readonly Router router = new();
    RouterPort? port;

    public void Dispose() => port?.Dispose();

    /// <summary>
    /// The port field is empty until the constructor has returned; a search during that time would
    /// find nobody, so open() calls this once more afterwards.
    /// </summary>
    void look()
    {
        router.HomeWhenFound = router.Home;
        port?.Found(router);
    }

    async Task open(NatProtocol protocol)
    {
        router.NatProtocol = protocol;
        port = new RouterPort(LineAddress.FIRST_PORT, look, TimeSpan.FromMilliseconds(20));
        look();
        await until(() => port.Outside.ToString() == "81.2.3.4:24680");
    }

    /// <summary>
    /// Spins on a pool thread for up to 10 seconds, so the awaiting test does not block its own
    /// thread.
    /// </summary>
    static Task until(Func<bool> isReached) => Task.Run(() => Assert.True(SpinWait.SpinUntil(isReached, 10_000)));

    [Theory]
    [InlineData(NatProtocol.Upnp)]
    [InlineData(NatProtocol.Pmp)]
    public async Task A_home_that_gets_another_address_is_found_there(NatProtocol protocol)
    {
        await open(protocol);
        router.Home = IPAddress.Parse("81.5.6.7");
        await until(() => port!.Outside.ToString() == "81.5.6.7:24680");
    }

    [Fact]
    public async Task A_router_that_was_off_is_asked_for_the_port_again()
    {
        await open(NatProtocol.Upnp);
        router.IsOff = true;
        // Five times the 20 ms given to the port, which leaves it time to meet the router while it
        // is off.
        await Task.Delay(100, TestContext.Current.CancellationToken);
        var before = router.Mapped;
        router.IsOff = false;
        await until(() => router.Mapped > before);
    }
}
