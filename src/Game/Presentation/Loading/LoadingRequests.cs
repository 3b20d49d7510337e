/*
 * Pairs a background read with those who wait for it; AssetManager polls the task in Update and
 * calls back from there.
 */
namespace Qvx.Game;

/// <summary>The one wish for a bundle that all its callers share.</summary>
class BundleLoadingRequest(string path, Task<AssetBundle?> reading)
{
    public readonly string path = path;
    public readonly Task<AssetBundle?> reading = reading;
    public readonly CallbackGroup callbackGroup = new();
    public bool cancelled { get; private set; }

    /// <summary>Also revives a cancelled request.</summary>
    public void join(Callback? callback)
    {
        cancelled = false;
        callbackGroup.addCallback(callback);
    }

    /// <summary>
    /// The read runs on, and Update drops its result unless join came first.
    /// </summary>
    public void cancel()
    {
        cancelled = true;
        callbackGroup.clear();
    }
}

class AssetLoadingRequest(AssetBundle? bundle, Task<object?> loading, Action<object?> callbackComplete)
{
    /// <summary>
    /// Lets unloading a bundle find and remove what was asked of it.
    /// </summary>
    public readonly AssetBundle? bundle = bundle;
    public readonly Task<object?> loading = loading;
    public readonly Action<object?> callbackComplete = callbackComplete;
}
