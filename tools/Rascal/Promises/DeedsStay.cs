using Drellix.Game.Net.Flows.Windows;

namespace Drellix.Rascal.Promises;

/// <summary>
/// What the player has done on one of his devices is there in the end, on whichever he plays, unless he was asked and chose the other copy. He
/// is asked only if he has done something on both.
/// </summary>
sealed class DeedsStay : APromise
{
    /// <summary>What the game notes when he has chosen.</summary>
    const string Here = "The server's copy of the player is kept as", There = "The saved copy of the player is kept as";

    bool _isAsked;
    string? _wrong;

    public override void Begin(Career career)
    {
        var device = career.Device;
        _isAsked = false;
        career.Deeds.Find(career);
        device.World.Project.Signals.Subscribe<ScreenShowSignal>(signal =>
        {
            if (signal.ScreenPresenter is not PopUpSelectDataPresenter) return;
            _isAsked = true;
            if (!career.Deeds.AreDivided(device)) _wrong ??= "the player has to choose between two copies, though he has played on one device only";
        });
        device.World.Log.Written += line =>
        {
            bool isServer = line.Text.StartsWith(There, StringComparison.Ordinal);
            if (!_isAsked || (!isServer && !line.Text.StartsWith(Here, StringComparison.Ordinal))) return;
            _isAsked = false;
            career.Deeds.Choose(career, isServer);
        };
    }

    public override string? Ask(Career career)
    {
        if (_wrong is not null || career.Line is null || career.Device.IsLoading || career.Device.IsAsking) return _wrong;
        career.Deeds.Note(career);
        if (!Accord.IsDue(career) || !Accord.IsReached(career)) return null;
        career.Deeds.Agree(career);
        return career.Deeds.FindLost(career.Device) is { } lost ? $"deed {lost} is gone" : null;
    }
}
