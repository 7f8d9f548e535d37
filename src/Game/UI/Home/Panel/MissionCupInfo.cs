namespace Drellix.Game.UI.Home;

/// <summary>The cups that a player won in one mission.</summary>
public sealed class MissionCupInfo : Component
{
    const string Unknown = "--";

    [Setting] TextWidget _nameTMP;
    [Setting("One for each kind of cup.")] TextWidget[] _cupAmountTMP = [];

    public void ShowName(string name) => _nameTMP.Text = name;

    /// <param name="isLoad">False while the numbers are still asked for.</param>
    public void ShowInfo(int[] cups, bool isLoad)
    {
        for (int i = 0; i < _cupAmountTMP.Length; i++) _cupAmountTMP[i].Text = isLoad && i < cups.Length ? $"{cups[i]}" : Unknown;
    }
}
