namespace Drellix.Game.DevTools.Samples;

public sealed class UIPopupUserInfoView : BaseView
{
    [Setting] TextWidget _txtCounter;
    [Setting] TextWidget _txtName;
    [Setting] TextWidget _txtSex;
    [Setting] TextWidget _txtAge;
    [Setting] TextWidget _txtAddress;
    [Setting] Button _btnInfo;

    public TextWidget TxtCounter => _txtCounter;

    public TextWidget TxtName => _txtName;

    public TextWidget TxtSex => _txtSex;

    public TextWidget TxtAge => _txtAge;

    public TextWidget TxtAddress => _txtAddress;

    public Button BtnInfo => _btnInfo;
}
