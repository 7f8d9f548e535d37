namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Runs along a line, from its beginning to its end, while it is there to be seen.</summary>
public sealed class SplineFollower : Component, IChecked
{
    /// <summary>World units ahead and behind that tell the heading.</summary>
    const float LookAhead = 0.6f;

    [Setting] PathCurve _line;
    [Setting("World units a second.")] public float FollowSpeed { get; private set; } = 5;
    [Setting("Turns to where it goes.")] Transform _rotateBody;

    [Setting("World units of the line that it is ahead from the beginning. Below 0 it waits there until it has made them up.")] float _lead;

    float _way;

    /// <summary>Share of the line, 0 to 1.</summary>
    public float Progress => Math.Clamp(_way / _line.Length, 0, 1);

    /// <summary>It runs by itself, else only as far as it is moved.</summary>
    public bool IsFollowing { get; set; } = true;

    public IEnumerable<string> Check()
    {
        if (FollowSpeed <= 0) yield return $"followSpeed is {FollowSpeed}; it would never come.";
    }

    /// <param name="distance">World units.</param>
    public void Move(float distance)
    {
        _way = MathF.Min(_way + distance, _line.Length);
        Transform.Position = At(_way);
        var heading = At(_way + LookAhead) - At(_way - LookAhead);
        if (heading.HasDirection()) _rotateBody.Rotation = Heading.OfUnit(heading);
    }

    /// <summary>It stays where it is.</summary>
    public void Halt() => IsFollowing = false;

    protected override void OnStarted() => _way = _lead;

    protected override void OnStep()
    {
        if (IsFollowing) Move(FollowSpeed * GameTime.StepLength);
    }

    Vector3 At(float way) => _line.At(_line.ShareAt(way));
}
