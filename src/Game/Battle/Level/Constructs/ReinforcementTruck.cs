/*
 * StartMove starts one routine that drives the truck along the road step by step, brakes once near
 * the end and then lets out two groups of soldiers. Its destruction stops that routine wherever it
 * is, so soldiers still inside do not come.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Drives up along a road, brakes and lets its soldiers out, if nobody stops it before.</summary>
public sealed class ReinforcementTruck : ADestroyableConstruct
{
    static readonly int _move = Animator.IdOf("Move");

    [Setting("Of the model.")] Animator _animator;
    [Setting("The road.")] PathCurve _path;
    [Setting("The part that turns to where it drives.")] Transform _rotateBody;
    [Setting("World units a second.")] float _speed = 3;
    [Setting("Frames between two soldiers.")] int _delayFrameSpawn = 30;
    [Setting("Where soldiers get out.")] Transform _spawnPoint;
    [Setting("Who gets out first.")] SceneObject _akSoldierPrefab;
    [Setting("Who follows.")] SceneObject _grenadeSoldierPrefab;
    [Setting] int _numberAkSoldierSpawn = 2;
    [Setting] int _numberGreandeSoldierSpawn = 2;
    [Setting("World units before the end of the road at which it brakes.")] float _lengthBrake = 6.5f;
    [Setting("Heard as long as it drives.")] SceneObject _engine;

    /// <summary>
    /// Stays true once it has started, even after it is destroyed.
    /// </summary>
    public bool IsTransported { get; private set; }

    public void StartMove()
    {
        IsTransported = true;
        StartRoutine(Bring());
    }

    protected override void OnCreated() => _engine.Hide();

    protected override void OnExploded(KilledBy killedBy)
    {
        StopRoutines();
        _engine.Hide();
        World.Shakes.Short3D(0.125f, 15, 4);
    }

    IEnumerator<Wait> Bring()
    {
        _engine.Show();
        _animator.SetNumber(_move, 1);
        Transform.Position = _path.At(0).WithZ(0);
        bool isBraking = false;
        for (float way = 0; way < _path.Length;)
        {
            yield return Wait.Step;
            way += _speed * GameTime.StepLength;
            var place = _path.At(_path.ShareAt(way)).WithZ(0);
            // Turned before it is moved, since afterwards it would already be at the place it
            // should look towards.
            Heading.SnapTo(_rotateBody, place);
            Transform.Position = place;
            // On a road of 20 units with 6.5 to brake, this lets it through once 13.5 are driven,
            // and only once.
            if (isBraking || _path.Length - way > _lengthBrake) continue;
            isBraking = true;
            // Changes only animation and sound; the truck keeps its speed to the end of the road.
            Brake();
        }
        for (int i = 0; i < _numberAkSoldierSpawn; i++)
        {
            yield return Wait.PlayedFrames(_delayFrameSpawn);
            Reinforcements.SendOut(_akSoldierPrefab, _spawnPoint.Position, Signals);
        }
        // An extra wait between the groups: with 30 frames the first grenade soldier comes 60
        // after the last of the others.
        yield return Wait.PlayedFrames(_delayFrameSpawn);
        for (int i = 0; i < _numberGreandeSoldierSpawn; i++)
        {
            yield return Wait.PlayedFrames(_delayFrameSpawn);
            Reinforcements.SendOut(_grenadeSoldierPrefab, _spawnPoint.Position, Signals);
        }
    }

    void Brake()
    {
        _animator.SetNumber(_move, 0);
        _engine.Hide();
        AudioManager.Play2DSfx("Truck_stopping");
    }
}
