/*
 * Gives other code read access to the five texts and the button from its settings; it has no logic
 * of its own, so filling and wiring them happens elsewhere.
 */
namespace Drellix.Game.App.Screens.Samples;

public sealed class UIPopupUserInfoView : BaseView
{
    [Setting] TextWidget _txtCounter = null!;
    [Setting] TextWidget _txtName = null!;
    [Setting] TextWidget _txtSex = null!;
    [Setting] TextWidget _txtAge = null!;
    [Setting] TextWidget _txtAddress = null!;
    [Setting] Button _btnInfo = null!;

    public TextWidget TxtCounter => _txtCounter;

    public TextWidget TxtName => _txtName;

    public TextWidget TxtSex => _txtSex;

    public TextWidget TxtAge => _txtAge;

    public TextWidget TxtAddress => _txtAddress;

    public Button BtnInfo => _btnInfo;
}
