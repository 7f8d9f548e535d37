using Drellix.Game.Battle.Level;
using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Promises;

/// <summary>A battle ends, or its pause leads home. The very first one has no way home: it has to be played.</summary>
sealed class BattleCanBeLeft : APromise
{
    /// <summary>Steps after which the player has had enough.</summary>
    const int Enough = 50;

    const int Tries = 30;

    /// <summary>Frames until a window has come to rest, and until home is there.</summary>
    const int Opening = 60, WayHome = 600;

    Scene? _battle;
    int _steps;

    public override string? Ask(Career career)
    {
        var device = career.Device;
        if (!device.IsInBattle || device.World.Scenes.Active != _battle) (_battle, _steps) = (device.World.Scenes.Active, 0);
        if (!device.IsInBattle || ++_steps < Enough || device.Scene == SceneNames.TutorialLevel) return null;
        for (int i = 0; i < Tries; i++)
        {
            if (!device.IsInBattle || device.World.Scenes.Active != _battle) return null;
            if (device.Screens.CurrentScreen is UIPopupPausePresenter { View: { Main.IsActive: true } view })
            {
                device.Fingers.Tap(view.BtnGoHomeMenu);
                device.Frames(WayHome);
                continue;
            }
            // What lies above the battle may want an answer first.
            bool isAsked = i % 2 == 0 && device.Screens.CurrentScreen is { IsPopup: true } or IBattleResult;
            if (isAsked && device.Fingers.FindButtons() is [.., var last]) device.Fingers.Tap(last);
            else device.Fingers.Tap(Key.Escape);
            device.Frames(Opening);
        }
        return $"no way out of {device.Scene}, below {device.Screens.CurrentScreen?.GetType().Name}";
    }
}
