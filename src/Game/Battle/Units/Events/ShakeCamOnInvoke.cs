/*
 * Shakes the picture through World.Shakes when called or when switched on, at once or after a
 * delay.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Shakes the picture.</summary>
public sealed class ShakeCamOnInvoke : Component
{
    [Setting] float _strength = 0.22f;
    [Setting("Swings a second.")] float _freq = 15;
    [Setting("Swings.")] int _numBounces = 1;
    [Setting("Also whenever it is switched on.")] bool _autoPlayOnEnable;
    [Setting("Seconds before it.")] float _delayInvokeTime;

    public void Shake_Short3D()
    {
        if (_delayInvokeTime <= 0) Shake();
        else Later(Wait.Seconds(_delayInvokeTime), Shake);
    }

    protected override void OnEnabled()
    {
        // Goes through Shake_Short3D and not straight to Shake, so that the delay holds here too.
        if (_autoPlayOnEnable) Shake_Short3D();
    }

    void Shake() => World.Shakes.Short3D(_strength, _freq, _numBounces);
}
