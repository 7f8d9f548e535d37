namespace Drellix.Game.Battle.Actions;

/// <summary>A soldier whom the squad's vehicle touches is run over: he is knocked out and thrown out of the way.</summary>
public sealed class SoldierKnockBackListener : Component
{
    const string Sound = "human_impact";

    [Setting] BaseEnemy _base;
    [Setting] Body _body;
    [Setting("Seconds of the throw.")] float _knockBackTime = 0.2f;
    [Setting("World units a second.")] float _knockBackSpeed = 8;
    [Inject] readonly SignalBus _signalBus;

    bool _knocking;

    protected override void OnDisabled() => _knocking = false;

    protected override void OnCollisionEnter(Contact contact) => Touch(contact.Other);

    protected override void OnTriggerEnter(Contact contact) => Touch(contact.Other);

    void Touch(Collider other)
    {
        if (_knocking || _base.IsDestroyed() || other.Object.Tag != "Player") return;
        if (other.TryGetComponent<PlayerCombat>() is null) return;
        _base.KnockOut();
        if (_base.IsDestroyed()) _signalBus.Fire<EnemyKnockBackSignal>();
        World.Shakes.Short3D(0.4f, 15, 2);
        AudioManager.Play2DSfx(Sound);
        StartRoutine(KnockBack((Transform.Position - other.Transform.Position).Flat()));
    }

    IEnumerator<Wait> KnockBack(Vector2 way)
    {
        _knocking = true;
        _signalBus.Fire<RammedEnemySignal>();
        // Who is only down for a moment rests meanwhile. The script of a dead one has its own end.
        bool isResting = !_base.IsDestroyed();
        if (isResting) _base.ForceStopActions();
        var step = way.At(0).Normal().Flat() * (_knockBackSpeed * GameTime.StepLength);
        for (float left = _knockBackTime; left > 0; left -= GameTime.StepLength)
        {
            _body.MoveTo(_body.Position + step);
            yield return Wait.Step;
        }
        if (isResting) _base.ForceStartActions();
        _knocking = false;
    }
}
