/*
 * Puts a fixed title on the base confirm window, and on Yes opens ResourceInfoPresenter for the
 * resource in the model.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>There is too little of a resource. Yes shows where there is more.</summary>
[PopupInfo("NERCW", isCloseWhenTapOutside: true)]
public sealed class NERCWPresenter(SignalBus signalBus, IScreenManager screenManager)
    : ConfirmWindowBasePresenter<ConfirmWindowBaseView, InfoResourceModel>(signalBus)
{
    protected override void BindData(InfoResourceModel model)
    {
        base.BindData(model);
        View.TmpTitle!.Text = ScriptLocalization.not_enough_resource;
        View.TmpTitle.Object.Show();
    }

    protected override void OnClick_Yes()
    {
        // Built before the base handles Yes, so the next screen depends neither on this window's
        // model nor on its closing.
        var wanted = new InfoResourceModel { type = Model!.type, ID = Model.ID };
        base.OnClick_Yes();
        screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(wanted);
    }
}
