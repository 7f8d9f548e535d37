using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.DevTools.CombatTrial;

/// <summary>Somebody in the battle whom the panel can hit, heal and give buffs.</summary>
public abstract class TrialBody : Component
{
    public abstract ICombat Combat { get; }

    public abstract BuffHolder Buffs { get; }

    public abstract float Health { get; }

    public abstract float MaxHealth { get; }

    /// <summary>The stats that buffs may change, one a line.</summary>
    public abstract string Stats { get; }

    /// <summary>Who hurts it in a battle.</summary>
    public abstract KilledBy Attacker { get; }

    public Vector3 Place => Buffs.Transform.Position;

    /// <param name="percent">Of its full health.</param>
    public abstract void Shield(float percent);

    public abstract void Revive();
}
