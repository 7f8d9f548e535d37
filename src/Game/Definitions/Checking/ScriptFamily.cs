namespace Drellix.Game.Definitions.Checking;

/// <summary>Kinds of classes that cells name.</summary>
public enum ScriptFamily
{
    BuffCondition,
    BuffEffect,
    ShootStrategy,
    RunCondition,
    Aiming,
    Rotation,
    BulletSpawner,
    BulletStat,
    BulletTrajectory,
    BulletContact,
    ContactCondition,
}
