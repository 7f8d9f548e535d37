namespace Drellix.Game.UI.Battle;

public sealed class UIPopUpSelectMinionView : BaseView
{
    [Setting("The offers.")] ItemMinionSelector[] _selectItems = [];
    [Setting] Button _reRollBtn;
    [Setting("Shines behind the chosen one.")] UIRect _selectedHighlight;

    public ItemMinionSelector[] SelectItems => _selectItems;

    public Button ReRollBtn => _reRollBtn;

    public UIRect SelectedHighlight => _selectedHighlight;
}
