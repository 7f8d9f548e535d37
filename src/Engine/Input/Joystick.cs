namespace Drellix.Engine.Input;

/// <summary>
/// The stick for a thumb: outside its dead zone it gives a direction of length 1. Its base comes to where the thumb lands and
/// follows it. Keys feed the same two axes. It stands on the node that feels the thumb.
/// </summary>
public class Joystick : Component, IPointerDown, IPointerUp, IPointerDrag
{
    /// <summary>How far and how fast keys move the handle, in radii of the base and radii a second.</summary>
    const float KeyWay = 0.6f, KeySpeed = 8;

    /// <summary>What is left of its opacity while keys drive, and how much it changes a second.</summary>
    const float KeyAlpha = 0.6f, FadeSpeed = 4;

    Vector2 _input;
    bool _isHeld, _isOutside;

    [Setting("The base, moved to the thumb.", Name = "base")] public UIRect Background { get; set; }

    [Setting("The part that follows the thumb.")] public UIRect Handle { get; set; }

    [Setting("Turns to where it points, from the right; shown only meanwhile.")] public UIRect? RotatingIndicator { get; set; }

    [Setting("How far the handle goes, as a share of the base's radius.")] public float HandleRange { get; set; } = 1;

    [Setting("Way out of rest, as a share of the base's radius, from which it gives a direction.")] public float DeadZone { get; set; } = 0.2f;

    [Setting("Way back to rest at which it stops giving one; below the dead zone.")] public float SubDeadZone { get; set; } = 0.1f;

    [Setting("Way of the thumb, in radii of the base, from which the base follows.")] public float DynamicThreshold { get; set; } = 1;

    [Setting("How much of the thumb's way beyond that the base follows.")] public float DynamicSpeed { get; set; } = 1;

    [Setting("The base stays where it is.", Name = "static")] public bool IsStatic { get; set; }

    [Setting("Opacity while no thumb is on it.")] public float IdleAlpha { get; set; } = 1;

    [Setting("Hides the base while no thumb is on it.")] public bool AutoHide { get; set; }

    /// <summary>Where the base waits for a thumb.</summary>
    public Vector2 Rest { get; set; }

    /// <summary>False ignores thumb and keys, and lets go.</summary>
    public bool TakesInput
    {
        get;
        set
        {
            field = value;
            if (!value) ForceReset();
        }
    } = true;

    /// <summary>The player drives by keys, since he last touched the stick.</summary>
    public bool IsByKeys { get; private set; }

    /// <summary>Length 0 or 1.</summary>
    public Vector2 Direction => _isHeld || !TakesInput ? _input : World.Input.Axes.Normal();

    float Radius => Background.Width / 2;

    /// <summary>Back to rest, also under a thumb, whose next move starts afresh.</summary>
    public virtual void ForceReset()
    {
        _isHeld = _isOutside = false;
        _input = default;
        Background.AnchoredPosition = Rest;
        Handle.AnchoredPosition = default;
        Background.IsShown = !AutoHide;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!TakesInput) return;
        IsByKeys = false;
        if (!IsStatic) Background.Position = pointer.OnCanvas.At(Background.Position.Z);
        Background.IsShown = true;
        OnDrag(pointer);
    }

    public bool OnDragBegin(PointerEvent pointer) => true;

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!TakesInput) return;
        _isHeld = true;
        var scale = Background.Scale.X;
        var offset = (pointer.OnCanvas - Background.Position.Flat()) / (Radius * scale);
        float length = offset.Length();
        var direction = offset.Normal();
        if (!IsStatic && length > DynamicThreshold)
            Background.Position += (direction * (Radius * scale * (length - DynamicThreshold) * DynamicSpeed)).At(0);
        if (length > DeadZone) _isOutside = true;
        else if (length <= SubDeadZone) _isOutside = false;
        _input = _isOutside ? direction : default;
        Handle.AnchoredPosition = (length < 1 ? offset : direction) * (Radius * HandleRange);
    }

    public virtual void OnPointerUp(PointerEvent pointer) => ForceReset();

    protected internal override void OnCreated()
    {
        Rest = Background.AnchoredPosition;
        ForceReset();
    }

    protected internal override void OnDisabled() => ForceReset();

    /// <summary>The handle shows what the keys say. Who drives by keys needs no stick until a thumb comes back.</summary>
    protected internal override void OnFrame()
    {
        RotateIndicator();
        IsByKeys |= !_isHeld && Direction.HasDirection();
        Background.Alpha = Vectors.Toward(Background.Alpha, IsByKeys ? KeyAlpha : _isHeld ? 1 : IdleAlpha, FadeSpeed * World.Time.RealDelta);
        if (_isHeld) return;
        var to = Direction * (Radius * HandleRange * KeyWay);
        if (Handle.AnchoredPosition != to) Handle.AnchoredPosition = Vectors.Toward(Handle.AnchoredPosition, to, Radius * KeySpeed * World.Time.RealDelta);
    }

    void RotateIndicator()
    {
        if (RotatingIndicator is not { } arrow) return;
        var direction = Direction;
        arrow.IsShown = direction.HasDirection();
        if (arrow.IsShown) arrow.LocalRotation = Rotations.FromEuler(0, 0, Vectors.SignedAngle(Vector2.UnitX, direction));
    }
}
