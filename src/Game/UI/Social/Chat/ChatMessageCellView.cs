/*
 * Lays out the lines of a chat and the spacer above a short one. HeightOf works out how high a
 * line is from its ChatLine alone, and SetData places day, head, bubble and foot by the same
 * constants, so both have to change together. The size of the text has to be in the line before
 * either runs. SetData ends with Refresh, which redraws only the marks for sending and translating
 * and can be called again by itself.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>A line of the chat: face, name and time of who wrote it, and its text or picture.</summary>
public sealed class ChatMessageCellView : AdvanceCellView
{
    /// <summary>Canvas units above a line: of somebody who goes on speaking, of somebody else, and for the day.</summary>
    const float NearGap = 10, Gap = 40, DayHeight = 80;

    /// <summary>Height of the name above the first part, and of the face beside it with its dark foot.</summary>
    const float HeadHeight = 50, FaceHeight = 174;

    /// <summary>Between a name and the time behind it.</summary>
    const float TimeGap = 18;

    /// <summary>Above and below a text.</summary>
    const float Pad = 34;

    /// <summary>
    /// The same words that ChatLine.TypeData gives.
    /// </summary>
    [Setting("Mine, Partner or Others.")] string _kind = "";
    [Setting("Canvas units of a bubble beside its text.")] float _beside = 56;
    [Setting("All but the day.")] UIRect _body;
    [Setting("Above the first line of a day.")] UIRect _dayLine;
    [Setting] TextWidget _day;
    [Setting("Face, name and time.")] UIRect? _head;
    [Setting] Button? _inspectBtn;
    [Setting] Image? _avatar;
    [Setting] Label? _playerName;
    [Setting("Colours of names, so that one tells the speakers apart.")] Colour[] _nameColours = [];
    [Setting("Grounds of faces, in the order of these colours.", Names = "Style")] string[] _faceGrounds = [];
    [Setting("From the bubble to its speaker; once for all that he says in a row.")] Image? _pointer;
    [Setting] TextWidget? _timeSent;
    [Setting("The bubble; as large as its text.")] UIRect _frameChat;
    [Setting("Plain: what others write is shown as it stands.")] Label _message;
    [Setting] Image _emoji;
    [Setting] Button? _translateBtn;
    [Setting("Time and mark beside one's own lines.")] UIRect? _foot;
    [Setting] Image? _sendMark;
    [Setting("Icons of a line on its way, one that has arrived and one that has not.", Names = "Icon")] string[] _sendIcons = [];
    [Inject] readonly AvatarPlayerSO _avatarSo;

    /// <summary>
    /// What the cell shows now. The buttons read it when they are clicked, so their handlers are
    /// added once and still act on the right line after the next SetData.
    /// </summary>
    ChatLine? _line;

    public override string Type => _kind;

    /// <summary>
    /// A text 60 high takes 60 + 34 = 94. As the first of a speaker in a room it needs 40 +
    /// max(174, 50 + 94) = 214, since the face is higher than name and bubble; if he goes on
    /// speaking, 10 + 94 = 104. Pictures get no padding.
    /// </summary>
    public static float HeightOf(ChatLine line)
    {
        float text = line.textSize.Y + (line.emoji is null ? Pad : 0);
        return AboveOf(line) + (line.HasHead ? MathF.Max(FaceHeight, HeadHeight + text) : text);
    }

    public override float CellViewSize(Data data) => HeightOf((ChatLine)data);

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var line = _line = (ChatLine)data[firstIndex];
        _day.Text = line.day;
        _dayLine.Object.SetActive(line.day.Length > 0);
        // Down by the same space that HeightOf counts above the line, which leaves room for the
        // day.
        _body.AnchoredPosition = new Vector2(0, -AboveOf(line));
        _head?.Object.SetActive(!line.continuous);
        _pointer?.Object.SetActive(!line.continuous);
        _avatar?.Icon = _avatarSo.GetItemWithID(line.avatarID);
        _playerName?.ShowCut(PersonView.NameOf(line.name, line.playerCode));
        _timeSent?.Text = ChatLine.TimeOf(line.date);
        if (_playerName is not null)
        {
            // Gives a player the same colour on each line. The remainder is taken first because
            // Math.Abs throws on the smallest int; with 4 colours, code -7 gives -3 and so colour
            // 3.
            if (_nameColours.Length > 0) _playerName.Colour = _nameColours[Math.Abs(line.playerCode % _nameColours.Length)];
            if (_faceGrounds.Length > 0) _inspectBtn?.Style = _faceGrounds[Math.Abs(line.playerCode % _faceGrounds.Length)];
            // Has to come after ShowCut, as the end of the name depends on the text that was
            // written.
            if (_timeSent is not null) _timeSent.Rect.AnchoredPosition = _timeSent.Rect.AnchoredPosition with { X = PersonView.EndOf(_playerName) + TimeGap };
        }
        bool isEmoji = line.emoji is not null;
        _emoji.Object.SetActive(isEmoji);
        _frameChat.Object.SetActive(!isEmoji);
        _emoji.Icon = line.emoji;
        _message.Text = isEmoji ? "" : line.messageString;
        _frameChat.Size = line.textSize + new Vector2(_beside, Pad);
        float top = line.HasHead ? -HeadHeight : 0;
        _frameChat.AnchoredPosition = _frameChat.AnchoredPosition with { Y = top };
        _emoji.Rect.AnchoredPosition = _emoji.Rect.AnchoredPosition with { Y = top };
        // Moved by the full size of the bubble, which therefore has to be set before, or by that
        // of the picture, which has no padding.
        _foot?.AnchoredPosition = isEmoji ? -line.textSize : -_frameChat.Size;
        Refresh();
    }

    public override void Refresh()
    {
        // Nothing to draw before the first SetData.
        if (_line is not { } line) return;
        if (_sendMark is not null)
        {
            _sendMark.Object.SetActive(line.sendState != CellSentType.None);
            // None has no icon, so the states are shifted by one: Sending takes icon 0, Sent 1 and
            // Error 2.
            if (line.sendState != CellSentType.None) _sendMark.Icon = _sendIcons[(int)line.sendState - 1];
        }
        if (_translateBtn is null) return;
        // A picture has no text to translate.
        _translateBtn.Object.SetActive(line.emoji is null);
        _translateBtn.Icon = line.translateState == CellTranslateType.Translated ? "check" : "language";
        _translateBtn.Rect.Alpha = line.translateState == CellTranslateType.Translating ? 0.4f : 1;
    }

    /// <summary>
    /// ChatLine.Follow lets nobody go on speaking across a day, so the first line of a day has 80 +
    /// 40 = 120 above it.
    /// </summary>
    static float AboveOf(ChatLine line) => (line.day.Length > 0 ? DayHeight : 0) + (line.continuous ? NearGap : Gap);

    protected override void OnCreated()
    {
        _inspectBtn?.OnClick.Add(() =>
        {
            if (_line is { } line) line.presenter.Inspect(line.playerCode);
        });
        _translateBtn?.OnClick.Add(() =>
        {
            if (_line is { } line) line.presenter.Translate(line);
        });
    }
}

/// <summary>
/// Fills the height that its ChatSpacer names. While the chat is empty it shows one of two texts,
/// for a room or for a talk; otherwise neither.
/// </summary>
public sealed class ChatMessageSpacerCellView : AdvanceCellView
{
    [Setting("Shown while nobody has said anything in a room.")] UIRect _startText;
    [Setting("The same for a talk.")] UIRect _greeting;

    public override string Type => nameof(ChatSpacer);

    public override float CellViewSize(Data data) => ((ChatSpacer)data).height;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var spacer = (ChatSpacer)data[firstIndex];
        _startText.Object.SetActive(spacer.isAlone && !spacer.isTalk);
        _greeting.Object.SetActive(spacer.isAlone && spacer.isTalk);
    }

    /// <summary>
    /// Empty, as both texts depend only on what SetData reads.
    /// </summary>
    public override void Refresh()
    {
    }
}
