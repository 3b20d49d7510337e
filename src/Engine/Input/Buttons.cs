namespace Qvx.Engine;

/// <summary>What went down, is held and went up, as of one step. A tap between two steps counts as both.</summary>
sealed class Buttons(int count)
{
    readonly bool[] held = new bool[count], down = new bool[count], up = new bool[count];

    public bool AnyDown { get; private set; }
    public bool AnyHeld => Array.IndexOf(held, true) >= 0;

    public bool Held(int button) => (uint)button < (uint)held.Length && held[button];
    public bool Down(int button) => (uint)button < (uint)down.Length && down[button];
    public bool Up(int button) => (uint)button < (uint)up.Length && up[button];

    public void BeginStep()
    {
        Array.Clear(down);
        Array.Clear(up);
        AnyDown = false;
    }

    public void Set(int button, bool isDown)
    {
        if ((uint)button >= (uint)held.Length || held[button] == isDown) return;
        held[button] = isDown;
        if (isDown) down[button] = AnyDown = true;
        else up[button] = true;
    }

    public void ReleaseAll()
    {
        for (var i = 0; i < held.Length; i++) Set(i, false);
    }
}
