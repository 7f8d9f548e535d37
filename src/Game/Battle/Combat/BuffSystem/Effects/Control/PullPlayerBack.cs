using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Combat.BuffSystem.Effects.Control;

/// <summary>
/// Pulls the vehicle to a point in front of the caster, then lets it go. FloatValue1: world units a second. FloatValue2: world
/// units from the caster.
/// </summary>
public sealed class PullPlayerBack(BuffEffectRecord record, BuffCast cast) : ABuffEffect(record, cast)
{
    const int CANCEL_PULL_BACK_BUFF_ID = 34;

    readonly PlayerMovement? _playerMovement = cast.Target.Object.Get<PlayerMovement>();
    IFactor? _puller;

    public override void OnAdd(IFactor? factorCastBuff, IBuffHolder target) => _puller = factorCastBuff;

    protected override void OnTrigger()
    {
        if (_playerMovement is null || _puller is null) return;
        _playerMovement.EnableKnocking(true);
        var here = _playerMovement.Transform.Position;
        var from = _puller.Object.Transform.Position;
        var point = from + (here - from).Normal() * Record.FloatValue2;
        var end = (_playerMovement.World.Scenery.Cameras.Main?.ThroughToPlane(point, 0) ?? point).WithZ(0);
        _playerMovement.Transform.MoveTo(end, Vector3.Distance(here, end) / Record.FloatValue1).WithEase(Ease.Linear).OnComplete(LetGo);
    }

    protected override void OnEnd() => _playerMovement?.EnableKnocking(false);

    void LetGo() => Target.AddBuff(CANCEL_PULL_BACK_BUFF_ID, null, Target);
}
