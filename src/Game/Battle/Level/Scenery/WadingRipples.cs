namespace Drellix.Game.Battle.Level;

/// <summary>
/// Lends the ripples below it to the squad and to the enemies on screen. They lie lower than any road: only where somebody wades does one see them.
/// </summary>
public sealed class WadingRipples : Component
{
    /// <summary>World units. Whoever reaches higher flies.</summary>
    const float Flying = 5;

    const float SquadSize = 1.3f;

    /// <summary>None where the place is only looked at.</summary>
    [Inject(Optional = true)] readonly PlayerCombat? _squad;

    [Setting("Swells of a ripple a second.")] float _pace = 0.8f;
    [Setting("By how much of its size it swells.")] float _swell = 0.3f;

    protected override void OnFrame()
    {
        if (_squad is null) return;
        var ripples = Transform.Children;
        int next = 0;
        Lend(ripples, ref next, _squad.Transform.Position, SquadSize);
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
        {
            if (!enemy.IsAlive() || enemy.IsDestroyed() || enemy.EnemyHeight >= Flying) continue;
            // Below the body as it is drawn, and wider than a shield that hides its feet.
            if (enemy.Get<StandsApart>() is { } look) Lend(ripples, ref next, look.Seen.At(0), look.SeenSize);
            else Lend(ripples, ref next, enemy.Transform.Position, enemy.EnemySize);
        }
        for (; next < ripples.Count; next++) ripples[next].LocalScale = Vector3.Zero;
    }

    void Lend(IReadOnlyList<Transform> ripples, ref int next, Vector3 place, float size)
    {
        if (next >= ripples.Count) return;
        // Neighbours swell at different times.
        float phase = (World.Time.Now * _pace + next * 0.37f) % 1;
        var ripple = ripples[next++];
        ripple.Position = place.WithZ(0);
        ripple.LocalScale = new Vector3(size * (1 + _swell * phase));
    }
}
