namespace Drellix.Game.Battle.Units;

/// <summary>
/// Draws a unit a little aside of those that touch it, so that one can count a crowd. It fights from where it was: battles know nothing of this.
/// </summary>
public sealed class StandsApart : Component
{
    /// <summary>Room that a unit takes, and its longest way aside, as shares of its size.</summary>
    const float Room = 1.45f, Most = 1.2f;

    /// <summary>Whoever is larger, in world units, is a building or a ship: others may stand on it.</summary>
    const float Largest = 1.5f;

    /// <summary>Share of the way aside that it makes in a second.</summary>
    const float Pace = 5;

    [Setting] BaseEnemy _unit;

    readonly List<Visual> _looks = [];
    Vector2 _aside;

    protected override void OnStarted() => Object.GetAllBelow(_looks, withInactive: true);

    protected override void OnEnabled() => Draw(default);

    protected override void OnFrame()
    {
        var wanted = _unit.IsDestroyed() ? _aside : WayAside();
        if (Vector2.DistanceSquared(wanted, _aside) > 1e-5f) Draw(Vector2.Lerp(_aside, wanted, MathF.Min(1, Pace * World.Time.Delta)));
    }

    Vector2 WayAside()
    {
        var (here, way) = (Transform.Position.Flat(), Vector2.Zero);
        foreach (var other in LevelManager.Instance.OnScreenEnemies)
        {
            if (other == _unit || other.EnemySize > Largest || other.IsDestroyed()) continue;
            var apart = here - other.Transform.Position.Flat();
            float room = (_unit.EnemySize + other.EnemySize) * Room, distance = apart.Length();
            if (distance < room) way += apart.Normal() * (room - distance) / 2;
        }
        float most = _unit.EnemySize * Most;
        return way.LengthSquared() > most * most ? way.Normal() * most : way;
    }

    void Draw(Vector2 aside)
    {
        _aside = aside;
        foreach (var look in _looks) look.Aside = aside.At(0);
    }
}
