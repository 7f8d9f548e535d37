/*
 * Follows the factory's health and breaks at most one part per signal, lowering the limit by _gap
 * each time. With 0.8 and 0.2, a fall to 0.5 breaks one part and sets the limit to 0.6; another
 * signal at 0.5 breaks the next.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Breaks the factory part by part as its health falls.</summary>
public sealed class DefenseFactoryExplosion : Component
{
    [Setting] PartExplosion _partExplosion;
    [Setting("Share of health below which the first part breaks.")] float _healthPercent = 0.8f;
    [Setting("From one part to the next.")] float _gap = 0.2f;
    [Inject] readonly SignalBus _signalBus;

    float _next;

    protected override void OnCreated()
    {
        _next = _healthPercent;
        _signalBus.Subscribe<FactoryHealthChangeSignal>(OnHealthChange);
    }

    void OnHealthChange(FactoryHealthChangeSignal signal)
    {
        if (signal.healthPercent >= _next) return;
        _next -= _gap;
        _partExplosion.NextPart();
    }
}
