namespace Drellix.Game.Battle.Bosses;

/// <summary>Brings one drone down, whatever becomes of the boss.</summary>
public sealed class ForceDroneDieAction : AInstantAction
{
    [Setting] MiniDrone _drone;
    [Setting("As it is hit, and where it comes down.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;

    protected override void Do() => _drone.Crash(_explodeEffect, _scaleFactor);
}
