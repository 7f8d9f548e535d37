using System.Globalization;

namespace Drellix.Game.UI.Social;

public enum CellSentType { None, Sending, Sent, Error }

public enum CellTranslateType { None, Translating, Translated }

/// <summary>A line of a chat. Marks of what happens to it are kept here, since its place in the list may change.</summary>
public sealed class ChatLine : Data
{
    /// <summary>Letters; longer texts would push all others out of sight.</summary>
    const int LongestText = 400;

    public ChatPresenter presenter = null!;
    public int playerCode;
    public string name = "";
    public int avatarID;
    public bool isMine;

    /// <summary>What is shown: without swear words, or the id of a picture.</summary>
    public string messageString = "";

    /// <summary>Picture in place of a text.</summary>
    public string? emoji;

    public string timeSent = "";

    /// <summary>A further part of the message above: without name, face and time.</summary>
    public bool continuous;

    public CellSentType sendState;
    public CellTranslateType translateState;

    /// <summary>Of the text or the picture, in canvas units.</summary>
    public Vector2 textSize;

    public override string TypeData => isMine ? "Mine" : "Others";

    public void SetText(string text)
    {
        string clean = WordFilterWrapper.GetRefineText(text);
        messageString = clean.Length > LongestText ? clean[..LongestText] + "..." : clean;
    }

    /// <param name="date">Unix milliseconds.</param>
    public static string TimeOf(long date)
    {
        const long Latest = 253_402_300_799_999;
        return date is <= 0 or > Latest ? "" : DateTimeOffset.FromUnixTimeMilliseconds(date).ToString("hh:mm tt", CultureInfo.InvariantCulture);
    }
}

/// <summary>Pushes a short chat down to where one writes.</summary>
public sealed class ChatSpacer : Data
{
    public float height;
    public bool isAlone;
}
