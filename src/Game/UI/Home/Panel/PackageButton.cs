/*
 * Answers a press with a short punch of the button and opens the popup with the packs.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>Leads to the list of the special offers.</summary>
public sealed class PackageButton : Component
{
    [Setting] Button _listener;

    [Inject] readonly IScreenManager _screenManager;

    protected override void OnStarted() => _listener.OnClick.Add(OnPress);

    void OnPress()
    {
        var button = _listener.Transform;
        // A press during the last punch would otherwise start from a swollen size, and the button
        // could stay that way.
        button.KillTweens();
        button.LocalScale = Vector3.One;
        button.PunchScale(new Vector3(0.1f), 0.5f, vibrato: 2).On(Clock.Real).WithEase(Ease.Linear);
        _screenManager.OpenScreen<UIPopupPackPresenter>();
    }
}
