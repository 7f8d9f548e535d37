using System.Globalization;

namespace Drellix.Game.UI.Social;

public enum CellSentType { None, Sending, Sent, Error }

public enum CellTranslateType { None, Translating, Translated }

/// <summary>A line of a chat. Marks of what happens to it are kept here, since its place in the list may change.</summary>
public sealed class ChatLine : Data
{
    /// <summary>Letters; longer texts would push all others out of sight.</summary>
    const int LongestText = 400;

    /// <summary>Milliseconds without a word after which the speaker is named again.</summary>
    const long Pause = 600_000;

    /// <summary>Milliseconds by which the clock of the server may be behind the one here.</summary>
    const long ClockSlack = 2000;

    /// <summary>The end of the year 9999. No date can be written beyond it.</summary>
    const long Latest = 253_402_300_799_999;

    public ChatPresenter presenter = null!;
    public int playerCode;
    public string name = "";
    public int avatarID;
    public bool isMine;

    /// <summary>Said to the player alone, by the one who stands behind the desk.</summary>
    public bool isTalk;

    /// <summary>What is shown: without swear words, and perhaps a translation.</summary>
    public string messageString = "";

    /// <summary>The same before its translation.</summary>
    public string original = "";

    /// <summary>Picture in place of a text.</summary>
    public string? emoji;

    /// <summary>Unix milliseconds.</summary>
    public long date;

    /// <summary>The same person goes on speaking: without name, face and time.</summary>
    public bool continuous;

    /// <summary>Stands above the first line of a day.</summary>
    public string day = "";

    public CellSentType sendState;
    public CellTranslateType translateState;

    /// <summary>Of the text or the picture, in canvas units.</summary>
    public Vector2 textSize;

    public override string TypeData => isMine ? "Mine" : isTalk ? "Partner" : "Others";

    /// <summary>Name and face stand above the first of what somebody says in a room.</summary>
    public bool HasHead => !isMine && !isTalk && !continuous;

    public void SetText(string text) => original = messageString = Refine(text);

    public void SetTranslation(string text)
    {
        messageString = Refine(text);
        translateState = CellTranslateType.Translated;
    }

    /// <summary>The server's copy of this line, which was here first. Own lines have the time at which they were written.</summary>
    public bool IsIn(ChatLine copy) => copy.playerCode == playerCode && copy.emoji == emoji && copy.original == original
        && copy.date >= date - (isMine ? ClockSlack : 0);

    /// <summary>Looks at the line above.</summary>
    public void Follow(ChatLine? above)
    {
        string own = DayOf(date);
        day = own == DayOf(above?.date ?? 0) ? "" : own;
        continuous = day.Length == 0 && above is not null && above.playerCode == playerCode && above.isMine == isMine && Math.Abs(date - above.date) < Pause;
    }

    /// <param name="date">Unix milliseconds.</param>
    public static string TimeOf(long date) =>
        date is <= 0 or > Latest ? "" : DateTimeOffset.FromUnixTimeMilliseconds(date).ToString("hh:mm tt", CultureInfo.InvariantCulture);

    static string Refine(string text)
    {
        string clean = WordFilterWrapper.GetRefineText(text);
        return clean.Length > LongestText ? clean[..LongestText] + "..." : clean;
    }

    static string DayOf(long date)
    {
        if (date is <= 0 or > Latest) return "";
        var day = DateTimeOffset.FromUnixTimeMilliseconds(date).Date;
        return (TimeUpdater.Now.Date - day).Days switch
        {
            <= 0 => ScriptLocalization.today,
            1 => ScriptLocalization.yesterday,
            _ => day.ToString("dd-MM-yyyy", CultureInfo.InvariantCulture),
        };
    }
}

/// <summary>Pushes a short chat down to where one writes.</summary>
public sealed class ChatSpacer : Data
{
    public float height;

    /// <summary>Nobody has said anything.</summary>
    public bool isAlone;

    /// <summary>The other one stands there already.</summary>
    public bool isTalk;
}
