/*
 * Follows the health signals of an enemy and sets its places on fire in the order of the
 * thresholds. Each place shares one index across thresholds, bursts and smokes, which is why Check
 * wants equal lengths. At zero health a delayed call stops the smoke.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A boss that burns in more and more places as its health falls. Each hit sets fire to one place at most.</summary>
public sealed class BossBurningListener : Component, IChecked
{
    [Setting("Shares of its full health, 0 to 1, from the first place to the last.", Required = true)] float[] _onHealthTrigger = [];
    [Setting("A burst for each place.")] SceneObject[] _explodeEffects = [];
    [Setting("Smoke for each place.")] Particles[] _smokeEffects = [];
    [Setting("With each burst.")] Calls _onExplodeEvent = new();
    [Setting("Seconds from its death to the end of the smoke.")] float _delayDisableAll;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// The next place to burn, and so also the number of places that burn already.
    /// </summary>
    int _index;

    public IEnumerable<string> Check()
    {
        int places = _onHealthTrigger.Length;
        if (_explodeEffects.Length != places || _smokeEffects.Length != places)
            yield return $"{places} places have {_explodeEffects.Length} bursts and {_smokeEffects.Length} smokes; each needs one of both.";
    }

    protected override void OnCreated() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    /// <summary>What has burst does not do so again.</summary>
    protected override void OnEnabled()
    {
        for (int i = 0; i < _index; i++) _explodeEffects[i].Hide();
    }

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) Later(Wait.Seconds(_delayDisableAll), StopSmoke);
        // Thresholds should fall from first to last, as just the next one is tested. With 0.7 and
        // 0.4 of 1000 health, a hit down to 300 lights the first place, and the second waits for
        // the next signal.
        if (_index >= _onHealthTrigger.Length || signal.currentHealth >= signal.maxHealth * _onHealthTrigger[_index]) return;
        _explodeEffects[_index].Show();
        _smokeEffects[_index].Object.Show();
        _index++;
        _onExplodeEvent.Run();
    }

    void StopSmoke()
    {
        foreach (var smoke in _smokeEffects) smoke.Stop();
    }
}
