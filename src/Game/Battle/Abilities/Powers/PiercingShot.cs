namespace Drellix.Game.Battle.Abilities;

/// <summary>The gun of the vehicle on the field does more damage. The bonus stays with that vehicle.</summary>
public sealed class PiercingShot : AAttackPower
{
    const float MoreDamage = 50;

    [Inject] readonly SquadStats _squadStats;

    readonly StatBonus _bonus = new(StatModType.PercentAdd, MoreDamage);

    public override void ApplyEffect() => RunFor(_powerTime);

    public override void ApplyUpgradeEffect() => RunFor(_powerTime);

    protected override void Begin() => _bonus.PutOn(_squadStats.CurrentTotalStats.damage);

    protected override void Finish() => _bonus.TakeOff();
}
