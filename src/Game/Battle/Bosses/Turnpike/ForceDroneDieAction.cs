namespace Drellix.Game.Battle.Bosses;

/// <summary>Brings down a drone in the middle of a fight. The script goes on while it falls.</summary>
public sealed class ForceDroneDieAction : AInstantAction
{
    [Setting] MiniDrone _drone;
    [Setting("As the drone is hit, and where it comes down.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;

    protected override void Do()
    {
        PoolServices.SpawnEffect(_explodeEffect, _drone.Transform.Position, GameServices.RotIdentity, _scaleFactor);
        _drone.FallDown(_explodeEffect, _scaleFactor);
    }
}
