using System.Reflection;
using System.Runtime.Loader;

namespace Qvx.Studio;

/// <summary>The whole game once more, on a thread of its own. It takes one step whenever it is told to.</summary>
sealed class Machine : IDisposable
{
    /// <summary>Everything else, drawing above all, is shared.</summary>
    sealed class OwnStatics() : AssemblyLoadContext(null, isCollectible: false)
    {
        protected override Assembly? Load(AssemblyName name) =>
            name.Name is "Qvx.Engine" or "Qvx.Game" or "studio" ? LoadFromAssemblyPath(Path.Combine(AppContext.BaseDirectory, name.Name + ".dll")) : null;
    }

    readonly Dictionary<string, Delegate> door;
    readonly SemaphoreSlim go = new(0), done = new(0);
    readonly Thread thread;
    volatile string? phrase;
    volatile bool isOver;

    public int Number { get; }
    public string? Error { get; private set; }
    public bool IsBusy => phrase != null && Error == null;

    public Machine(int number, string[] arguments, Action<int, byte[], bool> send)
    {
        Number = number;
        var entry = new OwnStatics().LoadFromAssemblyName(new AssemblyName("studio")).GetType(typeof(MachineDoor).FullName!)!
            .GetMethod(nameof(MachineDoor.Open))!;
        door = (Dictionary<string, Delegate>)entry.Invoke(null, [number, arguments, new Action(takeTurns), send])!;
        thread = new Thread(live) { IsBackground = true, Name = "machine" + number };
        thread.Start();
    }

    public void Begin(string what) => phrase = what;
    public void Go() => go.Release();
    public void WaitForStep() => done.Wait();
    public void Tick(double now) => ((Action<double>)door["tick"])(now);
    public void Receive(byte[] letter) => ((Action<byte[]>)door["receive"])(letter);
    public string? Results() => ((Func<string?>)door["results"])();
    public Delegate Stage => door["stage"];
    public string Walk(int still) => ((Func<int, string>)door["walk"])(still);
    public string News => ((Func<string>)door["news"])();
    public string Diary() => ((Func<string>)door["diary"])();
    /// <summary>Null outside of any.</summary>
    public string? Room => ((Func<string?>)door["room"])();
    /// <summary>What its player would read out.</summary>
    public string Code => ((Func<string>)door["code"])();
    public string? LoggedError => ((Func<string?>)door["error"])();
    public string Report() => ((Func<string>)door["report"])();

    void live()
    {
        go.Wait();
        while (!isOver)
        {
            if (phrase is { } next)
            {
                Error ??= ((Func<string, string?>)door["do"])(next);
                phrase = null;
            }
            else Error ??= ((Func<string?>)door["idle"])();
            // whoever cannot go on must not hold up the others
            if (Error != null && !isOver) takeTurns();
        }
        ((Action)door["close"])();
        done.Release();
    }

    // after each step; closing needs steps as well, and nobody waits for those
    void takeTurns()
    {
        if (isOver) return;
        done.Release();
        go.Wait();
    }

    public void Dispose()
    {
        isOver = true;
        go.Release();
        done.Wait();
        thread.Join();
    }
}
