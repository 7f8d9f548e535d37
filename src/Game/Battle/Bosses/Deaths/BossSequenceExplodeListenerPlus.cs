/*
 * Stretches the death show of its base classes. Collapse adds an event and a pause before the
 * charge, and Burst puts a big explosion before the row of small ones. A setting picks which
 * signal starts it all.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Fights on for a moment after its last hit, then goes up in one big burst and many small ones.</summary>
public sealed class BossSequenceExplodeListenerPlus : BossSequenceExplodeListener
{
    [Setting("Listens to the unit's own health, where the level has more bosses.")] bool _useEnemyHealthChangeInstead;
    [Setting("What happens as the boss is beaten.")] Calls _onBossDieStartEvent = new();
    [Setting("Seconds from there to the charge.")] float _waitDuration;
    [Setting("Seconds of the charge.")] float _chargeEffectDuration = 0.9f;
    [Setting("Hidden with the boss.")] SceneObject[] _bossModels = [];
    [Setting("The big explosion before the small ones.")] SceneObject? _bigExplode;
    [Setting("Seconds of the big burst.")] float _bigExplodeDuration = 1.5f;
    [Setting("With the big burst.")] Calls _onBigExplodeEvent = new();

    protected override float ChargeTime => _chargeEffectDuration;

    protected override void Listen(SignalBus signals)
    {
        // One signal or the other is subscribed, not both; a boss that listens to health does not
        // react to BossDieSignal.
        if (_useEnemyHealthChangeInstead) signals.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);
        else base.Listen(signals);
    }

    protected override IEnumerator<Wait> Collapse()
    {
        _onBossDieStartEvent.Run();
        yield return Wait.Seconds(_waitDuration);
    }

    protected override IEnumerator<Wait> Burst()
    {
        // By now the base has already hidden its own model and shown the wreck; these are further
        // models that must go before the big burst.
        foreach (var model in _bossModels) model.Hide();
        _onBigExplodeEvent.Run();
        _bigExplode?.Show();
        yield return Wait.Seconds(_bigExplodeDuration);
        for (var bursts = base.Burst(); bursts.MoveNext();) yield return bursts.Current;
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        // Health may be reported at zero more than once; Explode ignores all calls after the
        // first.
        if (signal.currentHealth <= 0) Explode();
    }
}
