namespace Drellix.Game.Battle.Bosses;

/// <summary>Brings down one drone that fights beside a boss. It never reports an end.</summary>
public sealed class DroneDeactivateAction : ANormalAction
{
    [Setting] MiniDrone _drone1;
    [Setting("As the drone is hit, and where it comes down.", PlaysOnce = true)] SceneObject _explodeEffect;

    public override void Execute()
    {
        base.Execute();
        PoolServices.SpawnEffect(_explodeEffect, _drone1.Transform.Position, GameServices.RotIdentity);
        _drone1.FallDown(_explodeEffect);
    }
}
