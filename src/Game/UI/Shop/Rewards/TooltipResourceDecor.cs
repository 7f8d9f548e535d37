using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Shop;

/// <summary>Explains what a picture of an offer shows. Vehicles show themselves.</summary>
public sealed class TooltipResourceDecor : Component
{
    /// <summary>Share of the height of the screen above which the explanation opens below the picture.</summary>
    const float UpperPart = 0.8f;

    [Setting("What the picture shows: its type, item and amount.")] ResourceRecord _resource;
    [Setting("Left out, the one on its own node.")] Button? _button;

    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => (_button ??= Get<Button>()!).OnClick.Add(OnClickBtn);

    void OnClickBtn()
    {
        if (SceneDirector.CurrentSceneName != SceneNames.Home) return;
        if (_resource.Type != ResourceType.Vehicle)
        {
            UIServices.ShowTooltipWithResourceRecord((UIRect)Transform, _resource, UpperPart);
            return;
        }
        _signalBus.Fire(new ShowVisualCarSignal { id = _resource.ItemID });
        _screenManager.OpenScreen<InfoCarPresenter, InfoCarModel>(new InfoCarModel { vehicleID = _resource.ItemID });
    }
}
