using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Play;

/// <summary>A short way to a window: a tab of home, then each window above the one before.</summary>
/// <param name="Needs">Until the player has it, the door is locked.</param>
sealed record Door(NavigateBtnEnum Tab, Feature? Needs, params Func<Device, Random, bool>[] Windows)
{
    public bool IsOpen(Device device) => Needs is not { } feature || device.Player.IsOpen(feature);

    /// <summary>Goes as far as nothing comes between, such as a question of the server or a lesson.</summary>
    /// <returns>False if he does not arrive.</returns>
    public bool Enter(Device device, Random chance)
    {
        device.World.Scenes.Active.Container.Signals.Fire(new ChangeTabSignal { targetTab = Tab });
        device.Look(HomeScreen.Way);
        return HomeScreen.IsFree(device) && Array.TrueForAll(Windows, open => !CanvasTutorials.IsBusy && open(device, chance));
    }

    public static Func<Device, Random, bool> To<T>() where T : class, IScreenPresenter =>
        To<T>(static (device, _) => device.Screens.OpenScreen<T>());

    /// <param name="model">Gives null where there is nothing to open it for.</param>
    public static Func<Device, Random, bool> To<T, TModel>(Func<Device, Random, TModel?> model) where T : class, IScreenPresenter where TModel : class =>
        To<T>((device, chance) =>
        {
            if (model(device, chance) is { } found) device.Screens.OpenScreen<T, TModel>(found);
        });

    /// <param name="open">Does what opens it.</param>
    public static Func<Device, Random, bool> To<T>(Action<Device, Random> open) where T : class, IScreenPresenter => (device, chance) =>
    {
        open(device, chance);
        device.Look(HomeScreen.Way);
        return device.IsAtHome && device.Screens.CurrentScreen is T;
    };
}
