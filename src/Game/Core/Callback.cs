/*
 * Wraps delegates so that other code can keep them and run them later without knowing their
 * signature. The base class holds the delegate untyped in _fct; the generic forms cast it back to
 * their own Action type and add stored arguments, which call uses. callWithParams takes the
 * arguments at call time instead, and only the forms with one and two arguments support it.
 * CallbackGroup runs a list of callbacks in the order they were added.
 */
namespace Qvx.Game;

/// <summary>A stored function, called later with the arguments fixed here or with those given then.</summary>
public class Callback
{
    protected Delegate? _fct;

    public Callback() { }
    public Callback(Action fct) => _fct = fct;

    public virtual void call() => (_fct as Action)?.Invoke();
    /// <summary>
    /// Forms that do not override this throw. A CallbackGroup that reaches such a member stops
    /// there, after the ones before it have run.
    /// </summary>
    public virtual void callWithParams(object?[] fctPparams) => throw new InvalidOperationException();

    /// <summary>Empties the place first, so that the function may put its successor there.</summary>
    public static void callOnce(ref Callback? callback)
    {
        var once = callback;
        callback = null;
        once?.call();
    }

    public void DoCallback() => call();
    public void onEvent(FlashEvent e) => call();

    /// <summary>Drops the function and with it its target; the callback does nothing after that.</summary>
    public void Destroy() => _fct = null;

    /// <summary>
    /// Delegates are equal when target and method match, so a new delegate made from the same
    /// method is recognised; the variant below wants the very same object.
    /// </summary>
    public bool hasFunction(object? fct) => _fct != null && _fct.Equals(fct);
    public bool hasFunction_DEPRECATED(object? fct) => _fct != null && ReferenceEquals(_fct, fct);

    /// <summary>
    /// For a value type such as int this is false whatever the value, so a stored 0 counts as a
    /// given argument.
    /// </summary>
    protected static bool isNullObject<T>(T value) => value is null;
}

public class Callback<T> : Callback
{
    T _params;

    public Callback(Action<T> fct) : this(fct, default!) { }

    public Callback(Action<T> fct, T pParams)
    {
        _fct = fct;
        _params = pParams;
    }

    public T pParams { get => _params; set => _params = value; }
    public Action<T>? fct { get => _fct as Action<T>; set => _fct = value; }

    public override void call()
    {
        // A stored null suppresses the call, as after the constructor without an argument when T
        // is a class. invoke has no such check and passes null on.
        if (!isNullObject(_params)) invoke(_params);
    }

    public void invoke(T fctPparams) => fct?.Invoke(fctPparams);
    /// <summary>
    /// Reads only the first element, so an empty array throws, and a boxed int does not cast to
    /// long. The stored argument stays as it is.
    /// </summary>
    public override void callWithParams(object?[] fctPparams) => invoke((T)fctPparams[0]!);
}

public class Callback<T1, T2> : Callback
{
    T1 _params1;
    T2 _params2;

    public Callback(Action<T1, T2> fct) : this(fct, default!, default!) { }

    public Callback(Action<T1, T2> fct, T1 pParams1, T2 pParams2)
    {
        _fct = fct;
        _params1 = pParams1;
        _params2 = pParams2;
    }

    public T1 pParam1 { get => _params1; set => _params1 = value; }
    public T2 pParam2 { get => _params2; set => _params2 = value; }

    public override void call()
    {
        // One null among the two is enough to suppress the call.
        if (!isNullObject(_params1) && !isNullObject(_params2)) invoke(_params1, _params2);
    }

    public void invoke(T1 param1, T2 param2) => (_fct as Action<T1, T2>)?.Invoke(param1, param2);
    public override void callWithParams(object?[] fctParams) => invoke((T1)fctParams[0]!, (T2)fctParams[1]!);
}

/// <summary>Unlike the shorter forms it is called with its fixed arguments even when they are null.</summary>
public class Callback<T1, T2, T3> : Callback
{
    readonly T1 _params1;
    readonly T2 _params2;
    readonly T3 _params3;

    public Callback(Action<T1, T2, T3> fct, T1 pParams1, T2 pParams2, T3 pParams3)
    {
        _fct = fct;
        _params1 = pParams1;
        _params2 = pParams2;
        _params3 = pParams3;
    }

    public override void call() => invoke();
    public void invoke() => (_fct as Action<T1, T2, T3>)?.Invoke(_params1, _params2, _params3);
}

public class Callback<T1, T2, T3, T4> : Callback
{
    readonly T1 _params1;
    readonly T2 _params2;
    readonly T3 _params3;
    readonly T4 _params4;

    public Callback(Action<T1, T2, T3, T4> fct, T1 pParams1, T2 pParams2, T3 pParams3, T4 pParams4)
    {
        _fct = fct;
        _params1 = pParams1;
        _params2 = pParams2;
        _params3 = pParams3;
        _params4 = pParams4;
    }

    public override void call() => invoke();
    public void invoke() => (_fct as Action<T1, T2, T3, T4>)?.Invoke(_params1, _params2, _params3, _params4);
}

public class CallbackWithReturn<T> : Callback
{
    public CallbackWithReturn(Func<T> fct) => _fct = fct;

    /// <summary>
    /// After Destroy there is no function left and the result is the default of T: null for a
    /// class, 0 for int.
    /// </summary>
    public T callWithReturn() => _fct is Func<T> fct ? fct() : default!;
    public override void call() => callWithReturn();
}

/// <summary>Calls several callbacks in order. It never drops one by itself: owners that want that clear it.</summary>
public class CallbackGroup
{
    public readonly List<Callback> callbacks = [];

    public void addCallback(Callback? c)
    {
        if (c != null) callbacks.Add(c);
    }

    public void removeCallback(Callback? c)
    {
        // Looks for the callback object itself, since Callback defines no equality: a new Callback
        // around the same function removes nothing. One that was added twice must be removed
        // twice.
        if (c != null) callbacks.Remove(c);
    }

    public void clear() => callbacks.Clear();

    public void call()
    {
        // Count is read again on each round, so a callback that a running one adds is still called
        // in this pass; a foreach would throw on the changed list.
        for (var i = 0; i < callbacks.Count; i++) callbacks[i].call();
    }

    public void callWithParams(object?[] paramsObj)
    {
        for (var i = 0; i < callbacks.Count; i++) callbacks[i].callWithParams(paramsObj);
    }
}
