using System.Net;
using System.Net.Sockets;
using Mono.Nat;

namespace Qvx.Engine;

/// <summary>A port of the router that leads to this machine, so that friends in another town can come in. Many routers say yes, some no.</summary>
sealed class RouterPort : IDisposable
{
    const int LIFETIME_S = 3600, RENEW_S = 1800, CHECK_S = 15, ANSWERS_WITHIN_S = 3, ONLY_FOR_EVER = 725;

    readonly int port;
    readonly Timer renewal, doubt;
    readonly PeriodicTimer checks;
    readonly Lock gate = new();
    (INatDevice Device, Mapping Mapping, IPAddress Home)? open;
    bool isOver;

    public RouterPort(int port) : this(port, look, TimeSpan.FromSeconds(CHECK_S)) { }

    internal RouterPort(int port, Action look, TimeSpan checkEvery)
    {
        this.port = port;
        doubt = new Timer(_ => Outside = default);
        // from here on a router may answer, since another room may be asking
        NatUtility.DeviceFound += onFound;
        // looking again renews the port, and finds a router that was restarted
        renewal = new Timer(_ => look(), null, TimeSpan.Zero, TimeSpan.FromSeconds(RENEW_S));
        checks = new PeriodicTimer(checkEvery);
        _ = watchHome();
    }

    /// <summary>None until the router has answered, and when what it says leads nowhere.</summary>
    public LineAddress Outside { get; private set; }

    /// <summary>
    /// There may be another router by now, or the same one has forgotten the port. Until it has had time to answer the old address stands: two friends who
    /// compare whose door is open must not both see the other's open and their own closed.
    /// </summary>
    public void LookAgain(bool isElsewhere)
    {
        if (isElsewhere) doubt.Change(TimeSpan.FromSeconds(ANSWERS_WITHIN_S), Timeout.InfiniteTimeSpan);
        renewal.Change(TimeSpan.Zero, TimeSpan.FromSeconds(RENEW_S));
    }

    static void look()
    {
        try
        {
            NatUtility.StopDiscovery();
            NatUtility.StartDiscovery();
        }
        catch (Exception e)
        {
            // no network, then no friends elsewhere
            Log.Debug("No router was asked: " + e.Message);
        }
    }

    /// <summary>Its provider may give a home another address at any time, and the code that somebody has just read out leads nowhere.</summary>
    async Task watchHome()
    {
        var wasSilent = false;
        while (await checks.WaitForNextTickAsync())
        {
            (INatDevice Device, Mapping Mapping, IPAddress Home)? last;
            lock (gate) last = open;
            if (last is not { } known) continue;
            var isElsewhere = false;
            try
            {
                isElsewhere = !known.Home.Equals(await askForHome(known.Device).WaitAsync(TimeSpan.FromSeconds(ANSWERS_WITHIN_S)));
                if (!isElsewhere && !wasSilent) continue;
                wasSilent = false;
            }
            catch (Exception e)
            {
                // perhaps it starts anew, and has forgotten the port then
                Log.Debug("The router does not answer any more: " + e.Message);
                wasSilent = true;
            }
            if (!isOver) LookAgain(isElsewhere);
        }
    }

    static async Task<IPAddress> askForHome(INatDevice device)
    {
        if (device.NatProtocol != NatProtocol.Pmp) return await device.GetExternalIPAsync();
        // of these routers the library only knows what they said when they were found
        const int ADDRESS_AT = 8;
        using var socket = new UdpClient();
        socket.Connect(device.DeviceEndpoint);
        await socket.SendAsync(new byte[2]);
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(ANSWERS_WITHIN_S));
        return new IPAddress((await socket.ReceiveAsync(patience.Token)).Buffer.AsSpan(ADDRESS_AT, 4));
    }

    void onFound(object? sender, DeviceEventArgs args) => Found(args.Device);

    // on a thread of the library, once for each protocol; an exception here would end the game
    internal async void Found(INatDevice device)
    {
        try
        {
            var mapping = await map(device);
            if (mapping == null) return;
            var home = await device.GetExternalIPAsync();
            var address = LineAddress.From(new IPEndPoint(home, mapping.PublicPort));
            lock (gate)
            {
                if (!isOver)
                {
                    open = (device, mapping, home);
                    if (!IsPublic(address)) return;
                    Outside = address;
                    doubt.Change(Timeout.Infinite, Timeout.Infinite);
                    return;
                }
            }
            await device.DeletePortMapAsync(mapping);
        }
        catch (Exception e)
        {
            Log.Debug("The router keeps its ports closed: " + e.Message);
        }
    }

    // another machine of the house may have the port already
    async Task<Mapping?> map(INatDevice device)
    {
        for (var i = 0; i < LineAddress.PORTS; i++)
        {
            var outside = LineAddress.FIRST_PORT + (port - LineAddress.FIRST_PORT + i) % LineAddress.PORTS;
            try
            {
                var mapping = await create(device, outside);
                if (mapping.PublicPort is >= LineAddress.FIRST_PORT and < LineAddress.FIRST_PORT + LineAddress.PORTS) return mapping;
                await device.DeletePortMapAsync(mapping);
            }
            catch (MappingException e)
            {
                Log.Debug($"The router does not give port {outside}: {e.Message}");
            }
        }
        return null;
    }

    async Task<Mapping> create(INatDevice device, int outside)
    {
        try
        {
            return await device.CreatePortMapAsync(new Mapping(Protocol.Udp, port, outside, LIFETIME_S, "QVX"));
        }
        catch (MappingException e) when ((int)e.ErrorCode == ONLY_FOR_EVER)
        {
            return await device.CreatePortMapAsync(new Mapping(Protocol.Udp, port, outside, 0, "QVX"));
        }
    }

    /// <summary>Behind a second router the address is one of these, and nobody gets through.</summary>
    internal static bool IsPublic(LineAddress address)
    {
        uint ip = address.Ip, first = ip >> 24;
        return first is not (0 or 10 or 127 or >= 224) && ip >> 16 is not (0xC0A8 or 0xA9FE) && ip >> 20 != 0xAC1 && ip >> 22 != 0x191;
    }

    public void Dispose()
    {
        renewal.Dispose();
        doubt.Dispose();
        checks.Dispose();
        NatUtility.DeviceFound -= onFound;
        (INatDevice Device, Mapping Mapping, IPAddress Home)? last;
        lock (gate) (isOver, last) = (true, open);
        try
        {
            NatUtility.StopDiscovery();
        }
        catch (Exception e)
        {
            Log.Debug("The search for routers does not end: " + e.Message);
        }
        if (last is { } mine) _ = close(mine.Device, mine.Mapping);
    }

    static async Task close(INatDevice device, Mapping mapping)
    {
        try
        {
            await device.DeletePortMapAsync(mapping);
        }
        catch (Exception e)
        {
            // it ends by itself within the hour
            Log.Debug("The router keeps the port open: " + e.Message);
        }
    }
}
