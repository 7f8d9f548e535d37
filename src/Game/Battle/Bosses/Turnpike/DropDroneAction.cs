/*
 * Makes both drones fall and then takes one of two ways, depending on whether the prize is due. If
 * it is, the configured calls run after a delay; if not, the result screen is scheduled and the
 * action ends at once, ahead of that screen.
 */
using Drellix.Game.UI.Battle;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets the drones of a dead boss fall. Who beats it for the first time finds something; all others see the result.</summary>
public sealed class DropDroneAction : ANormalAction
{
    /// <summary>Seconds.</summary>
    const float ResultDelay = 4;

    [Setting] MiniDrone _drone1, _drone2;
    [Setting("As the drones are hit, and where they come down.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting("What happens the first time.")] Calls _onFirstTime = new();
    [Setting("Seconds until the first time.")] float _firstTimeDelay = 2;
    [Inject] readonly FirstDrone _prize;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly Joystick _joystick;

    public override void Execute()
    {
        base.Execute();
        // FallDown reports the death of the drone immediately, but its burst comes only when it
        // reaches the ground.
        _drone1.FallDown(_explodeEffect, _scaleFactor);
        _drone2.FallDown(_explodeEffect, _scaleFactor);
        PoolServices.SpawnEffect(_explodeEffect, _drone2.Transform.Position, GameServices.RotIdentity, _scaleFactor);
        if (_prize.IsDue) After(_firstTimeDelay, _onFirstTime.Run);
        else
        {
            LevelServices.Delay(ShowResult, ResultDelay);
            End();
        }
    }

    void ShowResult()
    {
        // The stick is switched off first, so that the squad cannot be steered under the result
        // screen.
        _joystick.TakesInput = false;
        _screenManager.OpenScreen<ScreenResultOuttroPresenter>();
    }
}
