namespace Drellix.Game.UI.Battle;

/// <summary>The bar that a unit borrows for as long as it is being hit.</summary>
public sealed class EnemyHealthView : Component
{
    /// <summary>The least that is drawn of what still lives.</summary>
    const float LeastShown = 0.07f;

    [Setting] Bar _health;

    FollowPoint _place;
    EnemyHealthBar? _owner;

    /// <summary>Seconds; 0 for no end.</summary>
    float _left;

    /// <param name="height">From the ground to the bar, in world units.</param>
    public void Follow(EnemyHealthBar owner, float height)
    {
        _owner = owner;
        _place.Target = owner.Object;
        _place.Offset = new Vector3(0, 0, -height);
    }

    /// <param name="share">Of full health.</param>
    /// <param name="seconds">Until it goes; 0 for no end.</param>
    public void Show(float share, float seconds)
    {
        _health.Value = share is > 0 and < LeastShown ? LeastShown : share;
        _left = seconds;
    }

    protected override void OnCreated() => _place = Object.GetOrAdd<FollowPoint>();

    protected override void OnFrame()
    {
        if (_left <= 0) return;
        _left -= World.Time.Delta;
        if (_left <= 0) _owner?.Hide();
    }
}
