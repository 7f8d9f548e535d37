/*
 * Shows icon, amount and colour of the one resource set in _type, and opens its details from an
 * optional button.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>How much there is of something that the factory turns into something else, or makes.</summary>
public sealed class ProcessResourceInfo : Component
{
    [Setting] ResourceType _type;
    [Setting] Image _icon;
    [Setting] TextWidget _amount;
    [Setting("Tells more about it.")] Button? _button;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly ResourceIconSO _resourceIconSO;

    /// <summary>
    /// Nothing here listens for changes: the owner has to call this whenever an amount changes, as
    /// PanelBase does for all its rows on each resource signal.
    /// </summary>
    public void Refresh()
    {
        _icon.Icon = _resourceIconSO.GetResourceIcon(_type, 0);
        _amount.Text = UIServices.ConvertCurrency(_userRecordManager.GetResourceWithType(_type, -1), false);
        _amount.Colour = _resourceIconSO.GetColorResourceIcon(_type);
    }

    protected override void OnCreated() => _button?.OnClick.Add(() =>
        _screenManager.OpenScreen<RawResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = _type }));
}
