/*
 * Fills the popup that sells one booster, whose id arrives in the BoosterViewModel. BindData looks
 * up packs, name and description in the blueprint by that id.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The packs of a booster.</summary>
[PopupInfo("BuyBooster", isCloseWhenTapOutside: true)]
public sealed class BuyBoosterPresenter(SignalBus signalBus, BoosterBlueprint boosters) : BasePopupPresenter<BuyBoosterView, BoosterViewModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButton.OnClick.Add(CloseView);
    }

    protected override void BindData(BoosterViewModel model)
    {
        int id = model.BoosterID;
        // The view decides how many packs are asked for: three buttons read packs 0, 1 and 2.
        for (int pack = 0; pack < View.BuyBoosterBtns.Length; pack++)
            View.BuyBoosterBtns[pack].SetPackInfo(id, boosters.GetQuantityBoosterInPack(id, pack), boosters.GetPricePack(id, pack));
        View.NameTMP.Text = boosters.GetBoosterName(id);
        View.DesTMP.Text = boosters.GetBoosterDes(id);
    }
}
