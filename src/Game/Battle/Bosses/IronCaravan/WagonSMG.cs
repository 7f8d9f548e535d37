namespace Drellix.Game.Battle.Bosses;

/// <summary>A gun that knows several patterns. Whoever fires it names one by its place.</summary>
public sealed class WagonSMG : Component, IChecked
{
    public const int FOUR_BULLET_GUN = 0, V_BULLET_GUN = 1, THREE_BULLET_GUN = 2, TEN_ROW_BULLET_GUN = 3, SEVEN_WAVING_BULLET_GUN = 4;
    public const int FIVE_WAVING_BULLET_GUN = 5, DIAGONAL_LINEAR_GUN = 6, CIRCLE_BULLET_GUN = 7, LINEAR_ONE_SHOT_GUN = 8;

    [Setting("At each shot.")] Calls _onFireEvent = new();
    [Setting("In this order: four bullets, a wedge, three, ten rows, seven that wave, five that wave, rows aslant, a ring, a single one.")]
    AEnemyShootStrategy?[] _shootStrategies = [];
    [Setting("Turns the gun.", Required = true)] Transform _rotateRig;
    [Setting("The muzzle.", Required = true)] Transform _barrel;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>The ten rows are not over yet.</summary>
    public bool IsShotting => PatternAt(TEN_ROW_BULLET_GUN)?.IsShooting == true;

    public IEnumerable<string> Check() =>
        _shootStrategies.Select(pattern => pattern?.FindMiss(_rotateRig, _barrel)).OfType<string>();

    /// <summary>Does nothing for a pattern that the gun does not know.</summary>
    public void Shot(int shotIndex)
    {
        if (PatternAt(shotIndex) is not { } pattern) return;
        _onFireEvent.Run();
        pattern.Shoot();
    }

    /// <summary>For one physics step.</summary>
    /// <param name="speed">Degrees.</param>
    public void RotateToTarget(Quaternion rotation, float speed) => _rotateRig.Rotation = Rotations.Toward(_rotateRig.Rotation, rotation, speed);

    /// <summary>For one physics step.</summary>
    public void FollowSquad()
    {
        const float Speed = 2;
        RotateToTarget(Heading.OfUnit(_playerTransform.GetPosition - _rotateRig.Position), Speed);
    }

    protected override void OnStarted()
    {
        _signalBus.Subscribe<PlayerTransChangeSignal>(Aim);
        Aim();
    }

    void Aim()
    {
        foreach (var pattern in _shootStrategies) pattern?.Init(_barrel, _playerTransform.Value);
    }

    AEnemyShootStrategy? PatternAt(int index) => index >= 0 && index < _shootStrategies.Length ? _shootStrategies[index] : null;
}
