namespace Drellix.Rascal.Promises;

/// <summary>Outside battles there is always something to tap, or the game goes on by itself.</summary>
sealed class WayOn : APromise
{
    /// <summary>Frames: how long it may take, and from one look to the next.</summary>
    const int Longest = 3600, Pause = 20;

    /// <summary>Messages without a button go away with a tap anywhere, or with the back key.</summary>
    static readonly Vector2 _corner = new(10, 10);

    public override string? Ask(Career career)
    {
        var device = career.Device;
        for (int frames = 0; frames < Longest; frames += Pause)
        {
            if (!device.IsOn || device.IsInBattle || (!device.IsBusy && device.Fingers.FindButtons().Length > 0)) return null;
            if (frames == Longest / 3) device.Fingers.Tap(_corner);
            if (frames == Longest / 2) device.Fingers.Tap(Key.Escape);
            device.Frames(Pause);
        }
        return $"nothing to tap for a minute in {device.Scene}, on the way to {SceneDirector.CurrentSceneName}, "
            + $"below {device.Screens.CurrentScreen?.GetType().Name}";
    }
}
