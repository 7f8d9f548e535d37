namespace Drellix.Game.Battle.Abilities;

/// <summary>The hidden vehicle drives faster. What the passive does to shots, they know themselves.</summary>
public sealed class MiragePassive3() : ASkillActivePassive(VehicleConstants.MIRAGE, 3)
{
    /// <summary>Percent.</summary>
    const float Faster = 20;

    [Setting("While it is on.")] SceneObject? _fx;

    readonly StatBonus _speed = new(StatModType.PercentAdd, Faster);

    protected override void Active()
    {
        _speed.PutOn(OwnerStats?.movementSpeed);
        _fx?.Show();
    }

    protected override void DeActive()
    {
        _speed.TakeOff();
        _fx?.Hide();
    }
}
