namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>What carries buffs: a vehicle, an enemy and some objects of abilities.</summary>
public interface IBuffHolder : IFactor
{
    /// <summary>One for each id that was ever added, in the order of their first time. Ended ones stay, to be used again.</summary>
    List<Buff> Buffs { get; }

    bool IsActive { get; }

    /// <param name="factorCastBuff">Who casts the buff; null for nobody.</param>
    /// <param name="target">The holder itself.</param>
    void AddBuff(int buffId, IFactor? factorCastBuff, IBuffHolder target);

    void TriggerBuffs();

    /// <summary>Ends the buffs whose end conditions hold.</summary>
    void EndBuffs();

    void ForceEndBuffs();

    /// <summary>One physics step.</summary>
    void OnUpdate(float deltaTime);

    /// <summary>Ended ones count too.</summary>
    bool HasBuff(int id);

    bool HasActiveBuff(int id);

    bool TryGetBuffById(int id, [NotNullWhen(true)] out Buff? buff);

    Buff? GetBuffById(int id);

    bool IsPlayer { get; }
}
