namespace Drellix.Game.Battle.Bosses;

/// <summary>Nothing hurts the boss any more, until <see cref="BossClearPowerAction"/>.</summary>
public sealed class BossAddImmutablePowerAction : AInstantAction
{
    [Setting] BaseBoss _boss;

    protected override void Do() => _boss.AddDefendPower(new BossImmuPower());
}

/// <summary>Takes all defend powers of the boss away.</summary>
public sealed class BossClearPowerAction : AInstantAction
{
    [Setting] BaseBoss _boss;

    protected override void Do() => _boss.ClearDefendPower();
}
