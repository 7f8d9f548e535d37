using System.Globalization;
using Drellix.Game.UI.Battle;

namespace Drellix.Game.Battle.Texts;

/// <summary>Lets numbers and words pop up where something happened. The player may switch them off.</summary>
public sealed class UITextDamageManager : Singleton<UITextDamageManager>
{
    /// <summary>Follows the number of a hit on a weak spot: the first icon of the label's own.</summary>
    const string WeakMark = " <sprite=0>";

    /// <summary>Canvas units from the squad's bar to what is written at its right.</summary>
    const float BesideOwnBar = 14;

    /// <summary>Canvas units from one of these lines to the next: its loss stands above the first gain.</summary>
    const float OwnLine = 46;

    /// <summary>Size of a number that is nothing beside the hardest hits of late, and what each hit leaves of their memory.</summary>
    const float LeastWeight = 0.72f, Memory = 0.97f;

    /// <summary>The tutorial that explains weak spots.</summary>
    const int WeakSpotTutorial = 20;

    /// <summary>Whole numbers below this are written once and kept.</summary>
    const int KeptNumbers = 10000;

    [Setting("Upwards from the place to the foot of the text, in canvas units.")] float _textOffset;
    [Setting("Half the room that the squad takes on the canvas. No text covers it.")] float _squadRoom = 96;
    [Setting("How far the squad may drive on while a text stands, in canvas units.")] float _squadWay = 100;
    [Setting("Canvas units that the bars take at the top.")] float _bars;
    [Setting("The same while a boss shows his health there.")] float _barsOfBoss = 192;
    [Setting("Hits on the squad that follow within so many seconds count on in the same number.")] float _ownPause = 0.6f;
    [Setting("One for each kind of damage, in its order.")] TextDamageType[] _textTypes = [];
    [Inject(Optional = true)] readonly PlayerTransform? _squad;
    [Inject(Optional = true)] readonly SignalBus? _signalBus;

    readonly TextPlaces _places = new();
    readonly HitSums _sums = new();
    readonly string?[] _numbers = new string?[KeptNumbers], _weakNumbers = new string?[KeptNumbers], _losses = new string?[KeptNumbers];
    readonly (Held<UITextDamage> Text, DamageType Type)[] _gains = new (Held<UITextDamage>, DamageType)[3];
    readonly Dictionary<(string Prefix, string Number, string Suffix), string> _framedNumbers = [];
    bool _allowToShow, _reachUnlock;
    Held<UITextDamage> _ownText;
    float _ownDamage, _hardest;
    double _lastOwnHit;

    [Inject]
    void Init(GameSettings gameSettings, UserRecordManager recordManager) =>
        (_allowToShow, _reachUnlock) = (gameSettings.ShowTextDamage, recordManager.GetTutorialState(WeakSpotTutorial));

    protected override void OnStarted()
    {
        _places.Bars = _bars;
        _signalBus?.Subscribe<LevelStateChangedSignal>(OnLevelState);
        StartRoutine(Preload());
    }

    public void AllowToShow(bool value) => _allowToShow = value;

    /// <param name="roundUpInt">Up to a whole number, else with one decimal.</param>
    /// <param name="damageState">1 for a hit on a weak spot.</param>
    /// <param name="body">Who was hit: his hits count on in one number also while he drives.</param>
    public void ShowText(float number, bool roundUpInt, Vector3 position, DamageType type, int damageState, Component? body = null)
    {
        if (!_allowToShow) return;
        if (type == DamageType.PlayerHit && _squad is not null)
        {
            CountOwnDamage(number, roundUpInt, _squad.Squad);
            return;
        }
        bool isWeak = _reachUnlock && damageState >= 1 && type is (DamageType.Normal or DamageType.Critical);
        double now = World.Time.Now;
        UITextDamage? replaced = null;
        var shown = body is null ? _sums.Find(type, position, ref number, now) : _sums.Find(type, position, ref number, now, body, out replaced);
        string text = isWeak ? Write(number, roundUpInt, _weakNumbers, after: WeakMark) : Write(number, roundUpInt, _numbers);
        _hardest = MathF.Max(number, _hardest * Memory);
        float weight = _hardest > 0 ? float.Lerp(LeastWeight, 1, number / _hardest) : 1;
        if (replaced is not null)
        {
            _places.Free(replaced.Start);
            replaced.End();
        }
        if (shown is not null)
        {
            shown.Weight = weight;
            shown.Rewrite(text);
        }
        else if (Pop(text, null, position, type, weight) is { } begun) _sums.Begin(begun, type, position, number, now, body);
    }

    public void ShowText(float number, bool roundUpInt, string prefix, string suffix, Vector3 position, DamageType type)
    {
        if (!_allowToShow) return;
        var target = Companion(type);
        // One that goes along has no place of its own.
        var place = target is null ? position : default;
        double now = World.Time.Now;
        var before = _sums.Find(type, place, ref number, now);
        string written = Write(number, roundUpInt, _numbers);
        if (!_framedNumbers.TryGetValue((prefix, written, suffix), out string? text))
            _framedNumbers[(prefix, written, suffix)] = text = prefix + written + suffix;
        if (before is not null) before.Rewrite(text);
        else if (Pop(text, target, position, type) is { } shown) _sums.Begin(shown, type, place, number, now);
    }

    public void ShowText(string text, Vector3 position, DamageType type) => Pop(text, Companion(type), position, type);

    public void ShowTextFollow(string text, Transform target, DamageType type) => Pop(text, target, target.Position, type);

    /// <summary>What hits cost something that the squad defends, in the colour of its own losses.</summary>
    public void ShowLoss(float number, Transform defended)
    {
        var place = defended.Position;
        double now = World.Time.Now;
        var before = _sums.Find(DamageType.PlayerHit, place, ref number, now);
        string text = Write(number, roundUpInt: true, _numbers);
        if (before is not null) before.Rewrite(text);
        else if (Pop(text, defended, place, DamageType.PlayerHit) is { } shown) _sums.Begin(shown, DamageType.PlayerHit, place, number, now);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) _places.Bars = MathF.Max(_bars, _barsOfBoss);
    }

    /// <summary>What the squad suffers and gains goes on with it.</summary>
    Transform? Companion(DamageType type) => type >= DamageType.PlayerHit ? _squad?.Squad : null;

    /// <summary>
    /// One number for a hail of hits, which would else hide what the squad has to dodge. It stands at the right of the squad, where it
    /// covers neither that nor the health.
    /// </summary>
    void CountOwnDamage(float damage, bool roundUpInt, Transform squad)
    {
        double now = World.Time.Now;
        _ownDamage = now - _lastOwnHit > _ownPause ? damage : _ownDamage + damage;
        _lastOwnHit = now;
        if (_ownText.Value is { Object.IsActive: true } before) before.End();
        if (Take(DamageType.PlayerHit, squad.Position) is not { } shown) return;
        _ownText = new Held<UITextDamage>(shown);
        shown.Show(Write(_ownDamage, roundUpInt, _losses, before: "-"), squad, squad.Position);
        PlaceBesideBar(shown, OwnLine);
    }

    /// <summary>Below its loss. The next gain of a kind takes the place of the last one.</summary>
    void PlaceGain(UITextDamage shown, DamageType type)
    {
        int line = 0;
        while (line < _gains.Length - 1 && _gains[line].Type != type && _gains[line].Text.Value is { Object.IsActive: true }) line++;
        if (_gains[line].Text.Value is { Object.IsActive: true } before) before.End();
        _gains[line] = (new Held<UITextDamage>(shown), type);
        PlaceBesideBar(shown, -line * OwnLine);
    }

    /// <param name="height">Canvas units above the middle of the bar.</param>
    static void PlaceBesideBar(UITextDamage shown, float height)
    {
        shown.Offset = OwnHealthPlace.Offset;
        shown.Shift = new Vector2(OwnHealthPlace.HalfBar + BesideOwnBar + shown.Size.X / 2, height);
        shown.StaysWhole = true;
    }

    /// <param name="bar">The middle of the squad's bar, on the canvas.</param>
    void KeepOwnNumbersClear(Vector2 bar)
    {
        Keep(_ownText);
        foreach (var (gain, _) in _gains) Keep(gain);

        void Keep(Held<UITextDamage> text)
        {
            if (text.Value is not { Object.IsActive: true } shown) return;
            var half = shown.Size / 2;
            _places.Controls.Add(new Area(-half, half).Moved(bar + shown.Shift));
        }
    }

    /// <param name="weight">Times the size of its style.</param>
    UITextDamage? Pop(string text, Transform? target, Vector3 position, DamageType type, float weight = 1)
    {
        if (!_allowToShow || Take(type, position) is not { } shown) return null;
        shown.Weight = weight;
        shown.Show(text, target, position);
        if (World.Scenery.Cameras.Main is not { } camera) return shown;
        if (target is not null && target == _squad?.Squad)
        {
            PlaceGain(shown, type);
            return shown;
        }
        var size = shown.Size;
        var point = camera.WorldToCanvas(target?.Position ?? position).Flat();
        var wanted = point + new Vector2(0, (target is null ? _textOffset : _squadRoom) + size.Y / 2);
        _places.Controls.Clear();
        foreach (var part in World.Part<List<KeepsSignsAway>>()) _places.Controls.Add(part.Area);
        if (OffScreenIndicator.Exists) OffScreenIndicator.Instance.AddSigns(_places.Controls);
        if (_squad is not null) KeepOwnNumbersClear(OwnHealthPlace.Of(_squad.Squad, camera));
        var place = _places.Find(wanted, size, KeepClear(camera, target is null), World.Time.Now);
        shown.Start = place;
        shown.Shift = place - point;
        shown.StaysWhole = MathF.Abs(place.X) < UIRect.Screen.X / 2;
        return shown;
    }

    UITextDamage? Take(DamageType type, Vector3 position) =>
        (int)type < _textTypes.Length ? PoolServices.SpawnTextDamage(_textTypes[(int)type].TextPrefab, position) : null;

    /// <summary>Neither the squad nor its bar.</summary>
    /// <param name="isAhead">With the way that the squad may take meanwhile.</param>
    Area KeepClear(Camera camera, bool isAhead)
    {
        if (_squad is null) return default;
        var middle = camera.WorldToCanvas(_squad.Squad.Position).Flat();
        var half = new Vector2(_squadRoom);
        var area = new Area(middle - half, middle + half + new Vector2(0, isAhead ? _squadWay : 0));
        var bar = OwnHealthPlace.BarOf(_squad.Squad, camera);
        return new Area(Vector2.Min(area.Min, bar.Min), Vector2.Max(area.Max, bar.Max));
    }

    /// <param name="kept">Whole numbers that were written before, with the same marks.</param>
    static string Write(float number, bool roundUpInt, string?[] kept, string before = "", string after = "")
    {
        if (!roundUpInt) return before + Figures.Number(number, "F1") + after;
        int whole = (int)MathF.Ceiling(number);
        if (whole is < 0 or >= KeptNumbers) return before + whole.ToString(CultureInfo.InvariantCulture) + after;
        return kept[whole] ??= before + whole.ToString(CultureInfo.InvariantCulture) + after;
    }

    /// <summary>One kind a frame, so that the first hits find their texts and the start does not stumble.</summary>
    IEnumerator<Wait> Preload()
    {
        foreach (var type in _textTypes)
        {
            yield return Wait.NextFrame;
            PoolServices.AddPreloadTextDamageToPool(type.TextPrefab, type.PoolCount);
        }
    }
}
