namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets both tracks run forwards as the hull drives, and against each other as it turns on the spot.</summary>
public sealed class ChainWheelAnimator : Component
{
    /// <summary>Squared world units in a physics step below which it stands, and degrees below which it does not turn.</summary>
    const float Standing = 0.001f, Still = 0.1f;

    /// <summary>World units after which a track looks the same again.</summary>
    const float Link = 0.5f;

    [Setting("Runs along its forward axis.", Required = true)] Transform _leftChainWheel, _rightChainWheel;
    [Setting("World units a second.")] float _speed = 2.4f;

    Vector3 _previousPosition, _previousForward;
    float _left, _right;

    protected override void OnStarted() => Remember();

    protected override void OnStep()
    {
        bool isDriving = Vector3.DistanceSquared(_previousPosition, Transform.Position) >= Standing;
        float turn = Vectors.SignedAngle(_previousForward.Flat(), Transform.Forward.Flat());
        if (isDriving) Run(1, 1);
        else if (turn > Still) Run(-1, 1);
        else if (turn < -Still) Run(1, -1);
        Remember();
    }

    void Run(int left, int right)
    {
        _left = Move(_leftChainWheel, _left, left);
        _right = Move(_rightChainWheel, _right, right);
    }

    float Move(Transform track, float before, int direction)
    {
        float now = (before + Link + direction * _speed * GameTime.StepLength) % Link;
        track.LocalPosition += new Vector3(0, 0, now - before);
        return now;
    }

    void Remember() => (_previousPosition, _previousForward) = (Transform.Position, Transform.Forward);
}
