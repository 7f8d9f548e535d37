using Drellix.Game.Battle.Level;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Promises;

/// <summary>In a battle nothing keeps the player waiting for long: neither the landing nor the next vehicle, the result, or time itself.</summary>
sealed class BattleGoesOn : APromise
{
    /// <summary>So many steps pass before this one waits by itself: the player may want to do something meanwhile.</summary>
    const int StepsToWait = 8;

    /// <summary>Frames: how long it may take, and from one look to the next.</summary>
    const int Longest = 3600, Pause = 20;

    int _steps;

    public override void Begin(Career career) => _steps = 0;

    public override string? Ask(Career career)
    {
        var device = career.Device;
        _steps = FindAwaited(device) is null ? 0 : _steps + 1;
        if (_steps < StepsToWait) return null;
        string awaited = "";
        for (int frames = 0; frames < Longest; frames += Pause)
        {
            if (FindAwaited(device) is not { } next) return null;
            awaited = next;
            device.Frames(Pause);
        }
        return $"{awaited} does not come in {device.Scene}, below {device.Screens.CurrentScreen?.GetType().Name}";
    }

    /// <summary>None when it is the player's turn.</summary>
    static string? FindAwaited(Device device)
    {
        if (Battlefield.Of(device) is not { } field) return null;
        var screen = device.Screens.CurrentScreen;
        bool isStill = device.World.Time.Scale <= 0;
        if (screen is IBattleResult or { IsPopup: true } || (CanvasTutorials.IsBusy && isStill))
            return device.Fingers.FindButtons().Length > 0 ? null : "something to tap";
        return isStill ? "time"
            : field.State == LevelState.NotStarted ? "the landing"
            : field.State == LevelState.FacingBoss ? "the boss"
            : !field.IsFought ? "the result"
            : !field.IsSquadAlive ? "another vehicle"
            : null;
    }
}
