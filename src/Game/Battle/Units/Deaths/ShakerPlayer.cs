namespace Drellix.Game.Battle.Units;

/// <summary>Lets the ground shake when it is called.</summary>
public sealed class ShakerPlayer : Component
{
    [Setting("World units.")] float _strength = 0.4f;
    [Setting("Swings a second.")] float _freq = 20;
    [Setting("Swings.")] int _numBounce = 3;

    public void ShakeCamera() => World.Shakes.Short3D(_strength, _freq, _numBounce);
}
