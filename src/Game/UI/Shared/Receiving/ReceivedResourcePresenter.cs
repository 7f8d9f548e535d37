/*
 * Shows one resource, gun or sum of money that the player received. BindData keeps the callback
 * and fills the view, OpenView lets picture and amount grow, and both answers as well as CloseView
 * end in the same place. Unlike the windows built on ReceivedPresenter, it has no reveal to wait
 * for.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>An amount of something. It can be closed at once; its callback gets true.</summary>
[PopupInfo("ReceivedResource", isCloseWhenTapOutside: true)]
public sealed class ReceivedResourcePresenter(SignalBus signalBus, PlayerGunBlueprint playerGunBlueprint, ResourceIconSO resourceIconSo)
    : ConfirmWindowBasePresenter<ReceivedResourceView, ReceiveResourceModel>(signalBus)
{
    /// <summary>Seconds.</summary>
    const float PictureTime = 0.5f, AmountTime = 0.3f;

    public override void OpenView()
    {
        base.OpenView();
        // Tweens of an earlier opening may still run and would fight over the scale, so they end
        // before the start value is set.
        View.GunObject.KillTweens();
        View.GunObject.LocalScale = new Vector3(0.5f);
        View.GunObject.ScaleTo(1.5f, PictureTime).WithEase(Ease.OutBounce);
        View.AmountTMP.Rect.KillTweens();
        View.AmountTMP.Rect.LocalScale = Vector3.Zero;
        View.AmountTMP.Rect.ScaleTo(1, AmountTime).WithEase(Ease.OutQuad);
    }

    public override void CloseView()
    {
        // Both buttons come through here as well; the window closes only if Answer accepts.
        if (Answer(true)) base.CloseView();
    }

    protected override void BindData(ReceiveResourceModel model)
    {
        _confirmActionCallback = model.callback;
        SetInfoReward(model.resource);
    }

    protected override void OnClick_Yes() => CloseView();

    protected override void OnClick_No() => CloseView();

    void SetInfoReward(ResourceRecord resource)
    {
        bool isGun = resource.Type == ResourceType.Weapon, isMoney = resource.Type is ResourceType.Coin or ResourceType.Cash;
        View.ImageItem.Object.SetActive(!isMoney);
        View.GunObject.Object.SetActive(isGun);
        View.FigureImage.Object.SetActive(!isGun);
        View.AmountTMP.Text = isGun ? "" : $"+{UIServices.ConvertCurrency(resource.Amount, false)}";
        View.GunNameTMP.Text = isGun ? LocalizationManager.GetTranslation(playerGunBlueprint[resource.ItemID].Name)
            : isMoney ? "" : resourceIconSo.GetResourceName(resource.Type, resource.ItemID) ?? "";
        // Money has no items, so its icon is asked for with 0. This line has to stay above the
        // next one, which falls back to the icon set here when the view has no picture for the
        // type.
        View.ImageItem.Icon = resourceIconSo.GetResourceIcon(resource.Type, isMoney ? 0 : resource.ItemID);
        View.FigureImage.Icon = View.Pictures.GetValueOrDefault(resource.Type) ?? View.ImageItem.Icon;
        AudioManager.Play2DSfx(isGun ? "ui_buy_coin" : "ui_buy_equip");
        // The names of the enum members Coin and Cash double as clip names, so renaming one breaks
        // its clip. Whatever is not money plays "Gun", items that are no guns too.
        View.Play(isMoney ? resource.Type.ToString() : "Gun");
    }
}
