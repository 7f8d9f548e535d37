/*
 * Shows one resource's icon and hourly amount; the resource is set on the component, so the caller
 * reads Type to learn which amount to pass to Show.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>What the factory makes of something raw in an hour.</summary>
public sealed class FactoryConversionInfoView : Component
{
    [Setting("What it makes.")] public ResourceType Type { get; private set; }
    [Setting] Image _icon;
    [Setting] TextWidget _amountTMP;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    public void Show(float amount)
    {
        _icon.Icon = _resourceIconSo.GetResourceIcon(Type, 0);
        _amountTMP.Text = World.Texts.Format("per_hour_x", Figures.Number(amount, "F1"));
    }
}
