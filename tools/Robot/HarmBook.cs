namespace Drellix.Robot;

/// <summary>Writes down what hurts the squad: whatever flew or stood nearest when its health fell.</summary>
sealed class HarmBook(World world)
{
    const float Reach = 3;

    /// <summary>World units.</summary>
    const int Stretch = 10;

    readonly PlayerCombat _combat = world.Scenes.FindFirst<PlayerCombat>()!;
    readonly CastHit[] _hits = new CastHit[32];
    readonly SquadStats _squad = world.Scenes.Active.Container.Resolve<SquadStats>();
    float _health = -1, _taken;
    int _slot = -1, _frames;
    string _near = "unknown";

    /// <summary>Bars of one vehicle, by name.</summary>
    public Dictionary<string, double> Harm { get; } = [];

    /// <summary>The same, by the stretch of the road on which it was lost.</summary>
    public Dictionary<int, double> Places { get; } = [];

    /// <summary>Bars that the vehicle gave for its own skill. They are no harm.</summary>
    public double Spent { get; private set; }

    /// <summary>The part of the harm that was lost in the fight with the boss.</summary>
    public double BossHarm { get; private set; }

    public string Last { get; private set; } = "nothing";

    /// <summary>Frames from the beginning to the first hit.</summary>
    public int? First { get; private set; }

    /// <summary>After each frame. A shot that hits is gone by then, so the nearest one of the frame before is to blame.</summary>
    public void Look()
    {
        float health = _combat.Health;
        int slot = _squad.CurrentSlot;
        _frames++;
        double bars = (_health - health) / _combat.GetMaxHeath();
        if (slot == _slot && bars > 0 && _combat.TotalDamage == _taken) Spent += bars;
        else if (slot == _slot && bars > 0)
        {
            Last = _near;
            First ??= _frames;
            if (LevelManager.Instance.State == LevelState.StartedBossFight) BossHarm += bars;
            Harm[Last] = Harm.GetValueOrDefault(Last) + bars;
            int stretch = (int)(_combat.Transform.Position.Y / Stretch) * Stretch;
            Places[stretch] = Places.GetValueOrDefault(stretch) + bars;
        }
        _health = health;
        _taken = _combat.TotalDamage;
        _slot = slot;
        _near = Nearest();
    }

    /// <returns>That of its template: pools number their things.</returns>
    public static string NameOf(SceneObject thing) => thing.Name.TrimEnd(' ', '0', '1', '2', '3', '4', '5', '6', '7', '8', '9');

    string Nearest()
    {
        var here = _combat.Transform.Position.Flat();
        const int mask = (1 << Layers.EnemyShot) | (1 << Layers.Enemy) | (1 << Layers.Construct) | (1 << Layers.Default);
        int count = world.Physics.CircleOverlap(here, Reach, mask, _hits);
        string name = "unknown";
        float least = float.PositiveInfinity;
        for (int i = 0; i < count; i++)
        {
            var other = _hits[i].Collider;
            float distance = Vector2.DistanceSquared(other.Transform.Position.Flat(), here);
            if (other.Object.Layer != Layers.EnemyShot) distance += Reach * Reach;
            if (distance >= least) continue;
            (least, name) = (distance, NameOf(other.Object));
        }
        return name;
    }
}
