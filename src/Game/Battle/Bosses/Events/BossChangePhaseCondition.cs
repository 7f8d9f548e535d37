namespace Drellix.Game.Battle.Bosses;

/// <summary>Holds once somebody has said that the boss has reached its next phase.</summary>
public sealed class BossChangePhaseCondition : ACondition
{
    bool _isPhaseChanged;

    public void SetPhaseChange() => _isPhaseChanged = true;

    public override bool IsFilled() => _isPhaseChanged;
}
