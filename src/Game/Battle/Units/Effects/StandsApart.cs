namespace Drellix.Game.Battle.Units;

/// <summary>
/// Draws a unit aside of those that touch it, so that one can count a crowd. It fights from where it was: battles know nothing of this.
/// </summary>
public sealed class StandsApart : Component
{
    /// <summary>Room that a unit takes, and its longest way aside, as shares of its size.</summary>
    const float Room = 1.45f, Most = 1.4f;

    /// <summary>Bodies are taller in the picture than they are wide. So a way up the map counts for less than one across it.</summary>
    static readonly Vector2 _seenWay = new(1, 0.75f);

    /// <summary>World units that one of a column has besides: many come along one road, and nothing stands beside them.</summary>
    const float ColumnRoom = 0.3f, ColumnMost = 1.1f;

    /// <summary>Shares of the way in a second: out of the others' room, and back to its own place.</summary>
    const float Pace = 6, Return = 0.5f;

    [Setting] BaseEnemy _unit;
    [Setting("World units on each side by which it looks larger than it is, as with a broad shield.")] float _broad;
    [Setting("It is drawn where it is, as a post must be: the others make all the room.")] bool _stays;

    readonly List<Visual> _looks = [];
    Vector2 _aside;
    bool _isInColumn;

    /// <summary>Where one sees it.</summary>
    public Vector2 Seen => Transform.Position.Flat() + _aside;

    /// <summary>Its radius as one sees it, in world units.</summary>
    public float SeenSize => _unit.EnemySize + _broad;

    float OwnRoom => _unit.EnemySize * Room + _broad + (_isInColumn ? ColumnRoom : 0);

    float MostAside => _unit.EnemySize * Most + _broad + (_isInColumn ? ColumnMost : 0);

    /// <summary>For the whole battle: whoever comes from its pool again marches again.</summary>
    public void JoinColumn() => _isInColumn = true;

    protected override void OnStarted() => Object.GetAllBelow(_looks, withInactive: true);

    protected override void OnEnabled()
    {
        Draw(default);
        World.Part<List<StandsApart>>().Add(this);
    }

    protected override void OnDisabled() => World.Part<List<StandsApart>>().Remove(this);

    /// <summary>In even steps, so that a slow picture doesn't let a crowd tremble.</summary>
    protected override void OnStep()
    {
        if (_stays || _unit.IsDestroyed()) return;
        float most = MostAside;
        var aside = _aside + (WayOut() * Pace - _aside * Return) * GameTime.StepLength;
        if (aside.LengthSquared() > most * most) aside = aside.Normal() * most;
        if (aside != _aside) Draw(aside);
    }

    /// <summary>Each of two goes half of the way that they lack, or all of it beside a post.</summary>
    Vector2 WayOut()
    {
        var (seen, way) = (Seen, Vector2.Zero);
        foreach (var other in World.Part<List<StandsApart>>())
        {
            if (other == this || other._unit.IsDestroyed()) continue;
            var apart = (seen - other.Seen) * _seenWay;
            float room = OwnRoom + other.OwnRoom, distance = apart.LengthSquared();
            if (distance >= room * room) continue;
            distance = MathF.Sqrt(distance);
            way += apart.Normal() * (room - distance) * (other._stays ? 1 : 0.5f);
        }
        return way;
    }

    void Draw(Vector2 aside)
    {
        _aside = aside;
        foreach (var look in _looks) look.Aside = aside.At(0);
    }
}
