namespace Drellix.Rascal.Play;

/// <summary>A tap, a pause, a swap or a look away some frames before something happens, in the same frame, or after it.</summary>
static class Coincidence
{
    const int MostFrames = 4;

    static readonly Key[] _keys = [Key.Escape, Key.Space, Key.D1, Key.D2, Key.D3];

    /// <returns>What the player did, in a few words.</returns>
    public static string Meet(Career career, Random chance, Action<Battlefield> happening)
    {
        var (does, name) = Choose(career, chance);
        int frames = chance.Next(-MostFrames, MostFrames + 1);
        if (frames <= 0)
        {
            does();
            career.Device.Frames(-frames);
        }
        if (Battlefield.Of(career.Device) is { } field) happening(field);
        if (frames > 0)
        {
            career.Device.Frames(frames);
            if (career.Device.IsOn) does();
        }
        return $"{name} {-frames} frames before";
    }

    static (Action Does, string Name) Choose(Career career, Random chance)
    {
        var device = career.Device;
        switch (chance.Next(4))
        {
            case 0: return (static () => { }, "nothing");
            case 1:
                var key = _keys[chance.Next(2) * chance.Next(_keys.Length)];
                return (() => device.Fingers.Tap(key), $"{key}");
            case 2: return (device.LookAway, "looks away");
            default:
                if (career.Choose(chance) is not { } button) return (static () => { }, "nothing");
                var place = Fingers.MiddleOf(button);
                return (() => device.Fingers.Tap(place), Fingers.NameOf(button));
        }
    }
}
