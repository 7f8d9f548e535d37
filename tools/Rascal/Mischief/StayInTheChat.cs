using Drellix.Game.UI.Social;

namespace Drellix.Rascal.Mischief;

/// <summary>He and others talk in an open chat, and at times he turns to another room before a line has come.</summary>
sealed class StayInTheChat : AMischief
{
    /// <summary>Frames in which a line is on its way or not.</summary>
    const int Way = 20;

    /// <summary>He is seldom there, but then he stays a while.</summary>
    public override int Share => 600;

    public override bool IsPossible(Career career) =>
        career is { Line: not null, Device.IsAtHome: true } && career.Device.Screens.PresenterIsShowing<ChatPresenter>();

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        string done = Talk(career, chance);
        device.Frames(chance.Next(Way));
        if (chance.Next(3) > 0 || device.Screens.GetPresenterByType<ChatPresenter>()?.View is not { } chat) return done;
        var room = chat.Tabs[chance.Next(chat.Tabs.Length)];
        device.Fingers.Tap(room);
        return $"{done}, then {Fingers.NameOf(room)}";
    }

    static string Talk(Career career, Random chance)
    {
        string line = $"line {100 + career.Step}";
        if (chance.Next(2) == 0)
        {
            career.Realm.Say(chance.Next(100), line);
            return "hears somebody";
        }
        var fingers = career.Device.Fingers;
        if (fingers.Find<InputField>() is not [var field, ..]) return "cannot write";
        fingers.Tap(field);
        career.Device.Frames(1);
        fingers.Type(line);
        fingers.Tap(Key.Enter);
        return "writes";
    }
}
