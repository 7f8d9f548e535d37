namespace Drellix.Game.Net.Flows.Windows;

/// <summary>Two columns of the same five lines: level, coins, cash, vehicles, guns.</summary>
public sealed class UIPopUpSelectData : ConfirmWindowBaseView
{
    [Setting] TextWidget[] _serverTexts = [];
    [Setting] TextWidget[] _clientTexts = [];

    public IReadOnlyList<TextWidget> ServerTexts => _serverTexts;

    public IReadOnlyList<TextWidget> ClientTexts => _clientTexts;
}
