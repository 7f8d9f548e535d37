namespace Drellix.Game.Battle.Projectiles;

/// <summary>A curve that bullets follow.</summary>
public abstract class ATrajectory : Component
{
    public abstract float GetY(float x);
}

public sealed class LinearTrajectory : ATrajectory
{
    [Setting("Rise.")] float a = 1;
    [Setting("Height at the start.")] float b;

    public override float GetY(float x) => a * x + b;
}

/// <summary>A wave that begins in its middle.</summary>
public sealed class SinTrajectory : ATrajectory
{
    [Setting("Height of a crest.")] float a = 1;
    [Setting("Radians for each unit.")] float b = 1;

    public override float GetY(float x) => a * MathF.Sin(b * x);
}

/// <summary>A wave that begins on a crest.</summary>
public sealed class SampleSinTrajectory : ATrajectory
{
    [Setting("Height of a crest.")] float a = 1;
    [Setting("Radians for each unit.")] float b = 1;

    public override float GetY(float x) => a * MathF.Cos(b * x);
}
