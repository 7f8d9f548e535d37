/*
 * Sets a random one of the known languages, possibly the current one again, at any time, even
 * during loading.
 */
using Drellix.Game.App.Localization;

namespace Drellix.Rascal.Mischief;

/// <summary>Another language in the middle of whatever is going on.</summary>
sealed class SpeakOtherwise : AMischief
{
    public override int Share => 4;

    public override bool WorksWhileLoading => true;

    public override string Do(Career career, Random chance)
    {
        var world = career.Device.World;
        string[] languages = [.. world.Texts.Languages];
        LocalizationManager.CurrentLanguageCode = languages[chance.Next(languages.Length)];
        // At home the open windows are told by a signal; elsewhere only the setting changes.
        if (career.Device.IsAtHome) world.Scenes.Active.Container.Signals.Fire(new ChangeLanguageSignal());
        return world.Texts.Language;
    }
}
