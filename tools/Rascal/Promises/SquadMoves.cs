using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Promises;

/// <summary>The squad gets away from where it stands.</summary>
sealed class SquadMoves : APromise
{
    /// <summary>Steps from one look to the next.</summary>
    const int Pause = 12;

    /// <summary>A skill may hold the squad, an enemy stun it, a stranger stand in its way: not for so long.</summary>
    const int Tries = 12;

    /// <summary>World units.</summary>
    const float Least = 0.7f;

    static readonly Key[] _ways = [Key.S, Key.W, Key.A, Key.D];

    public override string? Ask(Career career)
    {
        if (career.Step % Pause != 0 || !IsFree(career.Device)) return null;
        float most = 0;
        for (int i = 0; i < Tries * _ways.Length; i++)
        {
            if (Drive(career.Device, _ways[i % _ways.Length]) is not { } way) return null;
            most = MathF.Max(most, way);
            if (most >= Least) return null;
        }
        return $"the squad is stuck in {career.Device.Scene} at {Battlefield.Of(career.Device)?.Squad?.Transform.Position:0}";
    }

    /// <returns>How far it came; none when something else holds the squad.</returns>
    static float? Drive(Device device, Key way)
    {
        if (Battlefield.Of(device)?.Squad is not { } squad) return null;
        var from = squad.Transform.Position;
        device.World.Input.PressKey(way);
        device.Frames(40);
        device.World.Input.ReleaseKey(way);
        return IsFree(device) ? Vector3.Distance(from, squad.Transform.Position) : null;
    }

    static bool IsFree(Device device) =>
        Battlefield.Of(device) is { IsFought: true, IsSquadAlive: true } && !CanvasTutorials.IsBusy
            && device.Screens.CurrentScreen is not { IsPopup: true };
}
