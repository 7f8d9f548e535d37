/*
 * Fills a button with one tuning kit's icon, name and amount, and opens the resource info screen
 * on a tap. Init writes the owned amount against the needed one, InitInfo the owned one alone;
 * both go through Show, which stores the id that a later tap reads.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A tuning kit: how many there are, and how many are needed. A tap explains it.</summary>
public sealed class ButtonTuningKit : Component
{
    [Setting] Button _button;
    [Setting] Image _icon;
    [Setting] TextWidget _amountTMP;
    [Setting] TextWidget _nameTMP;

    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly TuningKitSO _tuningKitSo;
    [Inject] readonly UserRecordManager _userRecordManager;

    int _id;

    int Owned => _userRecordManager.GetResourceWithType(ResourceType.TuningKit, _id);

    public void Init(int id, int requestAmount)
    {
        Show(id);
        // The amount is read once, here: if the player's stock changes, the text stays until Init
        // runs again.
        _amountTMP.Text = UIServices.ToTextCompare(Owned, requestAmount);
    }

    public void InitInfo(int id)
    {
        Show(id);
        _amountTMP.Write(Owned);
    }

    public void SetActive(bool isShown) => Object.SetActive(isShown);

    protected override void OnCreated() => _button.OnClick.Add(ShowInfo);

    void Show(int id)
    {
        _id = id;
        SetActive(true);
        _icon.Icon = _tuningKitSo.GetItemWithID(id);
        _nameTMP.Text = _tuningKitSo.GetNameWithID(id) ?? "";
    }

    void ShowInfo() => _screenManager.OpenScreen<ResourceInfoPresenter, InfoResourceModel>(new InfoResourceModel { type = ResourceType.TuningKit, ID = _id });
}
