namespace Drellix.Game.Battle.Texts;

/// <summary>
/// A short text over a place of the field. Its own motion calls <see cref="End"/>, which gives it back to its pool.
/// </summary>
public sealed class UITextDamage : Component
{
    /// <summary>How much wider it is at first, before it settles, and the canvas units that its outline takes on each side.</summary>
    const float Punch = 1.25f, Outline = 12;

    [Setting] Label _label;
    [Setting("It moves on with its target.")] bool _followTarget;

    /// <summary>Found on the same node.</summary>
    FollowPoint _place = null!;

    public Vector2 Size => _label.TextSize * Transform.LocalScale.X;

    /// <summary>Where it began on the canvas.</summary>
    public Vector2 Start { get; set; }

    /// <summary>Times the size of its style.</summary>
    public float Weight { set => Transform.LocalScale = new Vector3(value); }

    /// <summary>From the point on the canvas, in canvas units.</summary>
    public Vector2 Shift { get => _place.Shift; set => _place.Shift = value; }

    /// <summary>From its target, in world units.</summary>
    public Vector3 Offset { set => _place.Offset = value; }

    /// <summary>Nothing of it leaves the picture at the sides, however it grows and wherever the camera goes meanwhile.</summary>
    public bool StaysWhole { set => _place.StaysWhole = value; }

    /// <param name="target">What it stands over; null for a place.</param>
    public void Show(string text, Transform? target, Vector3 position)
    {
        Rewrite(text);
        bool follows = _followTarget && target is not null;
        _place.Target = follows ? target!.Object : null;
        _place.Offset = follows ? default : position;
        Transform.SiblingIndex = int.MaxValue;
    }

    /// <summary>Goes on with another text.</summary>
    public void Rewrite(string text)
    {
        _label.Text = text;
        if (Transform is UIRect rect) rect.Width = (_label.TextSize.X + Outline * 2) * Punch;
    }

    public void End() => PoolServices.DeSpawnTextDamage(Transform);

    protected override void OnCreated() => _place = Object.GetOrAdd<FollowPoint>();
}
