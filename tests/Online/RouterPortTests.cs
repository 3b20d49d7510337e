using System.Net;
using Mono.Nat;

namespace Qvx.Tests.Online;

public sealed class RouterPortTests : IDisposable
{
    /// <summary>Gives every port, until it is switched off.</summary>
    sealed class Router : INatDevice
    {
        public IPAddress Home = IPAddress.Parse("81.2.3.4");
        public bool IsOff;
        public int Mapped;

        T answer<T>(T said) => IsOff ? throw new TimeoutException() : said;

        public IPEndPoint DeviceEndpoint => new(IPAddress.Loopback, 1);
        public DateTime LastSeen => default;
        public NatProtocol NatProtocol => NatProtocol.Upnp;
        public async Task<IPAddress> GetExternalIPAsync() => answer(Home);
        public async Task<Mapping> DeletePortMapAsync(Mapping mapping) => mapping;
        public async Task<Mapping[]> GetAllMappingsAsync() => [];
        public async Task<Mapping> GetSpecificMappingAsync(Protocol protocol, int publicPort) => throw new MappingException();

        public async Task<Mapping> CreatePortMapAsync(Mapping mapping)
        {
            answer(0);
            Mapped++;
            return mapping;
        }
    }

    readonly Router router = new();
    readonly RouterPort port;

    public RouterPortTests() => port = new RouterPort(LineAddress.FIRST_PORT, () => port?.Found(router), TimeSpan.FromMilliseconds(20));

    public void Dispose() => port.Dispose();

    static Task until(Func<bool> isReached) => Task.Run(() => Assert.True(SpinWait.SpinUntil(isReached, 5000)));

    string reachedAt => port.Outside.ToString();

    [Fact]
    public async Task The_code_follows_a_home_that_gets_another_address()
    {
        port.Found(router);
        await until(() => reachedAt == "81.2.3.4:24680");
        router.Home = IPAddress.Parse("81.5.6.7");
        await until(() => reachedAt == "81.5.6.7:24680");
    }

    [Fact]
    public async Task A_router_that_was_off_is_asked_for_the_port_again()
    {
        port.Found(router);
        await until(() => !port.Outside.IsNone);
        router.IsOff = true;
        await Task.Delay(100, TestContext.Current.CancellationToken);
        var before = router.Mapped;
        router.IsOff = false;
        await until(() => router.Mapped > before);
    }
}
