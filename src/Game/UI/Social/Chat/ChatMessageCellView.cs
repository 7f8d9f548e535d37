using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>A line of the chat: face, name and time of who wrote it, and its text or picture.</summary>
public sealed class ChatMessageCellView : AdvanceCellView
{
    /// <summary>Canvas units between two lines.</summary>
    public const float Gap = 22;

    /// <summary>Height of the name above the first part, and of the face beside it.</summary>
    const float HeadHeight = 44, FaceHeight = 104;

    static readonly Vector2 _pad = new(56, 30);

    [Setting("Mine or Others.")] string _kind = "";
    [Setting("Face, name and time.")] UIRect? _head;
    [Setting] Button? _inspectBtn;
    [Setting] Image? _avatar;
    [Setting] Label? _playerName;
    [Setting] TextWidget? _timeSent;
    [Setting("The bubble; as large as its text.")] UIRect _frameChat;
    [Setting("Plain: what others write is shown as it stands.")] Label _message;
    [Setting] Image _emoji;
    [Setting] Button? _translateBtn;
    [Setting("Beside one's own lines.")] Image? _sendMark;
    [Setting("Icons of a line on its way, one that has arrived and one that has not.", Names = "Icon")] string[] _sendIcons = [];
    [Inject] readonly AvatarPlayerSO _avatarSo;

    ChatLine? _line;

    public override string Type => _kind;

    public static float HeightOf(ChatLine line)
    {
        float text = line.textSize.Y + (line.emoji is null ? _pad.Y : 0);
        if (line.isMine) return text;
        return line.continuous ? text : MathF.Max(FaceHeight, HeadHeight + text);
    }

    public override float CellViewSize(Data data) => HeightOf((ChatLine)data) + Gap;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var line = _line = (ChatLine)data[firstIndex];
        _head?.Object.SetActive(!line.continuous);
        _avatar?.Icon = _avatarSo.GetItemWithID(line.avatarID);
        _playerName?.ShowCut(PersonView.NameOf(line.name, line.playerCode));
        _timeSent?.Text = line.timeSent;
        bool isEmoji = line.emoji is not null;
        _emoji.Object.SetActive(isEmoji);
        _frameChat.Object.SetActive(!isEmoji);
        _emoji.Icon = line.emoji;
        _message.Text = isEmoji ? "" : line.messageString;
        _frameChat.Size = line.textSize + _pad;
        float top = line.isMine || line.continuous ? 0 : -HeadHeight;
        _frameChat.AnchoredPosition = _frameChat.AnchoredPosition with { Y = top };
        _emoji.Rect.AnchoredPosition = _emoji.Rect.AnchoredPosition with { Y = top };
        Refresh();
    }

    public override void Refresh()
    {
        if (_line is not { } line) return;
        if (_sendMark is not null)
        {
            _sendMark.Object.SetActive(line.sendState != CellSentType.None);
            if (line.sendState != CellSentType.None) _sendMark.Icon = _sendIcons[(int)line.sendState - 1];
        }
        if (_translateBtn is null) return;
        _translateBtn.Object.SetActive(line.emoji is null);
        _translateBtn.Icon = line.translateState == CellTranslateType.Translated ? "check" : "language";
        _translateBtn.Rect.Alpha = line.translateState == CellTranslateType.Translating ? 0.4f : 1;
    }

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

public sealed class ChatMessageSpacerCellView : AdvanceCellView
{
    [Setting("Shown while nobody has said anything.")] UIRect _startText;

    public override string Type => nameof(ChatSpacer);

    public override float CellViewSize(Data data) => ((ChatSpacer)data).height;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => _startText.Object.SetActive(((ChatSpacer)data[firstIndex]).isAlone);

    public override void Refresh()
    {
    }
}
