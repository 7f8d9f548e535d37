namespace Drellix.Game.UI.Battle.Texts;

/// <summary>
/// A short text over a place of the field. Its own motion calls <see cref="End"/>, which gives it back to its pool.
/// </summary>
public sealed class UITextDamage : Component
{
    [Setting] Label _label = null!;
    [Setting("It moves on with its target.")] bool _followTarget;

    /// <summary>Found on the same node.</summary>
    FollowPoint _place = null!;

    /// <param name="offset">In canvas units.</param>
    public void Show(string text, Vector3 position, Vector2 offset) => Show(text, null, position, offset);

    public void Show(string text, Transform target, Vector2 offset)
    {
        if (_followTarget) Show(text, target.Object, default, offset);
        else Show(text, target.Position, offset);
    }

    public void End() => PoolServices.DeSpawnTextDamage(Transform);

    protected override void OnCreated() => _place = Object.GetOrAdd<FollowPoint>();

    void Show(string text, SceneObject? target, Vector3 position, Vector2 offset)
    {
        _label.Text = text;
        (_place.Target, _place.Offset, _place.Shift) = (target, position, offset);
        Transform.SiblingIndex = int.MaxValue;
    }
}
