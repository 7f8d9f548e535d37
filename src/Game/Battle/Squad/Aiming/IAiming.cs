namespace Drellix.Game.Battle.Squad;

/// <summary>Chooses whom a gun aims at, and turns it there.</summary>
public interface IAiming
{
    bool HasTarget { get; }

    Transform? Target { get; }

    /// <param name="layerMask">What blocks the line of fire.</param>
    /// <param name="exceptionTag">Tag of things that do not block it; empty for none.</param>
    void FindTarget(Vector3 currentPosition, float range, int layerMask, string exceptionTag);

    void RotationToTarget(Transform rotator, Vector3 targetPosition);

    /// <param name="restRotation">In the space of the rotator's parent.</param>
    void RestRotation(Transform rotator, Quaternion restRotation);
}

public static class WMAimingCreator
{
    public static IAiming CreateAiming(string aimingScript) => Scripts.Create<IAiming>(aimingScript);
}
