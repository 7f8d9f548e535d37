namespace Drellix.Robot;

/// <summary>Keeps the squad whole: it repairs, swaps a vehicle that is nearly lost, and knows where repairs lie on the field.</summary>
sealed class Care
{
    const int MedicCrate = 12, Slots = 3;

    /// <summary>Shares of full health.</summary>
    const float Hurt = 0.7f, Bad = 0.5f, Worst = 0.3f, Good = 0.5f;

    /// <summary>World units that it drives for a repair.</summary>
    const float Detour = 16;

    readonly World _world;
    readonly PlayerCombat _combat;
    readonly SquadStats _stats;
    readonly List<NonTargetDestroyableObject> _crates;
    Key? _pressed;

    public Care(World world, PlayerCombat combat)
    {
        _world = world;
        _combat = combat;
        _stats = world.Scenes.Active.Container.Resolve<SquadStats>();
        _crates = world.Scenes.FindAll<NonTargetDestroyableObject>(withInactive: true).FindAll(static thing => thing.ID == MedicCrate);
    }

    float Health => _combat.Health / _combat.GetMaxHeath();

    public void Look()
    {
        if (_pressed is { } key)
        {
            _world.Input.ReleaseKey(key);
            _pressed = null;
        }
        else if (Health < Worst && BetterSlot() is { } slot) Press(Key.D1 + slot);
        else if (Health < Hurt) Press(Key.Q);
    }

    /// <summary>Where to drive for a repair, if one is needed and near.</summary>
    public Vector3? Repair()
    {
        if (Health > Bad) return null;
        var here = _combat.Transform.Position;
        var places = _crates.Where(static crate => crate.IsAlive() && !crate.IsDestroyed()).Select(static crate => crate.Transform.Position)
            .Concat(_world.Scenes.FindAll<HealPotionItem>().Select(static potion => potion.Transform.Position))
            .Where(place => Vector3.Distance(place, here) < Detour).ToList();
        return places.Count > 0 ? places.MinBy(place => Vector3.DistanceSquared(place, here)) : null;
    }

    int? BetterSlot()
    {
        for (int slot = 0; slot < Slots; slot++)
            if (slot != _stats.CurrentSlot && _stats.GetTotalStatsAtSlot(slot) is { } other && other.health > other.maxHealth.Value * Good) return slot;
        return null;
    }

    void Press(Key key)
    {
        _world.Input.PressKey(key);
        _pressed = key;
    }
}
