namespace Drellix.Game.Battle.Abilities;

/// <summary>During the skill, a share of all damage that enemies take repairs the vehicle.</summary>
public sealed class HarvesterPassive0StealHp() : ASkillActivePassive(VehicleConstants.HARVESTER, 0)
{
    /// <summary>Seconds. A hail of shots would else hide the field behind streams.</summary>
    const float BetweenStreams = 0.2f;

    /// <summary>World units of the stream above the ground.</summary>
    const float Height = 0.6f;

    [Setting("From whoever was hurt to the vehicle.")] SceneObject? _stream;
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly PlayerSkillStaticConfigsBlueprint _skillStaticConfigs;

    float _untilStream;

    protected override void SubscribeSignals()
    {
        base.SubscribeSignals();
        _signalBus.Subscribe<EnemyGotDmgSignal>(OnEnemyGotDmg);
    }

    protected override void OnStep() => _untilStream -= GameTime.StepLength;

    void OnEnemyGotDmg(EnemyGotDmgSignal signal)
    {
        if (!IsActive) return;
        ShowStream(signal.Target.Position);
        _playerCombat.Healing(signal.Dmg * _skillStaticConfigs.HarvesterStealHp / 100, 0, isExtra: false, includeFX: false);
    }

    void ShowStream(Vector3 from)
    {
        if (_stream is null || _untilStream > 0) return;
        _untilStream = BetweenStreams;
        PoolServices.SpawnObject(_stream, from).Object.Get<LaserBeam>()!.Fire(from.WithZ(-Height), Transform.Position.WithZ(-Height));
    }
}
