namespace Drellix.Game.UI.Social;

/// <summary>The lines of a chat, the newest at the foot.</summary>
public sealed class ChatScroll : Component
{
    const float EmojiSize = 212;

    /// <summary>Canvas units: from the edge of the desk to the first line, or to its foot while there is none, and the sizes of who stands behind it.</summary>
    const float DeskRoom = 30, EmptyDesk = 200, LeastStanding = 340, MostStanding = 560;

    /// <summary>Canvas units above the desk: the talk begins below it and has the room.</summary>
    const float MostWall = 600;

    /// <summary>Older ones make room for new ones.</summary>
    const int MostLines = 200;

    [Setting] AdvanceScrollView _rows;
    [Setting] RecyclingList _scroller;
    [Setting("As wide as the longest line; never seen.")] Label _measure;

    [Setting("Lies below the lines.")] UIRect _desk;
    [Setting("Where lines go out of sight at the top.")] UIRect _edge;
    [Setting("Who stands behind the desk, as large as there is room.")] UIRect _standing;

    readonly ChatSpacer _spacer = new();
    List<Data> _data = [];
    bool _isKnown;

    UIRect Place => (UIRect)Transform;

    /// <summary>How far it ends above the foot of the screen, in canvas units.</summary>
    public float Foot
    {
        set
        {
            Place.OffsetMin = Place.OffsetMin with { Y = value };
            if (IsOn) ShowAll();
        }
    }

    /// <summary>How far it begins below the top of the screen, in canvas units.</summary>
    public float Top
    {
        set
        {
            Place.OffsetMax = Place.OffsetMax with { Y = -value };
            _edge.AnchoredPosition = new Vector2(0, -value);
        }
    }

    /// <summary>Above the desk the wall shows, until the lines need its room.</summary>
    public bool Rises { get; set; }

    /// <summary>What the server has not taken yet, or not at all.</summary>
    public ChatLine[] Unsent => [.. _data.OfType<ChatLine>().Where(static line => line.sendState is CellSentType.Sending or CellSentType.Error)];

    /// <summary>Until it is known what was said, nothing tells that all is quiet.</summary>
    public void Load(IEnumerable<ChatLine> lines) => Load(lines, isKnown: false);

    /// <summary>What was said before the player came. Lines that have come since stay, unless the server knew them already.</summary>
    public void LoadBefore(IEnumerable<ChatLine> lines)
    {
        List<ChatLine> before = [.. lines], copies = [.. before], since = [];
        foreach (var line in _data.OfType<ChatLine>())
        {
            // Who says the same twice has two lines, so each copy stands for one.
            int copy = copies.FindIndex(line.IsIn);
            if (copy < 0) since.Add(line);
            else copies.RemoveAt(copy);
        }
        Load([.. before, .. since], isKnown: true);
    }

    public void Add(ChatLine line)
    {
        Take(line);
        ShowAll();
    }

    /// <summary>A line says something else now.</summary>
    public void Change(ChatLine line)
    {
        Measure(line);
        float place = _scroller.NormalPosition.Y;
        Reload();
        _scroller.NormalPosition = new Vector2(1, place);
    }

    public void Refresh() => _rows.RefreshActiveCellView();

    protected override void OnEnabled() => _edge.Object.Show();

    protected override void OnDisabled() => _edge.Object.Hide();

    void Load(IEnumerable<ChatLine> lines, bool isKnown)
    {
        _isKnown = isKnown;
        _data = [_spacer];
        foreach (var line in lines) Take(line);
        ShowAll();
    }

    void Take(ChatLine line)
    {
        Measure(line);
        _data.Add(line);
        if (_data.Count > MostLines + 1) _data.RemoveAt(1);
    }

    void Measure(ChatLine line)
    {
        if (line.emoji is not null)
        {
            line.textSize = new Vector2(EmojiSize);
            return;
        }
        _measure.Text = line.messageString;
        line.textSize = _measure.TextSize;
    }

    void ShowAll()
    {
        Reload();
        _rows.MoveScrollViewToItem(_data.Count);
    }

    void Reload()
    {
        float lines = 0;
        ChatLine? above = null;
        foreach (var line in _data.OfType<ChatLine>())
        {
            line.Follow(above);
            lines += ChatMessageCellView.HeightOf(line);
            above = line;
        }
        float room = _data.Count <= 1 ? EmptyDesk : DeskRoom;
        _spacer.height = MathF.Max(1, _scroller.Viewport.Height - lines);
        if (Rises) _spacer.height = MathF.Min(_spacer.height, MostWall + room);
        _spacer.isAlone = _isKnown && _data.Count <= 1;
        _spacer.isTalk = Rises;
        float free = Rises ? MathF.Max(0, _spacer.height - room) : 0, standing = MathF.Min(MostStanding, free);
        _desk.OffsetMax = _desk.OffsetMax with { Y = Place.OffsetMax.Y - free };
        _standing.Size = new Vector2(standing);
        _standing.AnchoredPosition = new Vector2(0, standing);
        _standing.Alpha = standing < LeastStanding ? 0 : 1;
        _rows.LoadData(_data);
    }
}
