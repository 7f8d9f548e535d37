using System.Reflection;
using Drellix.Game.App.Screens.Views;

namespace Drellix.Rascal.Promises;

/// <summary>Whatever the server does, no screen waits for its answer for ever.</summary>
sealed class NoEndlessWait : APromise
{
    /// <summary>Frames. Over a slow line a screen asks again as soon as the server knows the player again.</summary>
    const int Longest = 2400, Pause = 20;

    public override string? Ask(Career career)
    {
        var device = career.Device;
        if (!device.IsAtHome || FindWait(device) is not { } sign) return null;
        for (int frames = 0; frames < Longest; frames += Pause)
        {
            device.Frames(Pause);
            if (!device.IsAtHome || !sign.IsAlive() || !sign.Object.IsActive) return null;
        }
        return $"{sign.Object.Path} is there for {Longest} frames";
    }

    /// <summary>A sign of waiting that can be seen.</summary>
    static UIRect? FindWait(Device device) => device.World.Scenes.FindAll<BaseView>().Where(static view => view.Object.IsActive)
        .SelectMany(static view => view.GetType().GetProperties().Where(IsWait).Select(member => (UIRect?)member.GetValue(view)))
        .FirstOrDefault(static sign => sign is { Object.IsActive: true });

    static bool IsWait(PropertyInfo member) => member.PropertyType == typeof(UIRect) && member.Name.StartsWith("Loading", StringComparison.Ordinal);
}
