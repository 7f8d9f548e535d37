/*
 * Shows the popup for an item that CraftNodeUI has just handed over. The model carries the
 * resource record, and BindData turns it into title, picture and name; nothing is granted here.
 */
namespace Drellix.Game.UI.Base;

/// <summary>Shows what the tech lab has built. The player has it already.</summary>
[PopupInfo("CraftSuccess", isCloseWhenTapOutside: true)]
public sealed class CraftSuccessCWPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<CraftSuccessCWView, CraftSuccessModel>(signalBus)
{
    protected override void BindData(CraftSuccessModel model)
    {
        base.BindData(model);
        // Set after base.BindData, so that this title replaces whatever was bound there.
        View.TmpTitle?.Object.Show();
        View.TmpTitle?.Text = ScriptLocalization.craft_success;
        // Init takes an item type while the record holds a resource type, hence the conversion.
        View.Name.Text = View.CraftIconInfo.Init(UIServices.GetItemTypeFromResourceType(model.Record.Type), model.Record.ItemID);
    }
}

public sealed class CraftSuccessModel : ConfirmWindowBaseModel
{
    public ResourceRecord Record;
}

public sealed class CraftSuccessCWView : ConfirmWindowBaseView
{
    [Setting] public TextWidget Name { get; private set; }
    [Setting] public CraftIconInfo CraftIconInfo { get; private set; }
}
