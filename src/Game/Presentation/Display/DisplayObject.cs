namespace Qvx.Game;

/// <summary>What the walk over the tree does with a node.</summary>
public enum DisplayKind : byte { Container, Shape, TextField, Effect, DangerZone }

/// <summary>What a collision symbol reports.</summary>
public enum CollisionKind : sbyte { None = -1, Circle = 1, Rectangle = 2 }

/// <summary>A node of the tree that is shown: art, text or a container. Its y grows downwards.</summary>
public abstract class DisplayObject(DisplayKind kind)
{
    public const string NAME_DEFAULT = "instance";
    public const string COL_OBJECT = "COL_OBJECT";
    public const string CIRCLE = "CIRCLE";
    public const string RECTANGLE = "RECTANGLE";

    public readonly DisplayKind kind = kind;
    public CollisionKind colType = CollisionKind.None;
    public bool visible = true;
    /// <summary>Collision symbols in this node hurt.</summary>
    public bool visualColEnabled = true;
    /// <summary>Some listener waits for the mouse.</summary>
    public bool hasMouseEvent;
    public bool mouseEnabled = true;
    public bool mouseChildren = true;
    public bool buttonMode;
    public bool useHandCursor;
    /// <summary>A timeline made it, not code.</summary>
    public bool isInternal;
    internal bool toBeRemovedInternal;
    /// <summary>Off: the node keeps its own transform while the timeline above it runs.</summary>
    public bool updateInternal = true;
    /// <summary>The node's own timeline stands still.</summary>
    public bool skipEnterFrame;
    /// <summary>The texts below are drawn last, font by font.</summary>
    public bool startTextFieldBatch;
    internal bool isCached;

    public readonly Transform2D transform = new();
    public DisplayObjectContainer? parent;
    public DisplayObject? nextSibling, prevSibling;
    /// <summary>The index it was inserted at; later changes of the list do not renumber it.</summary>
    public int childIndex;

    public string name = NAME_DEFAULT;
    public string className = "";
    public int classId;
    /// <summary>The record of the symbol it was made from; null for single pictures, texts and what code made.</summary>
    public MetaDisplayObject? metaDisplayObject => (this as MovieClip)?.metaMovieClip;

    /// <summary>Size of the area that takes the mouse.</summary>
    public float hitWidth, hitHeight;
    /// <summary>That area begins where the one of this node ends, which is shown before: nothing lies between a key and its word.</summary>
    public DisplayObject? hitBeside;
    List<Callback<FlashEvent>>?[]? _callbackEvents;

    public float x { get => transform.x; set => transform.x = value; }
    public float y { get => 0 - transform.y; set => transform.y = 0 - value; }
    public float scaleX { get => transform.scaleX; set => transform.scaleX = value; }
    public float scaleY { get => transform.scaleY; set => transform.scaleY = value; }
    /// <summary>Degrees, clockwise.</summary>
    public float rotation { get => transform.rotation; set => transform.rotation = value; }
    public float alpha { get => transform.colorTransform.color.A; set => transform.colorTransform.SetAlpha(value); }

    public void moveBy(float dx, float dy)
    {
        x += dx;
        y += dy;
    }

    public virtual float width { get => 0; set { } }
    public virtual float height { get => 0; set { } }
    /// <summary>Left and top of what it shows, around its registration point.</summary>
    public virtual float regX => 0;
    public virtual float regY => 0;

    public bool hasParent => parent != null;
    public bool isColObject => colType != CollisionKind.None;
    public bool isShapeObject => kind == DisplayKind.Shape;
    public bool isTextField => kind == DisplayKind.TextField;
    public bool isEffectObject => kind == DisplayKind.Effect;
    public bool isDangerZoneEffect => kind == DisplayKind.DangerZone;
    public DisplayObjectGraphics graphics => DisplayObjectGraphics.NONE;

    public virtual string getTypeOfDisplayObject() => kind switch
    {
        DisplayKind.Shape => "Texture",
        DisplayKind.TextField => "TextField",
        _ => "MovieClip",
    };

    public virtual void onEnterFrame(float frames) { }
    public virtual void LanguageChanged() { }

    /// <summary>The record may be one that is filled anew for each frame: copy from it, don't keep it.</summary>
    public virtual void LoadFromMeta(MetaDisplayObject record)
    {
        if (_callbackEvents != null)
            foreach (var callbacks in _callbackEvents)
                callbacks?.Clear();
        detach();
        name = record.name;
        classId = record.theClassId;
        className = record.theClassName;
        transform.LoadFromTransform(record.transform);
        if (!className.Contains(COL_OBJECT, StringComparison.Ordinal)) colType = CollisionKind.None;
        else if (className.Contains(CIRCLE, StringComparison.Ordinal)) colType = CollisionKind.Circle;
        else if (className.Contains(RECTANGLE, StringComparison.Ordinal)) colType = CollisionKind.Rectangle;
    }

    /// <summary>Makes the node ready for its pool. It keeps its collision type and its listeners until it is loaded again.</summary>
    public virtual void Clear()
    {
        transform.Dispose();
        detach();
        isInternal = toBeRemovedInternal = false;
        name = NAME_DEFAULT;
        className = "";
    }

    void detach()
    {
        parent?.removeChild(this);
        childIndex = 0;
        hitBeside = null;
        hasMouseEvent = buttonMode = useHandCursor = startTextFieldBatch = skipEnterFrame = false;
        updateInternal = visible = visualColEnabled = mouseEnabled = mouseChildren = true;
    }

    public void addEventListener(MetaFlashEvent theEvent, Action<FlashEvent> handler)
    {
        GetEventCallbackArray(theEvent)?.Add(new Callback<FlashEvent>(handler));
        hasMouseEvent = CheckIfHasMouseEvent();
    }

    /// <summary>A handler that was added twice stays once.</summary>
    public void removeEventListener(MetaFlashEvent theEvent, Action<FlashEvent> handler)
    {
        var callbacks = GetEventCallbackArray(theEvent);
        for (var i = 0; i < callbacks?.Count; i++)
            if (callbacks[i].hasFunction(handler))
            {
                callbacks.RemoveAt(i);
                break;
            }
        hasMouseEvent = CheckIfHasMouseEvent();
    }

    public List<Callback<FlashEvent>>? GetEventCallbackArray(MetaFlashEvent theEvent)
    {
        if (theEvent.id < 0) return null;
        _callbackEvents ??= new List<Callback<FlashEvent>>?[FlashEvent.NUM_EVENTS];
        return _callbackEvents[theEvent.id] ??= [];
    }

    public bool CheckIfHasMouseEvent() =>
        mouseEnabled && (isListening(MouseEvent.MOUSE_DOWN) || isListening(MouseEvent.MOUSE_OVER)
            || isListening(MouseEvent.MOUSE_OUT) || isListening(MouseEvent.MOUSE_UP));

    bool isListening(MetaFlashEvent theEvent) => _callbackEvents?[theEvent.id]?.Count > 0;

    /// <summary>Where the node's own origin was last shown, in stage units. What the point held before does not matter.</summary>
    public Point localToGlobal(Point p)
    {
        p.x = transform.concatenatedMatrix.m03 + ResolutionManager.FLASH_WIDTH / 2;
        p.y = ResolutionManager.FLASH_HEIGHT / 2 - transform.concatenatedMatrix.m13;
        return p;
    }

    /// <summary>Adds the positions of so many parents; their turns and scales do not count.</summary>
    public Point GetDepthPos(Point p, int depth)
    {
        for (var above = parent; above != null && depth > 0; above = above.parent, depth--)
        {
            p.x += above.x;
            p.y += above.y;
        }
        return p;
    }
}
