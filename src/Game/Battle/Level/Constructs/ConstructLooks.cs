namespace Drellix.Game.Battle.Level;

/// <summary>Shows how a thing fares: whole, damaged from half of its health, and what is left of it, which stays when the thing is gone.</summary>
public sealed class ConstructLooks : Component
{
    [Setting] SceneObject _intact, _damaged, _wreck;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => _signalBus.Subscribe<EnemyHealthChangeSignal>(OnHealthChange);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (!_wreck.IsAlive()) return;
        bool isGone = signal.currentHealth <= 0, isDamaged = signal.currentHealth <= signal.maxHealth / 2;
        _intact.SetActive(!isDamaged);
        _damaged.SetActive(isDamaged && !isGone);
        if (!isGone) return;
        _wreck.Transform.SetParent(Transform.Parent);
        _wreck.Show();
    }
}
