namespace Drellix.Game.App.Field.Shadows;

/// <summary>Holds a shadow on the ground below the thing it hangs on, however high that flies.</summary>
public class ShadowProjector : Component
{
    [Setting("Away from the thing above, in the world; z is the shadow's own place.")] Vector3 _offset = new(0, 0, -0.01f);

    [Setting("Follows every so many frames.")] int _frameUpdate = 3;

    Vector3 _originLocalPos;

    protected override void OnFilled() => _frameUpdate = Math.Max(1, _frameUpdate);

    protected override void OnCreated() => _originLocalPos = Transform.LocalPosition;

    protected override void OnEnabled() => Transform.LocalPosition = _originLocalPos;

    /// <summary>After all that moves the thing above, else a shadow sinks into the ground below what sinks.</summary>
    protected override void OnLate()
    {
        if (World.Time.Frame % _frameUpdate != 0) return;
        var above = (Transform.Parent ?? Transform).Position;
        Transform.Position = new Vector3(above.X + _offset.X, above.Y + _offset.Y, _offset.Z);
    }
}
