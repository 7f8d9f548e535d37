/*
 * Lets the player pick a booster for a battle, or leads to the popup that sells it when the stock
 * is empty. UpdateData reads the stock from UserRecordManager and sets the whole widget by it;
 * nothing here listens for changes of the stock, so it has to be called after them. The choice is
 * held by the toggle alone: ShowChoice turns it into picture and check mark, and TakeAlong spends
 * it.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>A booster for the next battle. Whoever has none can buy some.</summary>
public sealed class BoosterToggle : Component
{
    [Setting("Row of the table of boosters.")] public int BoosterIDInBlueprint { get; private set; }
    [Setting] Toggle _button;
    [Setting] Image _bgBooster;
    [Setting("How many the player has.")] Label _quantityTMP;
    [Setting("Shown to those who have none.")] Button _buyBtn;
    [Setting("Shown on one that is chosen.")] SceneObject _check;
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly BoosterSO _boosterSo;

    readonly BoosterViewModel _boosterViewModel = new();

    /// <summary>
    /// Reads the stock anew, so a toggle that is still on after the last booster went does not
    /// count as chosen.
    /// </summary>
    public bool IsChosen => _button.Value && _userRecordManager.GetBooster(BoosterIDInBlueprint) > 0;

    /// <summary>Shows what the player has by now.</summary>
    public void UpdateData()
    {
        int quantity = _userRecordManager.GetBooster(BoosterIDInBlueprint);
        bool isEmpty = quantity < 1;
        // Has to come before ShowChoice, which reads Interactable to tell the available picture
        // from the unavailable one.
        _button.Interactable = !isEmpty;
        _button.IsOff = isEmpty;
        _buyBtn.Object.SetActive(isEmpty);
        _quantityTMP.Object.SetActive(!isEmpty);
        _quantityTMP.Text = UIServices.ConvertCurrency(quantity, true);
        if (isEmpty) _button.Show(false);
        ShowChoice();
    }

    /// <summary>One that is chosen is used up as its battle begins.</summary>
    public void TakeAlong(GameClientTracker tracker)
    {
        // The tracker learns of the booster only if the stock could really be reduced by one.
        if (IsChosen && _userRecordManager.MinusBooster(1, BoosterIDInBlueprint, "level")) tracker.AddBooster(BoosterIDInBlueprint);
    }

    public void SetOff()
    {
        _button.Show(false);
        ShowChoice();
    }

    protected override void OnCreated()
    {
        _button.OnChange.Add(ShowChoice);
        _buyBtn.OnClick.Add(BuyOne);
    }

    void ShowChoice()
    {
        bool isOn = _button.Value;
        _check.SetActive(isOn);
        _bgBooster.Icon = isOn ? _boosterSo.GetSelectedBooster(BoosterIDInBlueprint)
            : _button.Interactable ? _boosterSo.GetAvailableBooster(BoosterIDInBlueprint)
            : _boosterSo.GetNotAvailableBooster(BoosterIDInBlueprint);
    }

    void BuyOne()
    {
        // One model serves all openings, so the id is written before each.
        _boosterViewModel.BoosterID = BoosterIDInBlueprint;
        _screenManager.OpenScreen<BuyBoosterPresenter, BoosterViewModel>(_boosterViewModel);
    }
}
