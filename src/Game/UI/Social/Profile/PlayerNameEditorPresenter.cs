/*
 * Lets the player change his display name in a popup, where the confirm button and the Enter key
 * both lead to Confirm, which stores the name and closes only if the checker accepts it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

[PopupInfo("PlayerNameEditor", isCloseWhenTapOutside: true)]
public sealed class PlayerNameEditorPresenter(SignalBus signalBus, UserRecordManager player) : BasePopupPresenter<PlayerNameEditorView>(signalBus)
{
    public override void BindData()
    {
        View.InputField.Text = player.GetUserDisplayName();
        // Checks the name at once, so the checker's state fits the text before the player has
        // typed anything.
        View.NameInputChecker.ValidateInput(View.InputField.Text);
        View.InputField.TakeFocus();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtns.OnClick.Add(CloseView);
        View.ConfirmBtn.OnClick.Add(Confirm);
        View.InputField.OnEnter.Add(Confirm);
    }

    void Confirm()
    {
        string name = View.InputField.Text.Trim();
        // Puts the trimmed text back, so that the field shows exactly what is checked and stored:
        // " Ann " becomes "Ann".
        View.InputField.Text = name;
        View.NameInputChecker.ValidateInput(name);
        if (!View.NameInputChecker.ValidateInputField(name)) return;
        player.SetUserDisplayName(name);
        CloseView();
    }
}

public sealed class PlayerNameEditorView : BaseView
{
    [Setting] public Button BackBtns { get; private set; }

    [Setting] public InputField InputField { get; private set; }

    [Setting] public NameInputChecker NameInputChecker { get; private set; }

    [Setting] public Button ConfirmBtn { get; private set; }
}
