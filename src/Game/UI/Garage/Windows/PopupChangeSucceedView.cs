namespace Drellix.Game.UI.Garage;

/// <summary>Shows its rows one after the other; then it can be closed.</summary>
public sealed class PopupChangeSucceedView : ConfirmWindowBaseView
{
    /// <summary>Seconds from one row to the next.</summary>
    const float Gap = 0.1f;

    [Setting] Button? closeBtn;
    [Setting("Frame of the item.")] Widget bgImg;
    [Setting] Image iconImg;
    [Setting("A row.")] SceneObject changeOptionObj;
    [Setting("Holds the rows.")] UIRect trans;

    readonly List<ChangeOptionView> _optionViews = [];

    public Button? CloseBtn => closeBtn;

    public Widget BgImg => bgImg;

    public Image IconImg => iconImg;

    /// <summary>At least so many rows, of which only these are shown.</summary>
    public IReadOnlyList<ChangeOptionView> GetRows(int count)
    {
        while (_optionViews.Count < count) _optionViews.Add(World.Content.Make(changeOptionObj, trans).Get<ChangeOptionView>()!);
        for (int i = 0; i < _optionViews.Count; i++) _optionViews[i].Object.SetActive(i < count);
        return _optionViews;
    }

    public void Reveal(int count)
    {
        StopRoutines();
        StartRoutine(ShowRows(count));
    }

    void EnableButtons(bool isOn)
    {
        closeBtn?.Interactable = isOn;
        BtnYes?.Interactable = isOn;
        BtnNo?.Interactable = isOn;
    }

    IEnumerator<Wait> ShowRows(int count)
    {
        EnableButtons(false);
        for (int i = 0; i < count; i++) _optionViews[i].HideFX();
        for (int i = 0; i < count; i++)
        {
            yield return Wait.Seconds(Gap);
            _optionViews[i].ShowFX();
        }
        EnableButtons(true);
    }
}
