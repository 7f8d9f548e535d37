/*
 * Shows bars for harmful states that build up on the squad. The base class hears each
 * UpdateDeBuffSignal and passes on only the stat whose type the subclass names, then SetInfo shows
 * or hides the bar and fills it. ToxicGasBar adds a colour for the stage at which it hurts and a
 * place that follows the squad.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Fills while something harmful builds up on the squad.</summary>
public abstract class ADeBuffBar : Component
{
    [Setting("What is shown and hidden.")] SceneObject _slider;
    [Setting] protected Bar _fillImage;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>The state that it shows.</summary>
    protected abstract Type Type { get; }

    protected virtual void SetInfo(ADeBuffStat stat)
    {
        _slider.SetActive(stat.isOn);
        // While the state is off the bar is hidden and keeps its last fill.
        if (stat.isOn) _fillImage.Value = stat.fillAmount;
    }

    protected override void OnCreated()
    {
        _slider.Hide();
        _signalBus.Subscribe<UpdateDeBuffSignal>(OnUpdate);
    }

    void OnUpdate(UpdateDeBuffSignal signal)
    {
        // Compares exact types, so a stat derived from the named type does not match.
        if (signal.stat.GetType() == Type) SetInfo(signal.stat);
    }
}

/// <summary>Follows the squad through the gas.</summary>
public sealed class ToxicGasBar : ADeBuffBar
{
    [Setting] Colour _deBuffColor = Colour.White;
    [Setting("Once the gas hurts.")] Colour _takeDamageColor = Colour.White;
    [Inject] readonly PlayerTransform _squad;

    protected override Type Type => typeof(ToxicGasStat);

    protected override void SetInfo(ADeBuffStat stat)
    {
        base.SetInfo(stat);
        _fillImage.Colour = stat is ToxicGasStat { isTakeDamage: true } ? _takeDamageColor : _deBuffColor;
    }

    protected override void OnCreated()
    {
        // The base hides the bar and subscribes; without it no update would arrive.
        base.OnCreated();
        var place = Object.GetOrAdd<FollowPoint>();
        (place.Target, place.Offset) = (_squad.Squad.Object, OwnHealthPlace.Offset);
    }
}
