namespace Drellix.Game.UI.Garage;

/// <summary>A badge with a highest level, in the look of its rank.</summary>
public sealed class LevelLimitBreak : Component
{
    [Setting] TextWidget _text;
    [Setting("Its ground.")] Widget _bgImg;
    [Setting("Looks of the ranks, from 0.", Names = "Style")] string[] _rankImg = [];
    [Setting("What each rank shows besides, from 0.")] UIRect[] _fxRanks = [];

    public void SetText(string text) => _text.Text = text;

    /// <summary>Plain for a rank that has no look.</summary>
    public void SetBG(int rank)
    {
        _bgImg.Style = rank >= 0 && rank < _rankImg.Length ? _rankImg[rank] : null;
        for (int i = 0; i < _fxRanks.Length; i++) _fxRanks[i].Object.SetActive(i == rank);
    }

    public void SetActive(bool isShown) => Object.SetActive(isShown);
}
