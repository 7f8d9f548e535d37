using Drellix.Game.UI.Battle;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets the drones of a dead boss fall. Who beats it for the first time finds something; all others see the result.</summary>
public sealed class DropDroneAction : ANormalAction
{
    /// <summary>Players who have come further know the prize.</summary>
    const int LevelAfter = 5;

    /// <summary>Seconds.</summary>
    const float ResultDelay = 4;

    /// <summary>Half of the pull, in world units a second, squared.</summary>
    const float HalfPull = 4.905f;

    /// <summary>World units below which a drone lies on the ground.</summary>
    const float Ground = 0.02f;

    /// <summary>Down the picture and into the ground.</summary>
    static readonly Vector3 _way = new(0, -0.7f, 0.7f);

    /// <summary>Degrees in a physics step, and how they grow in it.</summary>
    static readonly Vector3 _tumble = new(0.02f, 4, 2), _growingTumble = new(0, 0.08f, 0.04f);

    [Setting] MiniDrone _drone1, _drone2;
    [Setting("As the drones are hit, and where they come down.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting("The first time.")] Calls _onFirstTime = new();
    [Setting("Seconds until then.")] float _firstTimeDelay = 2;
    [Inject] readonly UserRecordManager _recordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly Joystick _joystick;

    public override void Execute()
    {
        base.Execute();
        _drone1.Dead();
        _drone2.Dead();
        _drone1.StartRoutine(Fall(_drone1.Transform));
        _drone2.StartRoutine(Fall(_drone2.Transform));
        Burst(_drone2.Transform.Position);
        if (_recordManager.GetMaxReachedLevel() < LevelAfter) After(_firstTimeDelay, _onFirstTime.Run);
        else
        {
            LevelServices.Delay(ShowResult, ResultDelay);
            End();
        }
    }

    IEnumerator<Wait> Fall(Transform drone)
    {
        var from = drone.Position;
        var tumble = _tumble;
        for (float time = 0; drone.Position.Z < Ground; time += GameTime.StepLength)
        {
            drone.Position = from + _way * (HalfPull * time * time);
            drone.LocalEuler += tumble;
            tumble += _growingTumble;
            yield return Wait.Step;
        }
        Burst(drone.Position);
        drone.Object.Hide();
    }

    void Burst(Vector3 place) => PoolServices.SpawnEffect(_explodeEffect, place, GameServices.RotIdentity, _scaleFactor);

    void ShowResult()
    {
        _joystick.TakesInput = false;
        _screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }
}
