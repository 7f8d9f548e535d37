namespace Drellix.Game.Battle.Bosses;

/// <summary>A straight piece of a way, such as a rail. It stays where it was at first.</summary>
public sealed class TwoPointLine : Component
{
    [Setting("Its start.", Required = true)] Transform _point1;
    [Setting("Its end.", Required = true)] Transform _point2;

    public Vector3 StartPoint { get; private set; }

    public Vector3 StopPoint { get; private set; }

    /// <summary>Of one unit; none when both points are one.</summary>
    public Vector3 GetDir { get; private set; }

    /// <summary>The heading of a unit that runs along it.</summary>
    public Quaternion DirInQuat { get; private set; }

    protected override void OnCreated()
    {
        StartPoint = _point1.Position;
        StopPoint = _point2.Position;
        GetDir = (StopPoint - StartPoint).Normal();
        DirInQuat = Heading.OfUnit(GetDir);
    }
}
