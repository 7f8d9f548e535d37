/*
 * Listens for kills from its creation on, but uses them only while active: each adds to the timer
 * of the skill and casts the damage buff once more, until DeActive ends that buff.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Each kill keeps the vehicle hidden longer, and raises its damage.</summary>
public sealed class MiragePassive2() : ASkillActivePassive(VehicleConstants.MIRAGE, 2)
{
    const int DamageBuff = 86;

    [Setting] MainMirageAbility _mirageAbility;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnCreated() => _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);

    protected override void DeActive() => _player.EndBuff(DamageBuff);

    void OnEnemyDie()
    {
        if (!IsActive) return;
        _mirageAbility.Timer += GetStat(SkillConstants.MIRAGE_PS2);
        _player.AddBuff(DamageBuff, null, _player);
    }
}
