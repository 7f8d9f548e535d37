namespace Drellix.Game.Battle.Level;

/// <summary>Something that a <see cref="RollingArea"/> lets go.</summary>
public abstract class ARollingObject : Component
{
    protected float _speed;

    /// <param name="direction">On the map.</param>
    /// <param name="length">World units of its way, where it ends by itself.</param>
    /// <param name="speed">World units a second.</param>
    public abstract void SetUp(Vector3 direction, float length, float speed);

    public abstract void Move();
}

/// <summary>Lets things roll down the map, one after the other, once it is turned on. It can be turned on only once.</summary>
public sealed class RollingArea : Component
{
    [Setting("Template of what rolls.")] ARollingObject _rollingObject;
    [Setting("World units of each way.")] int _height = 10;
    [Setting("World units a second.")] float _minSpeed = 4;
    [Setting("World units a second.")] float _maxSpeed = 4;
    [Setting("The picture shakes as it begins.")] bool _isShakeOnTrigger;
    [Setting("Seconds between two.")] float _gapBetween = 1;
    [Setting("How many; none or less for no end.")] int _spawnNumber = -1;
    [Setting("By how much ways may differ from straight down, to each side.")] Vector2 _randomInVector;
    [Setting("World units around its place in which they appear, across and along.")] Vector2 _spawnAround;
    [Setting] bool _autoStart;

    bool _isActivated;

    public void TurnOn()
    {
        if (_isActivated) return;
        _isActivated = true;
        if (_isShakeOnTrigger) World.Shakes.Explosion(5, 5);
        StartRoutine(LetGo());
    }

    protected override void OnStarted()
    {
        if (_autoStart) TurnOn();
    }

    IEnumerator<Wait> LetGo()
    {
        for (int made = 0; _spawnNumber < 1 || made < _spawnNumber; made++)
        {
            var place = Transform.Position + Transform.Right * Chance(_spawnAround.X) + Transform.Up * Chance(_spawnAround.Y);
            var way = -Transform.Up + new Vector3(Chance(_randomInVector.X), Chance(_randomInVector.Y), 0);
            var rolling = PoolServices.SpawnObject(_rollingObject.Object, place).Object.Get<ARollingObject>()!;
            rolling.SetUp(way, _height, World.Random.Range(_minSpeed, _maxSpeed));
            rolling.Move();
            yield return Wait.Seconds(_gapBetween);
        }
    }

    float Chance(float most) => most > 0 ? World.Random.Range(-most, most) : 0;
}
