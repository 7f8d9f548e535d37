/*
 * Passes the moments of the throw's animation on to the soldier: a short slide after either
 * landing, then his end.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Hears the thrown soldier's animation.</summary>
public sealed class DeathFlyAnimation : Component
{
    [Setting] FlySoldier? _flySoldier;

    public void OnHitGround_FaceUp() => _flySoldier?.InertiaMove(0.3f, 0.2f);

    public void OnHitGround_FaceDown() => _flySoldier?.InertiaMove(0.6f, 0.3f);

    public void OnEnd() => _flySoldier?.OnEndAnimation();
}
